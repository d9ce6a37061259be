import {View} from 'react-native'
import {Divider} from '../divider/Divider'
import {Image} from './Image'

const picture = (label: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 120" preserveAspectRatio="none"><rect width="160" height="120" fill="#009194"/><text x="20" y="66" fill="white">${label}</text></svg>`)}`

export const stories = [
  {
    title: 'Ratios, rounded, and one that fails',
    render: () => (
      <View style={{flexDirection: 'row', gap: 8}}>
        {(['1:1', '4:3', '16:9'] as const).map(aspectRatio => (
          <View key={aspectRatio} style={{flex: 1}}>
            <Image src={picture(aspectRatio)} aspectRatio={aspectRatio} shouldHaveBorderRadius />
          </View>
        ))}
        <View style={{flex: 1}}>
          <Image src="data:image/png,broken" fallback={picture('fallback')} />
        </View>
      </View>
    ),
  },
  {title: 'Divider', render: () => <Divider />},
]
