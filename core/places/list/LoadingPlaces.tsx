import {View} from 'react-native'
import {Placeholder} from '@/design-system/placeholder/Placeholder'
import {useVandra} from '@/design-system/theme/useVandra'

/** Holds the place of a list of places. */
export function LoadingPlaces() {
  const {spacing} = useVandra()
  return (
    <View aria-hidden style={{gap: spacing('x3'), margin: spacing('x4')}}>
      {[0, 1, 2].map(row => (
        <Placeholder key={row} style={{height: 20}} />
      ))}
    </View>
  )
}
