import {useState} from 'react'
import {Tab} from './Tab'

function Live() {
  const [chosen, choose] = useState(0)
  return <Tab options={['Buy', 'Rent']} selectedOption={chosen} onPress={choose} />
}

export const stories = [{title: 'Two tabs', render: () => <Live />}]
