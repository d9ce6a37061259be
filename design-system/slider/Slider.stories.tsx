import {useState} from 'react'
import {Text} from '../text/Text'
import {Slider} from './Slider'

const years = Array.from({length: 31}, (_, index) => index + 5)

function Live({type}: {type?: 'RANGE'}) {
  const [text, setText] = useState('Drag a thumb')
  return (
    <>
      <Slider data={years} type={type} minSelectedIndex={5} suffixText="years" onValueChanged={values => setText(JSON.stringify(values))} />
      <Text>{text}</Text>
    </>
  )
}

export const stories = [
  {title: 'One value', render: () => <Live />},
  {title: 'A range', render: () => <Live type="RANGE" />},
  {title: 'Disabled', render: () => <Slider data={years} disabled minSelectedIndex={9} onValueChanged={() => {}} />},
]
