/*
 * Shows the radio controls of the kit: pills, both groups and a single button. The groups and
 * pills keep their choice in state, the button is fixed as selected.
 */
import {useState} from 'react'
import {RadioButton} from './RadioButton'
import {RadioGroup} from './RadioGroup'
import {RadioGroupV2} from './RadioGroupV2'
import {RadioPill} from './RadioPill'

const options = [
  {code: 'relevance', description: 'Relevance'},
  {code: 'price', description: 'Price, low to high'},
  {code: 'new', description: 'Newest first'},
]

/**
 * Takes either group, since both have the same props. "price" is chosen at first.
 */
const live = (Group: typeof RadioGroup, disabled?: boolean) =>
  function Live() {
    const [code, setCode] = useState('price')
    return <Group options={options} selectedOption={{code}} onChange={setCode} disabled={disabled} />
  }

/**
 * Two separate pills act as one question because they share `answer`. The argument of `onChange`
 * is ignored, so a press always chooses and never clears.
 */
function Answers() {
  const [answer, setAnswer] = useState('Yes')
  return ['Yes', 'No'].map(label => (
    <RadioPill key={label} selected={answer === label} label={label} onChange={() => setAnswer(label)} style={{marginBottom: 8}} />
  ))
}

export const stories = [
  {title: 'Answers to a question', render: () => <Answers />},
  {title: 'Group', render: live(RadioGroup)},
  {title: 'Group, disabled', render: live(RadioGroup, true)},
  {title: 'Group in the new design', render: live(RadioGroupV2)},
  {title: 'Button', render: () => <RadioButton selected option={{code: 'sg', description: 'Singapore +65'}} />},
]
