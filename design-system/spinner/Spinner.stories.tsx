import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {Button} from '../button/Button'
import {AnimatedLoadingView} from './AnimatedLoadingView'
import {LoadingModal} from './LoadingModal'
import {Spinner} from './Spinner'

const row = {flexDirection: 'row', gap: 16, alignItems: 'center'} as const

function OverPage() {
  const [isVisible, setVisible] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setVisible(false), 2000)
    return () => clearTimeout(timer)
  }, [isVisible])
  return (
    <>
      <Button onPress={() => setVisible(true)}>
        <Button.Text>Wait for two seconds</Button.Text>
      </Button>
      <LoadingModal isVisible={isVisible} />
    </>
  )
}

export const stories = [
  {
    title: 'Sizes',
    render: () => (
      <View style={row}>
        {(['default', 'small', 'xsmall'] as const).map(size => (
          <Spinner key={size} size={size} />
        ))}
      </View>
    ),
  },
  {
    title: 'Colours',
    render: () => (
      <View style={[row, {backgroundColor: '#A7B0B8', padding: 8}]}>
        {(['light', 'dark', 'red', 'orange', 'green'] as const).map(color => (
          <Spinner key={color} color={color} />
        ))}
      </View>
    ),
  },
  {
    title: 'Dots, for an answer that is nearly there',
    render: () => (
      <View style={row}>
        <AnimatedLoadingView />
        <AnimatedLoadingView size={6} color="fill/success/primary" />
      </View>
    ),
  },
  {title: 'Over the page', render: () => <OverPage />},
]
