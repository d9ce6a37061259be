import {View} from 'react-native'
import {ListingLabel} from './ListingLabel'

const row = {flexDirection: 'row', gap: 8, alignItems: 'center', flexWrap: 'wrap'} as const

export const stories = [
  {
    title: 'Listing flags',
    render: () => (
      <View style={row}>
        {(['featured', 'specialist', 'developer', 'corporate', 'none'] as const).map(type => (
          <ListingLabel key={type} type={type} />
        ))}
      </View>
    ),
  },
]
