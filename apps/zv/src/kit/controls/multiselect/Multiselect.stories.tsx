/*
 * Shows the flat and the sectioned list on top of one small hook that holds the ticked codes.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {ChosenChips} from './ChosenChips'
import {MultiselectExpandableList} from './MultiselectExpandableList'
import {MultiselectList} from './MultiselectList'

/**
 * The codes run from D01 to D05, so the "D02" chosen at first is Chinatown.
 */
const places = ['Boat Quay', 'Chinatown', 'Alexandra', 'Orchard', 'Tanglin'].map((description, index) => ({
  code: `D0${index + 1}`,
  description,
}))
const stops = places.map(place => ({...place, colors: ['#D42E12', '#009645']}))

function useChoice() {
  const [codes, setCodes] = useState(['D02'])
  // A new code goes to the end and the rest keep their order; the array is always a new one, so
  // React renders again.
  const toggle = ({code}: {code: string}) => setCodes(codes.includes(code) ? codes.filter(other => other !== code) : [...codes, code])
  return {codes, setCodes, toggle}
}

/**
 * "All" is a row of the list but not of `places`, so it never turns up among the chips.
 */
function Flat() {
  const {codes, toggle} = useChoice()
  return (
    <View style={{height: 360}}>
      <MultiselectList data={[{code: '-1', description: 'All'}, ...places]} selectedCodes={codes} onItemPress={toggle} />
      <ChosenChips options={places.filter(({code}) => codes.includes(code))} onRemove={toggle} />
    </View>
  )
}

/**
 * The second section reuses D04 and D05, so ticking one shows in both. With D02 chosen, the box of
 * the first section is `indeterminate`, and a press on it chooses all five; the next press, from
 * `true`, empties the choice.
 */
function Sections() {
  const {codes, setCodes, toggle} = useChoice()
  return (
    <View style={{height: 360}}>
      <MultiselectExpandableList
        data={[
          {code: 'NS', description: 'North South Line', color: '#D42E12', data: stops},
          {code: 'CC', description: 'Circle Line', color: '#FA9E0D', data: stops.slice(3)},
        ]}
        initialSectionId="NS"
        selectedCodes={codes}
        getIsItemSelected={({code}) => codes.includes(code)}
        onItemPress={toggle}
        onSectionHeaderCheckboxPress={({data}, checked) => setCodes(checked === true ? [] : data.map(({code}) => code))}
        labelOfAll={({description}) => `All of ${description}`}
      />
    </View>
  )
}

export const stories = [
  {title: 'List', render: () => <Flat />},
  {title: 'Sections', render: () => <Sections />},
]
