import type {TabBarProps} from './createTabs'

type Tab = TabBarProps['state']['routes'][number]

/** Goes to a tab, unless one of its listeners objects. */
export function useTabPress(state: TabBarProps['state'], navigation: TabBarProps['navigation']) {
  return (tab: Tab) => {
    const {defaultPrevented} = navigation.emit({type: 'tabPress', target: tab.key, canPreventDefault: true})
    if (defaultPrevented || tab.key === state.routes[state.index].key) return
    navigation.navigate(tab.name, tab.params)
  }
}
