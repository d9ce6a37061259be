import {render, screen, waitFor} from '@testing-library/react'
import {Text} from 'react-native'
import {firstScreenIsUp} from '@/core/first-screen/firstScreen'
import {Late} from './Late'

test('a part that can’t be drawn leaves the rest of the page as it is', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(console, 'warn').mockImplementation()
  firstScreenIsUp()
  const onMissing = jest.fn()
  const broken = async () => () => {
    throw new Error('a record without a name')
  }
  render(
    <>
      <Text>Where to?</Text>
      <Late load={broken} props={{}} onMissing={onMissing} />
    </>,
  )
  await waitFor(() => expect(onMissing).toHaveBeenCalled())
  expect(screen.getByText('Where to?')).toBeTruthy()
})
