import {useState} from 'react'
import {MultiInputWithModal} from './MultiInputWithModal'

function Live({from, to, ...props}: {title: string; prefix?: string; suffix?: string; isPlain?: boolean; from?: number; to?: number}) {
  const [[minimum, maximum], setRange] = useState([from, to])
  const options = ['1000', '2000', '3000'].map(code => ({code, description: code}))
  const numberOf = (text?: string) => (text ? Number(text) : undefined)
  return (
    <MultiInputWithModal
      {...props}
      minimum={{id: 'minimum', value: minimum, options, onChange: text => setRange([numberOf(text), maximum])}}
      maximum={{id: 'maximum', value: maximum, options, onChange: text => setRange([minimum, numberOf(text)])}}
    />
  )
}

export const stories = [
  {title: 'Open on both sides', render: () => <Live title="Price" prefix="S$" />},
  {title: 'With a unit', render: () => <Live title="Floor area" suffix="sqft" from={1200} />},
  {title: 'Years', render: () => <Live title="Year built" isPlain from={1998} to={2015} />},
  {title: 'From more to less', render: () => <Live title="Price" prefix="S$" from={3000} to={2000} />},
]
