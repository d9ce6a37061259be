/*
 * Shows the three kinds of chips with state that makes them respond. The chips hold no choice
 * themselves, so each demo keeps it and passes it back: a list of names for several choices, one
 * number for a single choice, and the names still present for deletable ones.
 */
import {useState, type ReactElement, type ReactNode} from 'react'
import {View} from 'react-native'
import {BedOutline} from '../../icons/BedOutline'
import {CheckSmallCheckmarkOutline} from '../../icons/CheckSmallCheckmarkOutline'
import {DeletableChips} from './DeletableChips'
import {MultiChips} from './MultiChips'
import {SingleChips} from './SingleChips'

const Row = ({children}: {children: ReactNode}) => <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 8}}>{children}</View>

/**
 * Starts with one name chosen. The two stories that use it each get a list of their own.
 */
function Multi({disabled}: {disabled?: boolean}) {
  const [chosen, setChosen] = useState(['Pool'])
  return (
    <Row>
      {['Pool', 'Gym', 'Garden'].map(name => {
        // Worked out from the list on each render and used again in the handler: with only 'Pool'
        // chosen, pressing 'Gym' gives ['Pool', 'Gym'], and pressing 'Pool' gives an empty list.
        // The check mark shows only while this is true.
        const checked = chosen.includes(name)
        return (
          <MultiChips
            key={name}
            checked={checked}
            disabled={disabled}
            onSelectionChange={() => setChosen(checked ? chosen.filter(one => one !== name) : [...chosen, name])}
          >
            {checked && (
              <MultiChips.Icon>
                <CheckSmallCheckmarkOutline />
              </MultiChips.Icon>
            )}
            <MultiChips.Label>{name}</MultiChips.Label>
          </MultiChips>
        )
      })}
    </Row>
  )
}

/**
 * The chip values are numbers like the state, so `change.value` goes in unconverted. The chip for
 * 4 is written apart from the mapped ones because it is disabled and has no icon.
 */
function Single() {
  const [value, setValue] = useState(2)
  return (
    <Row>
      <SingleChips value={value} onSelectionChange={change => setValue(change.value)}>
        {[1, 2, 3].map(rooms => (
          <SingleChips.View key={rooms} value={rooms}>
            <SingleChips.View.PrefixIcon>
              <BedOutline />
            </SingleChips.View.PrefixIcon>
            <SingleChips.View.Label>{rooms}</SingleChips.View.Label>
          </SingleChips.View>
        ))}
        <SingleChips.View value={4} disabled>
          <SingleChips.View.Label>4, none free</SingleChips.View.Label>
        </SingleChips.View>
      </SingleChips>
    </Row>
  )
}

/**
 * Filtering the name out is what makes a chip disappear: after the cross of 'Cheras', the other
 * two names remain. The chip 'fixed' isn't drawn from the list, so no change to `names` can take
 * it away.
 */
function Deletable() {
  const [names, setNames] = useState(['Bangsar', 'Mont Kiara', 'Cheras'])
  return (
    <Row>
      <DeletableChips onSelectionChange={({value}) => setNames(names.filter(name => name !== value))}>
        {names.map(name => (
          <DeletableChips.View key={name} value={name}>
            <DeletableChips.View.Label>{name}</DeletableChips.View.Label>
          </DeletableChips.View>
        ))}
        <DeletableChips.View value="fixed" disabled>
          <DeletableChips.View.Label>Stays</DeletableChips.View.Label>
        </DeletableChips.View>
      </DeletableChips>
    </Row>
  )
}

export const stories: {title: string; render: () => ReactElement}[] = [
  {title: 'MultiChips', render: () => <Multi />},
  {title: 'MultiChips: disabled', render: () => <Multi disabled />},
  {title: 'SingleChips', render: () => <Single />},
  {title: 'DeletableChips', render: () => <Deletable />},
]
