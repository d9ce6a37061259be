/*
 * Draws a pressable row that leads one level deeper, with a chevron at its end. A count above zero
 * makes the text a label and adds a badge, while zero leaves plain body text without one. The
 * coloured dot appears where a colour is given.
 */
import {StyleSheet, View} from 'react-native'
import {BadgeCount} from '@/design-system/badge/BadgeCount'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'

interface SelectorPinItemProps {
  text: string
  /** How many are chosen within. */
  totalSelected: number
  /** Of a line. */
  indicatorColor?: string
  onPress: () => void
}

/** A state or a line, which opens. */
export const SelectorPinItem = ({text, totalSelected, indicatorColor, onPress}: SelectorPinItemProps) => (
  <Surface.Pressable role="button" foregroundColor={DefaultSurfaceForeground} style={styles.row} onPress={onPress}>
    {indicatorColor ? <View style={[styles.dot, {backgroundColor: indicatorColor}]} /> : null}
    <Text typography={totalSelected ? 'label/m' : 'body/s'} style={styles.text}>
      {text}
    </Text>
    {totalSelected > 0 && <BadgeCount count={totalSelected} />}
    <Icon icon={ChevronRightSmallOutline} />
  </Surface.Pressable>
)

/**
 * The text takes all the width left over, which keeps the badge and the chevron at the right edge
 * however short the title is.
 */
const styles = StyleSheet.create({
  row: {minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16},
  dot: {width: 16, height: 16, borderRadius: 8},
  text: {flex: 1},
})
