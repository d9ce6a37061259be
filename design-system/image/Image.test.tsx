import {fireEvent, render, screen} from '@testing-library/react'
import {Image} from './Image'

const shown = () => screen.getByAltText('Logo').getAttribute('src')
const fail = () => fireEvent.error(screen.getByAltText('Logo'))

test('a failed picture gives way to the fallback, and a new address is tried again', () => {
  const {rerender} = render(<Image alt="Logo" src="a.png" fallback="none.png" />)
  fail()
  expect(shown()).toBe('none.png')
  fail()
  expect(shown()).toBe('none.png')

  rerender(<Image alt="Logo" src="b.png" fallback="none.png" />)
  expect(shown()).toBe('b.png')
  rerender(<Image alt="Logo" src="a.png" fallback="none.png" />)
  expect(shown()).toBe('a.png')
})
