import {useState, type ReactElement} from 'react'
import {View} from 'react-native'
import {Chip} from './Chip'

function Live() {
  const [active, setActive] = useState(true)
  return (
    <View style={{flexDirection: 'row', gap: 8}}>
      <Chip active={active} onPress={() => setActive(!active)}>
        <Chip.Text>Press me</Chip.Text>
      </Chip>
      <Chip>
        <Chip.Text>Plain</Chip.Text>
      </Chip>
      <Chip active disabled>
        <Chip.Text>Disabled</Chip.Text>
      </Chip>
    </View>
  )
}

export const stories: {title: string; render: () => ReactElement}[] = [{title: 'Chip', render: () => <Live />}]
