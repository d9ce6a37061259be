import {useState, type ReactElement} from 'react'
import {View} from 'react-native'
import {RadioGroup} from './RadioGroup'

function Live({disabled}: {disabled?: boolean}) {
  const [value, setValue] = useState('rent')
  return (
    <RadioGroup value={value} onValueChange={setValue} disabled={disabled}>
      <RadioGroup.Radio value="sale">
        <RadioGroup.Radio.Label>Buy</RadioGroup.Radio.Label>
      </RadioGroup.Radio>
      <RadioGroup.Radio value="rent">
        <View style={{flex: 1}}>
          <RadioGroup.Radio.Label>Rent</RadioGroup.Radio.Label>
          <RadioGroup.Radio.SecondaryText>By the month</RadioGroup.Radio.SecondaryText>
        </View>
      </RadioGroup.Radio>
      <RadioGroup.Radio value="room" disabled>
        <RadioGroup.Radio.Label>Room, not offered here</RadioGroup.Radio.Label>
      </RadioGroup.Radio>
    </RadioGroup>
  )
}

export const stories: {title: string; render: () => ReactElement}[] = [
  {title: 'RadioGroup', render: () => <Live />},
  {title: 'RadioGroup: disabled', render: () => <Live disabled />},
]
