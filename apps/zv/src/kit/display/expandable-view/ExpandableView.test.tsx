import {fireEvent, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {renderInKit} from '../../testing/renderInKit'
import {ExpandableView} from './ExpandableView'

test.each([
  ['filter', null],
  ['regular', '2 or more'],
] as const)('a %s row that is open shows as its value %p', (theme, shown) => {
  const tell = jest.fn()
  renderInKit(
    <ExpandableView theme={theme} title="Beds" value="2 or more" expandCallback={tell}>
      <Text>Choices</Text>
    </ExpandableView>,
  )
  expect([screen.queryByText('Choices'), screen.getByText('2 or more').textContent]).toEqual([null, '2 or more'])
  const header = screen.getByRole('button', {expanded: false})
  fireEvent.click(header)
  expect([screen.getByText('Choices').textContent, screen.queryByText('2 or more')?.textContent ?? null]).toEqual(['Choices', shown])
  fireEvent.click(header)
  expect(tell).toHaveBeenCalledTimes(1)
})
