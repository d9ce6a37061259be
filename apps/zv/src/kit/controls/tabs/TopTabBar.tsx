import {ScrollView, type LayoutChangeEvent, type StyleProp, type ViewStyle} from 'react-native'
import {TransitionView} from '@/design-system/internal/Transition'
import {SLIDE_MS, useSlidingMarker} from '@/design-system/internal/useSlidingMarker'
import {useVandra} from '@/design-system/theme/useVandra'
import {Pressable} from '../../basics/pressable/Pressable'
import {TextType} from '../../basics/text/TextType'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'
import {AnimatedTabText} from './AnimatedTabText'

interface TopTabBarProps<Key extends string> {
  tabViews: readonly {key: Key; title: string; id?: string}[]
  selectedTab?: Key
  /** Called once the underline has arrived at the pressed tab. */
  handleTabSelect?: (key: Key) => void
  onLayout?: (event: LayoutChangeEvent) => void
  id?: string
  styles?: StyleProp<ViewStyle>
  withBottomBorder?: boolean
}

/** Text tabs over a sliding underline; more than fit can be scrolled. */
export function TopTabBar<Key extends string>({
  tabViews,
  selectedTab,
  handleTabSelect,
  onLayout,
  id,
  styles: rowStyle,
  withBottomBorder = true,
}: TopTabBarProps<Key>) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const {spacing} = useVandra()
  const {marked, place, measure, tab, slideTo} = useSlidingMarker(selectedTab)

  return (
    <View id={id} onLayout={onLayout} style={withBottomBorder && styles.border}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} bounces={false} nestedScrollEnabled>
        <View accessibilityRole="tablist" style={[styles.row, rowStyle]} onLayout={measure}>
          {tabViews.map(({key, title, id: tabId}) => (
            <Pressable
              key={key}
              {...tab(key)}
              accessibilityRole="tab"
              aria-selected={key === selectedTab}
              id={tabId}
              style={styles.tab}
              onPress={() => slideTo(key, () => handleTabSelect?.(key))}
            >
              <AnimatedTabText
                text={title}
                isMarked={key === marked}
                type={TextType.LabelMNormalV2}
                selectedColor={colors.zv_text_active_primary_v2}
                style={{paddingVertical: spacing('x3')}}
              />
            </Pressable>
          ))}
          {place ? (
            <TransitionView
              transition={{left: SLIDE_MS, width: SLIDE_MS}}
              style={[styles.indicator, {left: place.x, width: place.width}]}
            />
          ) : null}
        </View>
      </ScrollView>
    </View>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  border: {borderBottomWidth: 1, borderBottomColor: colors.zv_border_active_secondary},
  row: {flexDirection: 'row', alignSelf: 'flex-start', justifyContent: 'space-around', gap: 16, paddingHorizontal: 16},
  // The row cuts off a focus ring around a tab.
  tab: {outlineOffset: -2},
  indicator: {
    position: 'absolute',
    bottom: 0,
    height: 3,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.zv_brand_primary_high,
  },
}))
