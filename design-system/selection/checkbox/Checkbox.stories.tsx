/*
 * Shows check boxes alone, in three states with and without `disabled`, and as rows with text and
 * icons. `Live` holds the state that the check box itself doesn't keep, so that presses have an
 * effect, and `Expandable` adds a separate state for the chevron.
 */
import {useState, type ReactElement} from 'react'
import {View} from 'react-native'
import {HomeOpenHouseOutline} from '../../icons/HomeOpenHouseOutline'
import {Checkbox, type CheckboxProps} from './Checkbox'

/**
 * `checked` only seeds the state. The callback gets the state before the press, hence the `!`:
 * from 'indeterminate' it gets true, so the box becomes empty, and the press after that ticks it.
 */
function Live({checked: initial = false, ...props}: CheckboxProps) {
  const [checked, setChecked] = useState(initial)
  return <Checkbox {...props} checked={checked} onCheckedChange={before => setChecked(!before)} />
}

/**
 * Opening flips only `isExpanded`, and ticking changes only the state inside `Live`.
 */
function Expandable() {
  const [isExpanded, setExpanded] = useState(false)
  return (
    <Live
      checked="indeterminate"
      suffixIcon={<Checkbox.IconChevronDown isExpanded={isExpanded} onPressIcon={() => setExpanded(!isExpanded)} />}
    >
      <Checkbox.Label>Condominium</Checkbox.Label>
      <Checkbox.SecondaryText>The chevron opens, the row ticks</Checkbox.SecondaryText>
    </Live>
  )
}

const states: CheckboxProps[] = [{}, {checked: true}, {checked: 'indeterminate'}]

export const stories: {title: string; render: () => ReactElement}[] = [
  {
    title: 'Checkbox: alone',
    render: () => (
      <View style={{flexDirection: 'row'}}>
        {states.map((state, index) => (
          <Live key={index} {...state} aria-label="Furnished" />
        ))}
        {states.map((state, index) => (
          <Live key={index} {...state} disabled aria-label="Furnished" />
        ))}
      </View>
    ),
  },
  {
    title: 'Checkbox: rows',
    render: () => (
      <View>
        <Live>
          <Checkbox.Label>Near a station</Checkbox.Label>
          <Checkbox.SecondaryText>At most ten minutes on foot</Checkbox.SecondaryText>
        </Live>
        <Live
          checked
          disabled
          suffixIcon={
            <Checkbox.Icon>
              <HomeOpenHouseOutline />
            </Checkbox.Icon>
          }
        >
          <Checkbox.Label>Always chosen</Checkbox.Label>
        </Live>
        <Expandable />
      </View>
    ),
  },
]
