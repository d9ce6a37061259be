import {View} from 'react-native'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'

const WIDTHS = ['45%', '80%', '65%', '75%', '55%', '70%'] as const

/** Holds the place of the sections below until the service has answered. */
export function SectionsToCome() {
  const {spacing} = useVandra()
  return (
    <View aria-hidden style={{padding: spacing('x4'), paddingTop: spacing('x5'), gap: spacing('x5')}}>
      {WIDTHS.map(width => (
        <Surface key={width} backgroundColor="fill/neutral/primary" borderRadius="small" style={{width, height: 20}} />
      ))}
    </View>
  )
}
