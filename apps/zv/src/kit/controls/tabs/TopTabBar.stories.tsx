import {useState} from 'react'
import {TopTabBar} from './TopTabBar'

function Live({titles}: {titles: string[]}) {
  const [selected, setSelected] = useState(titles[0])
  return <TopTabBar tabViews={titles.map(title => ({key: title, title}))} selectedTab={selected} handleTabSelect={setSelected} />
}

export const stories = [
  {title: 'Three', render: () => <Live titles={['Recent', 'Saved', 'Search by']} />},
  {title: 'More than fit', render: () => <Live titles={['Overview', 'Location', 'Mortgage', 'Price history', 'Agent']} />},
]
