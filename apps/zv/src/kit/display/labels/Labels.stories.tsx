import {View} from 'react-native'
import {AnchorLabel} from './AnchorLabel'
import {PillLabel} from './PillLabel'

const row = {flexDirection: 'row', gap: 8, alignItems: 'center', flexWrap: 'wrap'} as const

export const stories = [
  {
    title: 'Pills and anchor',
    render: () => (
      <View style={row}>
        <PillLabel title="Starting from" />
        <PillLabel title="Viewed" isFilled />
        <PillLabel title="New" isFilled accentColor="#AB3701" />
        <AnchorLabel title="New property" />
      </View>
    ),
  },
]
