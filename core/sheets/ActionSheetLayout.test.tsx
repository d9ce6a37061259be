import {fireEvent, render, screen} from '@testing-library/react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {ActionSheetLayout} from './ActionSheetLayout'

test('what the title marks can be pressed, and what has been done already can’t', async () => {
  const [openPerson, report] = [jest.fn(), jest.fn()]
  render(
    <SafeAreaProvider initialMetrics={{frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}}>
      <ActionSheetLayout isVisible title="Shared with <b>Mei</b>" onClosePress={() => {}} onHighlightedTextPress={openPerson}>
        <ActionSheetLayout.ContentAction title="Reported" isDisabled onPress={report} />
      </ActionSheetLayout>
    </SafeAreaProvider>,
  )
  expect(await screen.findByRole('dialog', {name: 'Shared with Mei'})).toBeTruthy()
  fireEvent.click(screen.getByText('Mei'))
  fireEvent.click(screen.getByText('Reported'))
  expect([openPerson.mock.calls.length, report.mock.calls.length]).toEqual([1, 0])
})
