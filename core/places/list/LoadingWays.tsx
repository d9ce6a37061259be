import {View} from 'react-native'
import {Placeholder} from '@/design-system/placeholder/Placeholder'
import {useVandra} from '@/design-system/theme/useVandra'

/** Holds the place of the ways to a saved place. */
export function LoadingWays() {
  const {spacing} = useVandra()
  return (
    <View aria-hidden style={{gap: spacing('x3'), paddingVertical: spacing('x1')}}>
      {['foot', 'car', 'train'].map(mode => (
        <Placeholder key={mode} style={{height: 16}} />
      ))}
    </View>
  )
}
