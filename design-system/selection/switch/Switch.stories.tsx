import {useState, type ReactElement} from 'react'
import {View} from 'react-native'
import {Switch, type SwitchProps} from './Switch'

function Live({checked: initial = false, ...props}: SwitchProps) {
  const [checked, setChecked] = useState(initial)
  return <Switch {...props} checked={checked} onCheckedChange={before => setChecked(!before)} />
}

const states: SwitchProps[] = [{}, {checked: true}, {isLoading: true}, {checked: true, isLoading: true}]

export const stories: {title: string; render: () => ReactElement}[] = [
  {
    title: 'Switch: rows',
    render: () => (
      <View>
        <Live>
          <Switch.Label>Share my profile</Switch.Label>
          <Switch.SecondaryText>With agents that I write to</Switch.SecondaryText>
        </Live>
        <Live checked disabled>
          <Switch.Label>Always on</Switch.Label>
        </Live>
        <Live>
          <Switch.Label>Tell me when the price of a home on my shortlist goes down</Switch.Label>
        </Live>
      </View>
    ),
  },
  {
    title: 'Switch: off, on, saving; disabled',
    render: () => (
      <View style={{flexDirection: 'row', flexWrap: 'wrap'}}>
        {states.map((state, index) => (
          <Live key={index} {...state} aria-label="Share" />
        ))}
        {states.slice(0, 2).map((state, index) => (
          <Live key={index} {...state} disabled aria-label="Share" />
        ))}
      </View>
    ),
  },
]
