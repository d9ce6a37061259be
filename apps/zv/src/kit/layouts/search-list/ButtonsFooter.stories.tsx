import {View} from 'react-native'
import {BlockButton} from '../../controls/buttons/BlockButton'
import {ButtonsFooter} from './ButtonsFooter'

const buttons = ['Clear', 'Apply'].map(title => (
  <View key={title} style={{flex: 1, marginHorizontal: 8}}>
    <BlockButton title={title} />
  </View>
))

export const stories = [
  {
    title: 'At the end of its parent',
    render: () => (
      <View style={{height: 200, backgroundColor: '#D8DEE4'}}>
        <ButtonsFooter>{buttons}</ButtonsFooter>
      </View>
    ),
  },
  {title: 'Below what stands before it', render: () => <ButtonsFooter isAbsolute={false}>{buttons}</ButtonsFooter>},
]
