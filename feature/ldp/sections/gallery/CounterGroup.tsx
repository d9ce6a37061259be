/*
 * Draws the small page counter that lies over a gallery. It keeps no state: the caller passes the
 * index and the length, and chooses between the bare and the pill look.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {MediaGalleryTestId} from '../../testIds'

export interface CounterGroupProps {
  mediaLength: number
  /**
   * Counts from zero, while the text counts from one: index 2 of 12 reads "3/12".
   */
  currentIndex?: number
  /** "relative" stands bare in the left corner, any other in a pill on the right. */
  counterType?: string
  /**
   * Applied last, so it wins over the corner's own offsets.
   */
  style?: StyleProp<ViewStyle>
}

/** "3/12" over a gallery. */
export function CounterGroup({mediaLength, currentIndex = 0, counterType, style}: CounterGroupProps) {
  const isBare = counterType === 'relative'
  return (
    <Surface
      backgroundColor={isBare ? undefined : 'fill/neutral/primary'}
      borderRadius="small"
      style={[styles.counter, isBare ? styles.left : styles.right, style]}
    >
      <Text typography="caption/xs" color="text/active/secondary" testID={MediaGalleryTestId.mediaCount}>
        {`${currentIndex + 1}/${mediaLength}`}
      </Text>
    </Surface>
  )
}

/**
 * The counter lies over the pages, so it lets presses and swipes through to them.
 */
const styles = StyleSheet.create({
  counter: {position: 'absolute', zIndex: 1, paddingHorizontal: 8, paddingVertical: 4, pointerEvents: 'none'},
  left: {left: 0, bottom: 0},
  right: {right: -10, bottom: 5},
})
