import {act, fireEvent, screen} from '@testing-library/react'
import {renderInKit} from '../../testing/renderInKit'
import {Alert} from './Alert'

jest.useFakeTimers()

test('a sliding dialog stays until it has slid away, and comes back when asked in between', () => {
  const confirm = jest.fn()
  const alert = (visible: boolean) => (
    <Alert visible={visible} withAnimation title="Sure?" buttonList={[{title: 'Yes', onPress: confirm}]} />
  )
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  const {rerender} = renderInKit(alert(true))
  wait(600)
  rerender(alert(false))
  wait(300)
  fireEvent.click(screen.getByRole('button', {name: 'Yes'}))
  expect(confirm).toHaveBeenCalledTimes(1)
  rerender(alert(true))
  wait(600)
  expect(screen.getByText('Sure?')).toBeTruthy()
  rerender(alert(false))
  wait(600)
  expect(screen.queryByText('Sure?')).toBeNull()
})

test('a double tap opens a dialog; a later press beside it leaves', () => {
  const leave = jest.fn()
  renderInKit(<Alert visible title="Sure?" onBackdropPress={leave} />)
  const beside = document.querySelector('[aria-modal] [aria-hidden=true]')!
  fireEvent.click(beside)
  expect(leave).not.toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(400))
  fireEvent.click(beside)
  expect(leave).toHaveBeenCalledTimes(1)
})

test.each(['onBackdropPress', 'onBack'])('Escape leaves a dialog by its %s', way => {
  const leave = jest.fn()
  renderInKit(<Alert visible title="Sure?" {...{[way]: leave}} />)
  fireEvent.keyUp(document, {key: 'Escape'})
  expect(leave).toHaveBeenCalledTimes(1)
})
