import {fireEvent, render, screen} from '@testing-library/react'
import {PropertyTypes} from './PropertyTypes'

const group = 'Apartment / Condo / Service Residence'

test.each([
  ['serviced', [group, 'Service Residence']],
  ['Serviced apartments', [group]],
  ['bungalow land', ['Bungalow Land']],
  [' ', undefined],
  ['castle', []],
])('who looks for "%s" finds %j', (typed, found) => {
  render(<PropertyTypes chosen={null} onChoose={() => {}} />)
  const titles = () => screen.queryAllByRole('radio').map(({textContent}) => textContent)
  const all = titles()
  fireEvent.change(screen.getByRole('textbox', {name: 'Find a type'}), {target: {value: typed}})
  expect(titles()).toEqual(found ?? all)
})
