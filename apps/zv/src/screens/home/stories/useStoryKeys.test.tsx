/*
 * Renders two stories of which only the current one is not inert, focuses a button in the first,
 * and expects the focus on the button of the same name once the second is current.
 */
import {render, screen} from '@testing-library/react'
import {useStoryKeys} from './useStoryKeys'

function Stories({current}: {current: number}) {
  useStoryKeys({}, current)
  return [0, 1].map(story => (
    <div key={story} inert={story !== current}>
      <button type="button" aria-label="Share" />
      <button type="button" aria-label="Next picture" />
    </div>
  ))
}

test('who goes through stories by a button has it at hand in the next one', () => {
  const {rerender} = render(<Stories current={0} />)
  const [first, second] = screen.getAllByLabelText('Next picture')
  first.focus()
  rerender(<Stories current={1} />)
  expect(document.activeElement).toBe(second)
})
