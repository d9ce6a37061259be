import {act} from '@testing-library/react'
import {renderInKit} from '../../testing/renderInKit'
import {FloatingText} from './FloatingText'

test('texts take turns, also those of a new list, and come to rest on the first', () => {
  jest.useFakeTimers()
  const {container, rerender} = renderInKit(<FloatingText data={['Condo', 'District']} />)
  const shown = () => [...container.querySelectorAll<HTMLElement>('[style*="opacity: 1"]')].map(box => box.textContent)
  const wait = () => act(() => jest.advanceTimersByTime(2500))
  expect(shown()).toEqual(['Condo'])
  wait()
  expect(shown()).toEqual(['District'])
  rerender(<FloatingText data={['Street', 'Station']} />)
  expect(shown()).toEqual(['Station'])
  wait()
  expect(shown()).toEqual(['Street'])
  wait()
  expect(shown()).toEqual(['Street'])
})
