import {useState} from 'react'
import {View} from 'react-native'
import {SvgSearchFill} from '../../icons/svg/SvgSearchFill'
import {FilterSearchBar} from './FilterSearchBar'
import {SearchBar, type SearchBarProps} from './SearchBar'

function Live({initial = '', ...props}: Partial<SearchBarProps> & {initial?: string}) {
  const [value, setValue] = useState(initial)
  return (
    <View style={{height: 44, flexDirection: 'row'}}>
      <SearchBar value={value} onValueChange={setValue} {...props} />
    </View>
  )
}

const prompts = {prefix: 'Search', floatingData: ['“Marina Bay”', '“District 9”', '“The Sail”']}

export const stories = [
  {title: 'Outlined', render: () => <Live isOutlined withCancelIcon svgIconSearch={SvgSearchFill} />},
  {title: 'Outlined, filled', render: () => <Live isOutlined withCancelIcon initial="Orchard" />},
  {title: 'Outlined, rotating prompts', render: () => <Live isOutlined animatedPlaceHolder={prompts} />},
  {title: 'As a button', render: () => <Live isOutlined editable={false} animatedPlaceHolder={prompts} />},
  {title: 'Plain', render: () => <Live withCancelIcon initial="Orchard" />},
  {title: 'Filter', render: () => <FilterSearchBar placeholder="Choose a district" />},
  {title: 'Filter, chosen', render: () => <FilterSearchBar text="D09 Orchard" />},
]
