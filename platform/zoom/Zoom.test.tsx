/*
 * Plays two pinches on the zoom and reads its scale from the width of the element around the
 * picture.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {Zoom} from '.'

// The test's browser scrolls nothing.
Element.prototype.scrollTo = () => {}

test('fingers enlarge a picture as they part, wherever they were lifted before', () => {
  render(
    <Zoom width={300} height={300} aspectRatio={1} isInSight onZoom={() => {}}>
      <p>Picture</p>
    </Zoom>,
  )
  const picture = screen.getByText('Picture')
  const touch = (event: 'touchStart' | 'touchMove', apart: number) =>
    fireEvent[event](picture, {touches: [0, apart].map(clientX => ({clientX, clientY: 0}))})
  touch('touchStart', 50)
  touch('touchMove', 100)
  expect(picture.parentElement!.style.width).toBe('600px')
  touch('touchStart', 20)
  expect(picture.parentElement!.style.width).toBe('600px')
  touch('touchMove', 30)
  // The second pinch goes on from 600px: 2 × 30 / 20 = 3, and 3 × 300 = 900. The distance of 100
  // left by the first one must not count.
  expect(picture.parentElement!.style.width).toBe('900px')
})
