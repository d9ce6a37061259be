/*
 * Shows the underlined row and the segmented control as a list of titled examples. Each example
 * component keeps the selected id in its own state and passes the setter as onChange, so a press
 * comes back to the row as a new selectedTabId.
 */
import {useState} from 'react'
import {BuildingOutline} from '../icons/BuildingOutline'
import {BusinessShopStoreOutline} from '../icons/BusinessShopStoreOutline'
import {Tabs} from './Tabs'
import {TabsBackground} from './TabsBackground'

/**
 * The ids keep the full names while the labels are cut: "Kuala Lumpur City Centre" has 24
 * characters and is drawn as "Kuala Lumpur City...".
 */
const districts = ['Bangsar', 'Mont Kiara', 'Damansara Heights', 'Kuala Lumpur City Centre', 'Cheras', 'Ampang']

/**
 * Without a variant, undefined is passed on and Tabs falls back to its default, "label-focused".
 */
function Markets({variant}: {variant?: string}) {
  const [selected, select] = useState('commercial')
  return (
    <Tabs selectedTabId={selected} onChange={select} variant={variant}>
      <Tabs.Tab id="residential" label="Residential" icon={BuildingOutline} />
      <Tabs.Tab id="commercial" label="Commercial" icon={BusinessShopStoreOutline} />
      <Tabs.Tab id="land" label="Land" disabled />
    </Tabs>
  )
}

function Districts() {
  const [selected, select] = useState('Mont Kiara')
  return (
    <Tabs selectedTabId={selected} onChange={select}>
      {districts.map(name => (
        <Tabs.Tab key={name} id={name} label={name} />
      ))}
    </Tabs>
  )
}

function Prices() {
  const [selected, select] = useState('year')
  return (
    <TabsBackground selectedTabId={selected} onChange={select}>
      <TabsBackground.Tab id="month" label="Month" fixWidth={85} />
      <TabsBackground.Tab id="year" label="Last twelve months" />
      <TabsBackground.Tab id="all" label="All" disabled />
    </TabsBackground>
  )
}

export const stories = [
  {title: 'Label and icon', render: () => <Markets />},
  {title: 'Icon above the label', render: () => <Markets variant="icon-focused" />},
  {title: 'More than fit', render: () => <Districts />},
  {title: 'Segmented', render: () => <Prices />},
]
