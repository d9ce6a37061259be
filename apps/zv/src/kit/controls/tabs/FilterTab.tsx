import {Tabs, type TabsProps} from './Tabs'

/** Switches between two or three kinds: buy and rent, price and price per area. */
export const FilterTab = ({id, ...props}: TabsProps) => <Tabs {...props} id={id && `${id}-filter-tab`} />
