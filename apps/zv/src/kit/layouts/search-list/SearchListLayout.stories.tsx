import {useState} from 'react'
import {ScrollView, View} from 'react-native'
import {Text} from '../../basics/text/Text'
import {SearchListLayout} from './SearchListLayout'

const districts = ['D01 Boat Quay', 'D02 Chinatown', 'D03 Alexandra', 'D09 Orchard', 'D10 Tanglin', 'D11 Newton']

function Live() {
  const [text, setText] = useState('')
  const found = districts.filter(name => name.toLowerCase().includes(text.toLowerCase()))
  return (
    <View style={{height: 420}}>
      <SearchListLayout
        searchText={text}
        onChangeText={setText}
        placeholder="Search district"
        isNoResults={!found.length}
        noResultsText="Try the number of the district."
        leftButtonText="Clear"
        rightButtonText="Apply"
      >
        <ScrollView>
          {found.map(name => (
            <Text key={name} style={{padding: 16}}>
              {name}
            </Text>
          ))}
        </ScrollView>
      </SearchListLayout>
    </View>
  )
}

export const stories = [{title: 'List', render: () => <Live />}]
