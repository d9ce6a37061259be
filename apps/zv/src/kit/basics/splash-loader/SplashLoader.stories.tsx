import {useState} from 'react'
import {BlockButton} from '../../controls/buttons/BlockButton'
import {SplashLoader} from './SplashLoader'

function Live({progress}: {progress?: number}) {
  const [isVisible, setVisible] = useState(false)
  function show() {
    setVisible(true)
    setTimeout(() => setVisible(false), 2000)
  }
  return (
    <>
      <BlockButton title="Update for two seconds" theme="TEAL" onPress={show} />
      <SplashLoader isVisible={isVisible} progress={progress} />
    </>
  )
}

export const stories = [
  {title: 'Spinner', render: () => <Live />},
  {title: 'Progress', render: () => <Live progress={42} />},
]
