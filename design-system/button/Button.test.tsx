/*
 * Checks what the three button components promise together: no press while loading or disabled,
 * and a name that stays. The rest covers single rules, such as which button may be repainted and
 * which mistakes throw. Buttons are found by role and name, the way assistive technology sees
 * them.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {StarFavoriteAwardOutline} from '../icons/StarFavoriteAwardOutline'
import {Button} from './Button'
import {IconButton} from './IconButton'
import {RoundButton} from './RoundButton'

/** Presses by finger or mouse, by key, and as a screen reader does it. */
function pressEveryWay(button: HTMLElement) {
  fireEvent.click(button)
  // Both keys activate a button, and both halves of the stroke are sent because a handler may wait
  // for either.
  for (const key of ['Enter', ' ']) {
    fireEvent.keyDown(button, {key})
    fireEvent.keyUp(button, {key})
  }
  button.click()
}

describe.each([
  ['Button', Button, <Button.Text key="text">Send</Button.Text>],
  ['IconButton', IconButton, <StarFavoriteAwardOutline key="icon" />],
  ['RoundButton', RoundButton, <StarFavoriteAwardOutline key="icon" />],
] as const)('%s', (_, AnyButton, content) => {
  test.each([
    ['loading', {loading: true}],
    ['disabled', {disabled: true}],
  ])('takes no press while %s, and keeps its name', (_state, props) => {
    const press = jest.fn()
    // Button takes its name from its text; the other two hold only an icon and need the label. The
    // cast gives all three one type.
    const label = (AnyButton === Button ? {} : {'aria-label': 'Send'}) as {'aria-label': string}
    // One mock serves all three handlers, so a call to any of them fails the test.
    render(
      <AnyButton {...label} onPress={press} onPressIn={press} onLongPress={press} {...props}>
        {content}
      </AnyButton>,
    )
    // Finding the button by name is half of the test: the content hidden during loading still has
    // to name it.
    pressEveryWay(screen.getByRole('button', {name: 'Send'}))
    expect(press).not.toHaveBeenCalled()
  })
})

test('a press is reported', () => {
  const press = jest.fn()
  render(<Button onPress={press}>{null}</Button>)
  fireEvent.click(screen.getByRole('button'))
  expect(press).toHaveBeenCalledTimes(1)
})

test('a button that is off shows no spinner', () => {
  render(<Button loading disabled />)
  expect(screen.queryByTestId('button-spinner')).toBeNull()
})

// The first is the brand red in spite of the caller's black; the second takes the black.
test('callers may repaint an icon button, but not a button', () => {
  render(
    <>
      <Button testID="text" backgroundColor="fill/static/secondary" />
      <IconButton aria-label="Keep" testID="icon-only" backgroundColor="fill/static/secondary">
        <StarFavoriteAwardOutline />
      </IconButton>
    </>,
  )
  const background = (testID: string) => getComputedStyle(screen.getByTestId(testID)).backgroundColor
  expect([background('text'), background('icon-only')]).toEqual(['rgb(194, 0, 0)', 'rgb(0, 0, 0)'])
})

test.each([
  ['a part outside a button', <Button.Text key="1">Send</Button.Text>, "Component must be wrapped within Vandra's Button"],
  [
    'a text in place of an icon',
    <IconButton key="2" aria-label="Send">
      Send
    </IconButton>,
    'children must be an Svg',
  ],
])('%s fails', (_, element, error) => {
  // React logs errors thrown while rendering, which would clutter the output of a test that
  // expects them.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  expect(() => render(element)).toThrow(error)
})
