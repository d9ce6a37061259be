import {View, type LayoutChangeEvent, type StyleProp, type ViewStyle} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {UnderlinedTabs} from '@/design-system/tabs/UnderlinedTabs'
import {useVandra} from '@/design-system/theme/useVandra'
import {useArrival} from './useArrival'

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

/** The design system's underlined tabs, with a line below them all. */
export function TopTabBar<Key extends string>({
  tabViews,
  selectedTab,
  handleTabSelect,
  onLayout,
  id,
  styles,
  withBottomBorder = true,
}: TopTabBarProps<Key>) {
  const {color} = useVandra()
  const {marked, slideTo} = useArrival(selectedTab)
  return (
    <View
      onLayout={onLayout}
      style={withBottomBorder && {borderBottomWidth: 1, borderBottomColor: color('border/active/secondary')}}
      {...injectGroupId(id)}
    >
      <UnderlinedTabs
        tabs={tabViews.map(({key, title, id: tabId}, index) => ({
          id: key,
          text: title,
          ...injectViewId(tabId ?? (id && `${id}-${index}`)),
        }))}
        selected={marked}
        onChange={key => slideTo(key as Key, () => handleTabSelect?.(key as Key))}
        contentContainerStyle={styles}
      />
    </View>
  )
}
