import {useState} from 'react'
import {View} from 'react-native'
import {BlockButton} from '../../controls/buttons/BlockButton'
import {FillScreenPreloader, FillScreenPreloaderModal} from './FillScreenPreloader'
import {Preloader} from './Preloader'

function OverWindow() {
  const [isVisible, setVisible] = useState(false)
  function show() {
    setVisible(true)
    setTimeout(() => setVisible(false), 2000)
  }
  return (
    <>
      <BlockButton title="For two seconds" onPress={show} />
      <FillScreenPreloaderModal isVisible={isVisible} />
    </>
  )
}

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
  {title: 'Over the window', render: () => <OverWindow />},
]
