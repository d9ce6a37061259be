import type {TextStyle} from 'react-native'
import type {Vandra} from '../theme/Vandra'

/** A small badge as a mere text, for cards: a list draws hundreds of them. */
export const badgeText = ({typography, spacing, borderRadius}: Vandra): TextStyle => ({
  ...typography('caption/xs'),
  overflow: 'hidden',
  paddingHorizontal: spacing('x2'),
  paddingVertical: spacing('x1'),
  borderRadius: borderRadius('small'),
})
