import {act, fireEvent} from '@testing-library/react'
import {renderInKit} from '../../testing/renderInKit'
import {Image} from './Image'

jest.useFakeTimers()

const pictures = (container: HTMLElement) => [...container.querySelectorAll('img')].map(image => image.getAttribute('src'))

function draw(source: string) {
  const uncovered = jest.fn()
  const element = (address: string) => (
    <Image source={address} withPlaceholder placeholderImage="none.png" onAnimationFinished={uncovered} />
  )
  const {container, rerender} = renderInKit(element(source))
  return {
    uncovered,
    shown: () => pictures(container),
    end: (how: 'load' | 'error') => fireEvent[how](container.querySelector('img')!),
    change: (address: string) => rerender(element(address)),
  }
}

test('a placeholder covers the picture until that has loaded and faded in', () => {
  const {shown, end, uncovered} = draw('a.jpg')
  expect(shown()).toEqual(['a.jpg', 'none.png'])
  end('load')
  expect(shown()).toEqual(['a.jpg', 'none.png'])
  act(() => jest.runAllTimers())
  expect(shown()).toEqual(['a.jpg'])
  expect(uncovered).toHaveBeenCalledTimes(1)
})

test('a picture that fails leaves the placeholder, and the next one in the same place starts anew', () => {
  const {shown, end, change} = draw('broken.jpg')
  end('error')
  act(() => jest.runAllTimers())
  expect(shown()).toEqual(['none.png'])
  change('good.jpg')
  expect(shown()).toEqual(['good.jpg', 'none.png'])
  end('load')
  act(() => jest.runAllTimers())
  expect(shown()).toEqual(['good.jpg'])
})
