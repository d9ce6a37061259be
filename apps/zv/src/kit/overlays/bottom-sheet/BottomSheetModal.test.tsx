import {act, fireEvent, screen} from '@testing-library/react'
import {createRef} from 'react'
import type {SheetHandle} from '@/core/sheets/types'
import {Text} from '../../basics/text/Text'
import {renderInKit} from '../../testing/renderInKit'
import {BottomSheetModal} from './BottomSheetModal'
import {VandraBottomModalWrapper} from './VandraBottomModalWrapper'

jest.useFakeTimers()

const settle = () => act(() => jest.runAllTimers())

test('opens with the data it is given and tells when it has opened and closed', () => {
  const sheet = createRef<SheetHandle<string>>()
  const told: unknown[] = []
  renderInKit(
    <BottomSheetModal
      ref={sheet}
      aria-label="For somebody"
      onOpen={() => told.push('open')}
      onCustomChange={stop => told.push(stop)}
      onClose={() => told.push('closed')}
    >
      {({data}) => <Text>For {data}</Text>}
    </BottomSheetModal>,
  )
  expect(screen.queryByText(/For/)).toBeNull()
  act(() => sheet.current!.present('Mei'))
  settle()
  expect(screen.getByText('For Mei')).toBeTruthy()
  fireEvent.keyUp(document, {key: 'Escape'})
  settle()
  expect(screen.queryByText(/For/)).toBeNull()
  expect(told).toEqual(['open', 0, -1, 'closed'])
})

test('a card opens again after its owner was told to close it', () => {
  const close = jest.fn()
  const card = (isVisible: boolean) => (
    <VandraBottomModalWrapper isVisible={isVisible} title="Verified" onClosePress={close}>
      <Text>Checked</Text>
    </VandraBottomModalWrapper>
  )
  const {rerender} = renderInKit(card(true))
  settle()
  fireEvent.click(screen.getByRole('button', {name: 'Close'}))
  expect(close).toHaveBeenCalledTimes(1)
  rerender(card(false))
  settle()
  expect(screen.queryByText('Checked')).toBeNull()
  rerender(card(true))
  settle()
  expect(screen.getByText('Checked')).toBeTruthy()
})
