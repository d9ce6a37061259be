import {View} from 'react-native'
import {AnchorLabel} from './AnchorLabel'
import {ListingLabel} from './ListingLabel'
import {PillLabel} from './PillLabel'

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
