import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {useState} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {login} from '@/core/account/login'
import {initializeI18n, registerNamespace} from '@/core/i18n/modular/t'
import {createStack} from '@/core/navigation/stack/createStack'
import {createProvider} from '@/design-system/theme/createProvider'
import {ListingActionsTranslation} from '../ListingActionsModule'
import {ListingFeedbackBottomSheet} from './ListingFeedbackBottomSheet'

const Brand = createProvider()
const Stack = createStack()
const Other = () => null
const initialMetrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}

test('a report that fails once its page is covered says so to who comes back, and not over the other page', async () => {
  await initializeI18n('en-SG')
  await registerNamespace('listing-actions', new ListingActionsTranslation().resource())
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  const answer = Promise.withResolvers<boolean>()
  function Home() {
    const [isOpen, setOpen] = useState(true)
    return (
      <ListingFeedbackBottomSheet
        isVisible={isOpen}
        feedbackType="report"
        onDismiss={() => setOpen(false)}
        onSubmit={() => answer.promise}
      />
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
  for (const name of ['Misleading', 'Inaccurate price', 'Close']) fireEvent.click(await screen.findByRole('button', {name}))
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  act(() => page.navigate('Other'))
  await act(async () => answer.resolve(false))
  expect(screen.queryByRole('dialog')).toBeNull()
  act(() => page.goBack())
  await screen.findByText('Failed to submit feedback. Please try again.')
})
