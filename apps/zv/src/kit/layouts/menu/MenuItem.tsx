import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {BadgeCount} from '@/design-system/badge/BadgeCount'
import {Icon as DrawnIcon, type SvgIcon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {Touchable} from '../../basics/touchable/Touchable'
import {NewBadge} from '../../display/badges/NewBadge'
import {Icon, type GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'

export interface MenuRecord {
  code: string
  description: string
  icon?: GlyphName
  svgIcon?: SvgIcon
  isNew?: boolean
}

interface MenuItemProps<Item extends MenuRecord> {
  item: Item
  onPress?: (item: Item) => void
  showArrow?: boolean
  disabled?: boolean
  /** How many unread things wait behind it. */
  notificationCount?: number
  id?: string
  textId?: string
  style?: StyleProp<ViewStyle>
}

/** A row that leads somewhere. */
export function MenuItem<Item extends MenuRecord>(props: MenuItemProps<Item>) {
  const {item, onPress, showArrow = true, disabled = false, notificationCount = 0, id, textId, style} = props
  const {icon, svgIcon, description, isNew = false} = item
  const {colors} = useTheme()
  const glyph = {color: colors.zv_black}
  return (
    <Touchable id={id} withThrottle disabled={disabled} style={[styles.row, style]} onPress={onPress && (() => onPress(item))}>
      {icon ? (
        <IconConsumer name={icon} style={[styles.icon, glyph]} />
      ) : svgIcon ? (
        <DrawnIcon icon={svgIcon} color={disabled ? 'icon/inactive/primary' : 'icon/active/primary'} />
      ) : null}
      <Text
        typography="body/s"
        color={disabled ? 'text/inactive/primary' : 'text/active/primary'}
        numberOfLines={2}
        style={isNew ? styles.text : styles.wideText}
        {...injectViewId(textId)}
      >
        {description}
      </Text>
      {notificationCount > 0 && <BadgeCount count={notificationCount} />}
      {isNew && <NewBadge />}
      {showArrow && <IconConsumer name={Icon.ArrowRight} style={[styles.arrow, glyph]} />}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 14},
  icon: {fontSize: 24},
  text: {flexShrink: 1},
  wideText: {flex: 1},
  arrow: {marginLeft: 'auto', fontSize: 18},
})
