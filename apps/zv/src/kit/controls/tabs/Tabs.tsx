import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {searchFilterScreen} from '@/core/automation/tables/search'
import {TabLabel} from '@/design-system/tabs/TabLabel'
import {TabsBackground} from '@/design-system/tabs/TabsBackground'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'
import {useArrival} from './useArrival'

export interface TabOption {
  code: string
  text: string
  icon?: GlyphName
  /** Shows a dot. */
  isNew?: boolean
  /** The automation id of its text. */
  id?: string
}

export interface TabsProps {
  id?: string
  options: readonly TabOption[]
  selectedCode?: string
  /** Called once the marker has arrived on the pressed option. */
  onPress?: (code: string) => void
  /** Called at once, for a choice that the next press elsewhere must go by. */
  onChoose?: (code: string) => void
  /** Decides whether a pressed option may take the marker: it gets the function that starts the slide. */
  onAnimatedTabPress?: (start: () => void) => void
  variant?: 'large' | 'small'
  selectedColor?: string
  unSelectedColor?: string
  style?: StyleProp<ViewStyle>
}

const automationIds: Record<string, string> = {sale: searchFilterScreen.buyTab, rent: searchFilterScreen.rentTab}

/** The design system's segmented control, with icons and dots. */
export function Tabs({
  id,
  options,
  selectedCode,
  onPress,
  onChoose,
  onAnimatedTabPress = start => start(),
  variant = 'large',
  selectedColor,
  unSelectedColor,
  style,
}: TabsProps) {
  const {colors} = useTheme()
  const {marked, slideTo} = useArrival(selectedCode)
  const isLarge = variant === 'large'

  return (
    <TabsBackground
      selectedTabId={marked}
      onChange={code =>
        onAnimatedTabPress(() => {
          slideTo(code, () => onPress?.(code))
          onChoose?.(code)
        })
      }
      contentContainerStyle={styles.row}
      {...injectGroupId(id)}
    >
      {options.map(({code, text, icon, isNew, id: optionId}) => {
        const isMarked = code === marked
        const color = isMarked ? selectedColor : unSelectedColor
        return (
          <TabsBackground.Tab
            key={code}
            id={code}
            label={text}
            contentProps={injectGroupId(id && `${id}-${code}-option`)}
            style={[styles.tab, isLarge ? undefined : styles.smallTab, style]}
            {...injectViewId(automationIds[code] ?? searchFilterScreen.roomRentalTab)}
          >
            {icon ? <IconConsumer name={icon} size={20} color={isMarked ? colors.zv_white : colors.zv_text_inactive_primary} /> : null}
            <TabLabel
              id={code}
              {...injectViewId(optionId)}
              typography={isLarge ? 'label/m' : 'label/xs'}
              selectedColor="text/active/tertiary"
              style={color && {color}}
            >
              {text}
            </TabLabel>
            {isNew ? <View style={[styles.dot, {backgroundColor: colors.zv_brand_primary_high}]} /> : null}
          </TabsBackground.Tab>
        )
      })}
    </TabsBackground>
  )
}

const styles = StyleSheet.create({
  // As wide as its place, where that is wider than the words, and never so narrow that short ones are hard to hit.
  row: {flexGrow: 1, minWidth: 132},
  tab: {flexDirection: 'row'},
  smallTab: {paddingVertical: 8},
  dot: {width: 8, height: 8, borderRadius: 4},
})
