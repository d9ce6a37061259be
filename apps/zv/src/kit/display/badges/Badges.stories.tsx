import {View} from 'react-native'
import {Icon} from '../../icons/font/Icon'
import {IconBadge} from './IconBadge'
import {LabelBadge} from './LabelBadge'
import {NumberBadge} from './NumberBadge'
import {TextBadge} from './TextBadge'

const row = {flexDirection: 'row', gap: 8, alignItems: 'center'} as const

export const stories = [
  {
    title: 'Numbers',
    render: () => (
      <View style={row}>
        <NumberBadge value={3} />
        <NumberBadge value={1234} type="primary_outline" />
        <NumberBadge value={3} type="grey_filled" />
        <NumberBadge value={3} type="grey_outline" />
      </View>
    ),
  },
  {
    title: 'Icon, text, labels',
    render: () => (
      <View style={row}>
        <IconBadge icon={Icon.Ok} />
        <TextBadge title="Sold" />
        <LabelBadge title="Block 12" textColor="text/active/primary" />
        <LabelBadge title="North South Line" color="#D42E12" />
      </View>
    ),
  },
]
