import {act, fireEvent, render, screen} from '@testing-library/react'
import {useState} from 'react'
import {Text} from 'react-native'
import {CustomSuccessPopUp} from './CustomSuccessPopUp'
import {ThemeProvider} from './theme'

test('a second success that says the same stands for as long as the first', () => {
  const close = jest.fn()
  function Sending() {
    const [message, setMessage] = useState({title: 'Sent', text: 'It’s on its way.'})
    return (
      <>
        <Text onPress={() => setMessage({...message})}>Again</Text>
        <CustomSuccessPopUp message={message} onClose={close} />
      </>
    )
  }
  jest.useFakeTimers()
  render(<Sending />, {wrapper: ThemeProvider})
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  wait(2000)
  fireEvent.click(screen.getByText('Again'))
  wait(2000)
  expect(close).not.toHaveBeenCalled()
  wait(1000)
  expect(close).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
