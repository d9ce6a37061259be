import {View} from 'react-native'
import {Spinner} from './Spinner'

const row = {flexDirection: 'row', gap: 16, alignItems: 'center'} as const

export const stories = [
  {
    title: 'Sizes',
    render: () => (
      <View style={row}>
        {(['default', 'small', 'xsmall'] as const).map(size => (
          <Spinner key={size} size={size} />
        ))}
      </View>
    ),
  },
  {
    title: 'Colours',
    render: () => (
      <View style={[row, {backgroundColor: '#A7B0B8', padding: 8}]}>
        {(['light', 'dark', 'red', 'orange', 'green'] as const).map(color => (
          <Spinner key={color} color={color} />
        ))}
      </View>
    ),
  },
]
