import {TopTabBar} from './TopTabBar'

interface TabProps {
  options: readonly string[]
  selectedOption?: number
  onPress: (position: number) => void
  /** The automation ids of the tabs, in their order. */
  id?: readonly string[]
}

/** Tabs over the whole width, told apart by their position. */
export const Tab = ({options, selectedOption = 0, onPress, id}: TabProps) => (
  <TopTabBar
    tabViews={options.map((title, position) => ({key: String(position), title, id: id?.[position]}))}
    selectedTab={String(selectedOption)}
    handleTabSelect={position => onPress(Number(position))}
    styles={{flexGrow: 1, justifyContent: 'space-around'}}
  />
)
