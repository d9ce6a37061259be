import {useState, type ReactElement} from 'react'
import {View} from 'react-native'
import {BuildingsOutline} from '../../icons/BuildingsOutline'
import {HomeOpenHouseOutline} from '../../icons/HomeOpenHouseOutline'
import {MultiTiles} from './MultiTiles'
import {SingleTiles} from './SingleTiles'

const row = {flexDirection: 'row', gap: 8} as const

function Multi() {
  const [checked, setChecked] = useState(false)
  return (
    <View style={row}>
      <MultiTiles checked={checked} onSelectionChange={change => setChecked(!change.checked)}>
        <MultiTiles.Badge>New</MultiTiles.Badge>
        <MultiTiles.Icon>
          <HomeOpenHouseOutline />
        </MultiTiles.Icon>
        <MultiTiles.Label>House</MultiTiles.Label>
        <MultiTiles.SecondaryText>With land</MultiTiles.SecondaryText>
      </MultiTiles>
      <MultiTiles checked disabled>
        <MultiTiles.Badge>New</MultiTiles.Badge>
        <MultiTiles.Icon>
          <BuildingsOutline />
        </MultiTiles.Icon>
        <MultiTiles.Label>Flat</MultiTiles.Label>
        <MultiTiles.SecondaryText>Disabled</MultiTiles.SecondaryText>
      </MultiTiles>
    </View>
  )
}

function Single() {
  const [value, setValue] = useState('buy')
  return (
    <View style={row}>
      <SingleTiles value={value} onSelectionChange={change => setValue(change.value)}>
        {['buy', 'rent'].map(one => (
          <SingleTiles.View key={one} value={one}>
            <SingleTiles.View.Label>{one}</SingleTiles.View.Label>
          </SingleTiles.View>
        ))}
      </SingleTiles>
    </View>
  )
}

export const stories: {title: string; render: () => ReactElement}[] = [
  {title: 'MultiTiles', render: () => <Multi />},
  {title: 'SingleTiles', render: () => <Single />},
]
