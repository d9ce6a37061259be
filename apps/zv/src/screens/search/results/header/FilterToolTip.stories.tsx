import {useState} from 'react'
import {View} from 'react-native'
import {ButtonV2} from '@zv/kit/controls/buttons/ButtonV2'
import {FilterToolTip} from './FilterToolTip'

function Shown({isOnNavBar}: {isOnNavBar?: boolean}) {
  const [visible, setVisible] = useState(false)
  const close = () => setVisible(false)
  return (
    <View>
      <ButtonV2 title="Show" onPress={() => setVisible(true)} />
      <FilterToolTip
        content="You are watching this search already."
        buttonText="Delete"
        {...{visible, isOnNavBar}}
        onPress={close}
        onBackdropPress={close}
      />
    </View>
  )
}

export const stories = [
  {title: 'Under the navigation bar', render: () => <Shown isOnNavBar />},
  {title: 'Under the filters', render: () => <Shown />},
]
