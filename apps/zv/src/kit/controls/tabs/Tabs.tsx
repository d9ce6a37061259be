import type {StyleProp, ViewStyle} from 'react-native'
import {searchFilterScreen} from '@/core/automation/tables/search'
import {TransitionView} from '@/design-system/internal/Transition'
import {SLIDE_MS, useSlidingMarker} from '@/design-system/internal/useSlidingMarker'
import {Pressable} from '../../basics/pressable/Pressable'
import {TextType} from '../../basics/text/TextType'
import {View} from '../../basics/view/View'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'
import {AnimatedTabText} from './AnimatedTabText'
import {BORDER_RADIUS, MIN_TAB_WIDTH_DESIGN, MIN_TAB_WIDTH_DESIGN_LARGE, TAB_HEIGHT_DESIGN, TAB_HEIGHT_DESIGN_LARGE} from './constants'

export interface TabOption {
  code: string
  text: string
  icon?: GlyphName
  /** Shows a dot. */
  isNew?: boolean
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
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(tabsDynamicStyle)
  const {marked, place, measure, tab, slideTo} = useSlidingMarker(selectedCode)
  const large = variant === 'large'

  return (
    <View style={[styles.tabsContainer, large && styles.tabsContainerLarge]} id={id} accessibilityRole="tablist">
      {place ? (
        <TransitionView
          transition={{left: SLIDE_MS, width: SLIDE_MS}}
          style={[styles.animationTab, large && styles.animationTabLarge, {left: place.x, width: place.width}]}
        />
      ) : null}
      <View style={styles.containerAnimationTabs} onLayout={measure}>
        {options.map(({code, text, icon, isNew}) => {
          const isMarked = code === marked
          return (
            <Pressable
              key={code}
              {...tab(code)}
              accessibilityRole="tab"
              aria-selected={code === selectedCode}
              id={automationIds[code] ?? searchFilterScreen.roomRentalTab}
              style={[styles.tabContent, large && styles.tabContentLarge, style]}
              onPress={() =>
                onAnimatedTabPress(() => {
                  slideTo(code, () => onPress?.(code))
                  onChoose?.(code)
                })
              }
            >
              <View style={styles.iconWithTextContainer} id={id && `${id}-${code}-option`}>
                {icon ? (
                  <IconConsumer name={icon} style={[styles.icon, {color: isMarked ? colors.zv_white : colors.zv_text_inactive_primary}]} />
                ) : null}
                <AnimatedTabText
                  text={text}
                  isMarked={isMarked}
                  type={large ? TextType.Title1 : TextType.LabelXSNormalV2}
                  selectedColor={selectedColor}
                  unSelectedColor={unSelectedColor}
                  style={styles.text}
                />
                {isNew ? <View style={styles.redDot} /> : null}
              </View>
            </Pressable>
          )
        })}
      </View>
    </View>
  )
}

const tabsDynamicStyle = createStyle(({colors}) => ({
  tabsContainer: {justifyContent: 'center', minWidth: MIN_TAB_WIDTH_DESIGN},
  tabsContainerLarge: {minWidth: MIN_TAB_WIDTH_DESIGN_LARGE},
  containerAnimationTabs: {flexDirection: 'row'},
  // Each takes an equal share of the free space, and the marker covers all of it.
  tabContent: {flexGrow: 1, alignItems: 'center', paddingVertical: 8, paddingHorizontal: 12, borderRadius: BORDER_RADIUS},
  tabContentLarge: {paddingVertical: 12, paddingHorizontal: 16},
  iconWithTextContainer: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%'},
  icon: {fontSize: 20, marginRight: 8},
  text: {flexShrink: 1},
  animationTab: {
    position: 'absolute',
    height: TAB_HEIGHT_DESIGN,
    borderRadius: BORDER_RADIUS,
    backgroundColor: colors.zv_fill_active_tertiary_v2,
  },
  animationTabLarge: {height: TAB_HEIGHT_DESIGN_LARGE},
  redDot: {width: 8, height: 8, borderRadius: 4, marginLeft: 8, backgroundColor: colors.zv_brand_primary_high},
}))
