/*
 * Shows two placeholder lines, the second 200 wide, as a paragraph still to come.
 */
import {View} from 'react-native'
import {Placeholder} from './Placeholder'

export const stories = [
  {
    title: 'A paragraph to come',
    render: () => (
      <View style={{gap: 8}}>
        <Placeholder style={{height: 20}} />
        <Placeholder style={{width: 200, height: 20}} />
      </View>
    ),
  },
]
