/*
 * Lays out one home in two lines: title and price above, details and price per area below. It only
 * places text that is already formatted, so callers choose the wording and the currency. The title
 * becomes pressable when onInfoPress is given, which InfoTitle decides.
 */
import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {SMALL_ICON_SIZE} from '@zv/kit/styles/shared'
import {InfoTitle} from './InfoTitle'
import type {InfoItem} from './prices'

interface InfoDetailsRowProps {
  id: string
  title: string
  price: string
  /**
   * Nothing is drawn when this is missing or empty. The check ends in null because React Native
   * accepts text only inside a Text.
   */
  psf?: string
  color?: ColorToken
  items: readonly InfoItem[]
  /**
   * Stands before each item's own id in the test ids: "sale-0" and an item "beds" give
   * "sale-0-beds". It should differ between rows that have to be told apart.
   */
  itemsId: string
  /** Explains the title. */
  onInfoPress?: () => void
}

/** What one home costs, and how large it is. */
export function InfoDetailsRow({id, title, price, psf, color, items, itemsId, onInfoPress}: InfoDetailsRowProps) {
  // An item with a label is read out as one image with that label, so its short text need not make
  // sense alone. Without a label its text is read as it is.
  const {spacing} = useVandra()
  return (
    <View style={{gap: spacing('x1'), paddingVertical: spacing('x3')}}>
      <View style={[styles.row, {gap: spacing('x3')}]}>
        <View style={styles.wide}>
          <InfoTitle id={`${id}-title`} title={title} onPress={onInfoPress} />
        </View>
        <Text typography="label/s" color={color} {...injectViewId(`${id}-price`)}>
          {price}
        </Text>
      </View>
      <View style={[styles.row, {gap: spacing('x3')}]}>
        <View style={[styles.row, styles.wide, styles.items, {columnGap: spacing('x3')}]}>
          {items.map(({id: item, text, icon, label}) => (
            <View
              key={item}
              style={[styles.row, {gap: spacing('x1')}]}
              {...(label && {accessible: true, role: 'img', 'aria-label': label})}
            >
              {icon && <Icon icon={icon} color="icon/active/secondary" width={SMALL_ICON_SIZE} height={SMALL_ICON_SIZE} />}
              <Text typography="body/xs" color="text/active/secondary" {...injectViewId(`${itemsId}-${item}`)}>
                {text}
              </Text>
            </View>
          ))}
        </View>
        {psf ? (
          <Text typography="body/xs" color="text/active/secondary" {...injectViewId(`${id}-psf`)}>
            {psf}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

/**
 * The wide part takes the space that the price leaves, and the items wrap within it when they do
 * not fit on one line.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, wide: {flex: 1}, items: {flexWrap: 'wrap'}})
