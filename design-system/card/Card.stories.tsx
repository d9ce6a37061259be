/*
 * Shows a card that only holds text above one that can be pressed. The second is given
 * `DefaultSurfaceForeground` by hand, as the card sets no foreground colour itself.
 */
import {View} from 'react-native'
import {DefaultSurfaceForeground} from '../surface/DefaultSurfaceForeground'
import {Text} from '../text/Text'
import {Card} from './Card'

export const stories = [
  {
    title: 'To read, and to press',
    render: () => (
      <View style={{gap: 12}}>
        <Card style={{padding: 12}}>
          <Text>99 years from 2018</Text>
        </Card>
        <Card.Pressable role="button" foregroundColor={DefaultSurfaceForeground} style={{padding: 12}}>
          <Text>See past sales</Text>
        </Card.Pressable>
      </View>
    ),
  },
]
