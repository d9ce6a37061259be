import {useState, type ReactElement} from 'react'
import {View} from 'react-native'
import {Chip} from './Chip'
import {ChipRow} from './ChipRow'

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

const states = ['Johor', 'Kedah', 'Kelantan', 'Melaka', 'Pahang', 'Perak', 'Selangor'].map(title => ({key: title, title}))

function Row() {
  const [selected, setSelected] = useState('Perak')
  return <ChipRow choices={states} selected={selected} onPress={setSelected} />
}

export const stories: {title: string; render: () => ReactElement}[] = [
  {title: 'Chip', render: () => <Live />},
  {title: 'A row to choose one of', render: () => <Row />},
]
