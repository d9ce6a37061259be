import {Icon} from '../../icons/font/Icon'
import {SvgSettings} from '../../icons/svg/SvgSettings'
import {Menu} from './Menu'
import {MenuItem} from './MenuItem'

const items = [
  {code: 'homes', description: 'Residential', icon: Icon.HomeRoofV2},
  {code: 'sell', description: 'Sell', icon: Icon.Tag, isNew: true},
  {code: 'lists', description: 'Watch lists', icon: Icon.MarketWatch, isNew: true, notificationCount: 150},
  {code: 'settings', description: 'Settings', svgIcon: SvgSettings},
  {code: 'long', description: 'Everything about how we use what you tell us and what we do with it'},
]

export const stories = [
  {title: 'Menu', render: () => <Menu items={items} onPress={() => {}} />},
  {title: 'Already reported', render: () => <MenuItem item={{code: 'report', description: 'Report listing'}} disabled showArrow={false} />},
]
