import {useState} from 'react'
import {TopTabBar} from './TopTabBar'

function Live({titles, withBottomBorder}: {titles: string[]; withBottomBorder?: boolean}) {
  const [selected, setSelected] = useState(titles[0])
  const tabs = titles.map(title => ({key: title, title}))
  return <TopTabBar tabViews={tabs} selectedTab={selected} handleTabSelect={setSelected} withBottomBorder={withBottomBorder} />
}

export const stories = [
  {title: 'Three', render: () => <Live titles={['Recent', 'Saved', 'Search by']} />},
  {title: 'Above a list', render: () => <Live withBottomBorder titles={['Buy', 'Rent']} />},
  {title: 'More than fit', render: () => <Live titles={['Overview', 'Location', 'Mortgage', 'Price history', 'Agent']} />},
]
