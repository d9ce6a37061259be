/*
 * Draws an underlined text with a chevron that calls onPress. By default it is announced as a
 * button that opens a dialog; isPage makes it a link instead, which changes what is announced and
 * not what happens.
 */
import {StyleSheet} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {SMALL_ICON_SIZE} from '@zv/kit/styles/shared'

interface LinkRowProps {
  id: string
  text: string
  /** Opens a page, not a sheet. */
  isPage?: boolean
  onPress: () => void
}

/** Leads to more about what stands above it. */
export const LinkRow = ({id, text, isPage, onPress}: LinkRowProps) => (
  <Surface.Pressable
    {...(isPage ? {role: 'link'} : {role: 'button', 'aria-haspopup': 'dialog'})}
    hitSlop={8}
    style={styles.row}
    onPress={onPress}
    {...injectViewId(id)}
  >
    <Text typography="label/s" underline style={styles.text}>
      {text}
    </Text>
    <Icon icon={ChevronRightSmallOutline} width={SMALL_ICON_SIZE} height={SMALL_ICON_SIZE} />
  </Surface.Pressable>
)

/**
 * The height of 32 and a hit slop of 8 above and below give a touch area 48 high.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 32},
  text: {flexShrink: 1},
})
