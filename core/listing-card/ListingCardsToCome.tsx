import {View} from 'react-native'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'
import {useCardWidth} from './useCardWidth'

/** Holds the place of a row of cards. */
export function ListingCardsToCome() {
  const {spacing} = useVandra()
  const width = useCardWidth()
  return (
    <View aria-hidden style={{flexDirection: 'row', overflow: 'hidden', gap: spacing('x3'), paddingHorizontal: spacing('x4')}}>
      {[0, 1].map(card => (
        <Surface key={card} backgroundColor="fill/neutral/primary" borderRadius="medium" style={{width, height: 320}} />
      ))}
    </View>
  )
}
