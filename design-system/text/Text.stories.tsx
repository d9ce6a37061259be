import {View} from 'react-native'
import {createTextStyle} from '../theme/createTextStyle'
import type {TypographyToken} from '../theme/VandraTheme'
import {Text} from './Text'

const styles: TypographyToken[] = [
  'title/m',
  'title/s',
  'title/xs',
  'body/l',
  'body/m',
  'body/s',
  'body/xs',
  'label/l',
  'label/m',
  'label/s',
  'label/xs',
  'caption/m',
  'caption/s',
  'caption/xs',
]

const poster = createTextStyle({family: 'Poppins', weight: '600', size: 40, letterSpacingPercent: -2, lineHeightPercent: 1.1})

export const stories = [
  {
    title: 'Type',
    render: () => (
      <View>
        {styles.map(typography => (
          <Text key={typography} typography={typography}>
            {typography} · คอนโด ฿3.5M
          </Text>
        ))}
      </View>
    ),
  },
  {
    title: 'Lines and colours',
    render: () => (
      <View>
        <Text underline>Underlined</Text>
        <Text strikethrough color="text/inactive/primary">
          S$ 1,200,000
        </Text>
        <Text underline strikethrough color="text/error/primary">
          Both
        </Text>
      </View>
    ),
  },
  {title: 'A style of its own', render: () => <Text style={poster}>Find your way home</Text>},
]
