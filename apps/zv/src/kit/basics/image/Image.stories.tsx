import {View} from 'react-native'
import {ImagePlaceholder} from '@/core/pictures/ImagePlaceholder'
import {EmptyState} from '../../images/images'
import {Image} from './Image'

const frame = {width: 160, height: 120}

export const stories = [
  {
    title: 'Loaded, failed, none',
    render: () => (
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 8}}>
        <Image source={EmptyState} withPlaceholder style={frame} />
        <Image source="/no-such-picture.jpg" withPlaceholder style={frame} />
        <View style={frame}>
          <ImagePlaceholder style={frame} />
        </View>
      </View>
    ),
  },
]
