/*
 * Draws one alert for each look, the one without a colour included. All carry the same parts, so
 * the looks can be compared side by side.
 */
import {View} from 'react-native'
import {Alert} from './Alert'

export const stories = [
  {
    title: 'Colours',
    // The body text is long on purpose: in a narrow window it shows the cut after two lines.
    render: () => (
      <View style={{gap: 12}}>
        {([undefined, 'light', 'gray', 'dark', 'orange', 'red', 'green'] as const).map(color => (
          <Alert key={color ?? 'none'} color={color}>
            <Alert.Icon />
            <Alert.Layout>
              <Alert.Layout.Title>{color ?? 'No colour'}</Alert.Layout.Title>
              <Alert.Layout.BodyText>
                Your saved search was updated. We will tell you as soon as a home that fits it comes on the market, so you are the first to
                call.
              </Alert.Layout.BodyText>
            </Alert.Layout>
            <Alert.CloseButton />
          </Alert>
        ))}
      </View>
    ),
  },
]
