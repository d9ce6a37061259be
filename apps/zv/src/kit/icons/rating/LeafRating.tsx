/*
 * Draws a row of leaves and then the title. The rating is rounded to whole leaves: 3.4 gives three
 * full and two grey, 3.5 gives four full and one grey.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {Text} from '../../basics/text/Text'
import {View} from '../../basics/view/View'
import {useTheme} from '../../styles/theme'
import {LeafIcon} from './LeafIcon'

/**
 * The row has this length whatever the rating, so 7 shows five full leaves and -1 five grey ones.
 */
const MOST = 5
const DEFAULT_LEAF_SIZE = 18

interface LeafRatingProps {
  /** From 0 to 5. */
  rating: number
  title: string
  leafSize?: number
  style?: StyleProp<ViewStyle>
}

/** How green a building is. */
export function LeafRating({rating, title, leafSize = DEFAULT_LEAF_SIZE, style}: LeafRatingProps) {
  const {colors} = useTheme()
  return (
    <View style={[{flexDirection: 'row', alignItems: 'center', gap: 4}, style]}>
      {Array.from({length: MOST}, (_, leaf) => (
        <LeafIcon key={leaf} type={leaf < Math.round(rating) ? 'full' : 'grey'} size={leafSize} />
      ))}
      <Text type={Text.types.Caption} color={colors.zv_green}>
        {title}
      </Text>
    </View>
  )
}
