/*
 * Checks what becomes of a report whose answer comes after its sheet was closed. Both tests start
 * from report, which renders a small app with two screens, sends a reason, closes the sheet and
 * returns the navigation ref with the unsettled answer. The test then moves the user elsewhere or
 * reopens the sheet, and only after that settles the answer.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {useState} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {login} from '@/core/account/login'
import {initializeI18n, registerNamespace} from '@/core/i18n/modular/t'
import {createStack} from '@/core/navigation/stack/createStack'
import {Button} from '@/design-system/button/Button'
import {createProvider} from '@/design-system/theme/createProvider'
import {ListingActionsTranslation} from '../ListingActionsModule'
import {ListingFeedbackBottomSheet} from './ListingFeedbackBottomSheet'

const Brand = createProvider()
const Stack = createStack()
const Other = () => null
/**
 * With these the provider knows its insets from the start; without them it would wait to measure
 * before it renders its children.
 */
const initialMetrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', {name}))
const gone = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())

/** Somebody has reported a home and closed the sheet, and the answer is still on its way. */
async function report() {
  // Settled by the test, so it decides whether the answer comes before or after a navigation or a
  // press.
  const answer = Promise.withResolvers<boolean>()
  function Home() {
    const [isOpen, setOpen] = useState(false)
    return (
      <>
        <Button onPress={() => setOpen(true)}>
          <Button.Text>Report</Button.Text>
        </Button>
        <ListingFeedbackBottomSheet
          isVisible={isOpen}
          feedbackType="report"
          onDismiss={() => setOpen(false)}
          onSubmit={() => answer.promise}
        />
      </>
    )
  }
  const page = createNavigationContainerRef<{Home: undefined; Other: undefined}>()
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <Brand>
        <NavigationContainer ref={page}>
          <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
            <Stack.Screen name="Home" component={Home} />
            <Stack.Screen name="Other" component={Other} />
          </Stack.Navigator>
        </NavigationContainer>
      </Brand>
    </SafeAreaProvider>,
  )
  // One after the other, since a press brings up the button for the next: the category opens its
  // reasons, the reason is sent, and the sheet closes with the answer still open.
  for (const name of ['Report', 'Misleading', 'Inaccurate price', 'Close']) await press(name)
  await gone()
  return {page, answer}
}

// Buttons and messages are looked up by their English words, so the texts must be loaded before
// anything renders.
beforeAll(async () => {
  await initializeI18n('en-SG')
  await registerNamespace('listing-actions', new ListingActionsTranslation().resource())
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
})

test('a report that fails once its page is covered says so to who comes back, and not over the other page', async () => {
  const {page, answer} = await report()
  act(() => page.navigate('Other'))
  // The sheet is closed, so the failure marks it to come back, but its page has no focus and
  // nothing may show yet.
  await act(async () => answer.resolve(false))
  expect(screen.queryByRole('dialog')).toBeNull()
  act(() => page.goBack())
  await screen.findByText('Failed to submit feedback. Please try again.')
})

test('who opens the sheet again before their report has arrived isn’t asked for another one', async () => {
  const {answer} = await report()
  await press('Report')
  await screen.findByRole('dialog')
  // The sheet is open again by now, so an answer that has arrived makes it close itself.
  await act(async () => answer.resolve(true))
  await gone()
})
