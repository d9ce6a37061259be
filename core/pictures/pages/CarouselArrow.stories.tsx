import {View} from 'react-native'
import {CarouselArrow} from './CarouselArrow'

export const stories = [
  {
    title: 'At both edges',
    render: () => (
      <View style={{height: 80, backgroundColor: '#EFF1F5'}}>
        <CarouselArrow direction="left" aria-label="Back" disabled />
        <CarouselArrow aria-label="On" onPress={() => {}} />
      </View>
    ),
  },
]
