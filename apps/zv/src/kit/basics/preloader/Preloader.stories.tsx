import {View} from 'react-native'
import {FillScreenPreloader} from './FillScreenPreloader'
import {Preloader} from './Preloader'

export const stories = [
  {
    title: 'Large and small',
    render: () => (
      <>
        <Preloader />
        <Preloader size="small" />
      </>
    ),
  },
  {
    title: 'Over its parent',
    render: () => (
      <View style={{height: 120, backgroundColor: 'teal'}}>
        <FillScreenPreloader isVisible />
      </View>
    ),
  },
]
