import {View} from 'react-native'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'

/** Holds the place of the ways to a saved place. */
export function LoadingWays() {
  const {spacing} = useVandra()
  return (
    <View aria-hidden style={{gap: spacing('x3'), paddingVertical: spacing('x1')}}>
      {['foot', 'car', 'train'].map(mode => (
        <Surface key={mode} backgroundColor="fill/neutral/primary" borderRadius="full" style={{height: 16}} />
      ))}
    </View>
  )
}
