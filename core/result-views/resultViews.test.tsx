import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {atom, getDefaultStore} from 'jotai'
import type {ComponentProps, ComponentType} from 'react'
import {Text} from 'react-native'
import {login} from '@/core/account/login'
import {createStack} from '@/core/navigation/stack/createStack'
import {ConnectionError, HTTPError, NetworkError, TimeoutError} from '@/core/network/errors'
import {failure, Loading, success, type Result} from '@/core/network/Result'
import {createProvider} from '@/design-system/theme/createProvider'
import {appLanguage} from '@/platform/app-language'
import {clipboard} from '@/platform/clipboard'
import {ErrorBoundary} from './ErrorBoundary'
import {failureReason} from './failureReason'
import {LoadFailure} from './LoadFailure'
import {RefreshError} from './RefreshError'
import {ResultLoader} from './ResultLoader'

const Brand = createProvider()

const request = {method: 'GET', url: 'http://x'} as Request
const refused = (status: number, headers: Record<string, string>) =>
  new HTTPError({status, headers: new Map(Object.entries(headers))} as unknown as Response, request, {} as never)
const blocked = refused(403, {'cf-ray': 'ray-1', 'content-type': 'text/html; charset=utf-8'})

test.each([
  [new ConnectionError(), /^There seems to be a problem with your connection\.$/],
  [new TimeoutError(request), /your connection/],
  [new NetworkError(request), /your connection/],
  [blocked, /^Access to this app has been blocked .* at \S+@\S+$/],
  [refused(403, {'content-type': 'text/html'}), /^only here$/],
  [new Error('quiet'), /^Sorry, there seems to be an unexpected error\.$/],
])('%s has its reason', (exception, reason) => {
  expect(failureReason(exception, error => (error instanceof HTTPError ? 'only here' : ''))).toMatch(reason)
})

function show(result: Result<unknown>, props: Partial<ComponentProps<typeof ResultLoader>> = {}) {
  return render(
    <Brand>
      <NavigationContainer>
        <ResultLoader atom={atom(result)} HeaderComponent={() => <Text>Header</Text>} {...props}>
          <Text>Content</Text>
        </ResultLoader>
      </NavigationContainer>
    </Brand>,
  ).container.textContent
}

test('content stands alone; until then there is a header with what goes on', () => {
  expect(show(success())).toBe('Content')
  expect(show(Loading, {LoadingComponent: <Text>Wait</Text>})).toBe('HeaderWait')
  expect(show(failure(new Error()))).toMatch(/^HeaderOops.*Retry$/)
})

test('a failure speaks Thai where the app does', () => {
  appLanguage.current = 'th'
  expect(show(failure(new ConnectionError()))).toBe('Headerเกิดข้อผิดพลาดโปรดตรวจสอบการเชื่อมต่อแล้วลองอีกครั้งลองอีกครั้ง')
  appLanguage.current = 'en'
})

test('a blocked user can copy the ray id and try again', () => {
  const onRetry = jest.fn()
  const copy = jest.spyOn(clipboard, 'setText').mockResolvedValue()
  show(failure(blocked), {onRetry})
  fireEvent.click(screen.getByText('ray-1'))
  expect(copy).toHaveBeenCalledWith('ray-1')
  fireEvent.click(screen.getByText('Retry'))
  expect(onRetry).toHaveBeenCalled()
})

test.each([
  ['refused', false, /^Please log in/],
  ['forbidden', false, /^Please log in/],
  // Their login can't be renewed for the moment.
  ['refused', true, /^We couldn’t load this/],
  ['forbidden', true, /^This account/],
] as const)('%s, signed in %p: %p', async (kind, isSignedIn, reason) => {
  if (isSignedIn) login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  render(
    <Brand>
      <NavigationContainer>
        <LoadFailure failure={kind} onRetry={() => {}} />
      </NavigationContainer>
    </Brand>,
  )
  expect(screen.getByText(reason)).toBeTruthy()
  await login.end()
})

/** A page that another one may cover. */
function open(Page: ComponentType) {
  const page = createNavigationContainerRef<{Page: undefined; Other: undefined}>()
  const Stack = createStack()
  render(
    <Brand>
      <NavigationContainer ref={page}>
        <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
          <Stack.Screen name="Page" component={Page} />
          <Stack.Screen name="Other" component={() => null} />
        </Stack.Navigator>
      </NavigationContainer>
    </Brand>,
  )
  return page
}

test('what failed for want of a connection is tried again once there is one, when its page is in sight', () => {
  const retries = {offline: jest.fn(), failed: jest.fn()}
  const connect = () => act(() => void window.dispatchEvent(new Event('online')))
  const page = open(() => (['offline', 'failed'] as const).map(kind => <LoadFailure key={kind} failure={kind} onRetry={retries[kind]} />))
  connect()
  expect(retries.offline.mock.calls).toEqual([[true]])
  act(() => page.navigate('Other'))
  connect()
  connect()
  expect(retries.offline).toHaveBeenCalledTimes(1)
  act(() => page.goBack())
  expect(retries.offline).toHaveBeenCalledTimes(2)
  expect(retries.failed).not.toHaveBeenCalled()
})

test('a refresh that fails once its page is covered says so to who comes back, and not over the other page', () => {
  const result = atom<Result<undefined> | undefined>(undefined)
  const page = open(() => <RefreshError atom={result} title="Refresh Error" onDismiss={() => {}} />)
  act(() => page.navigate('Other'))
  act(() => getDefaultStore().set(result, failure(new Error())))
  expect(screen.queryByRole('dialog')).toBeNull()
  act(() => page.goBack())
  expect(screen.getByRole('dialog').textContent).toMatch(/^Refresh Error/)
})

test('what breaks while it draws is reported under the id that the user sees, and may be drawn again', () => {
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(console, 'warn').mockImplementation()
  let isBroken = true
  const Fragile = () => {
    if (isBroken) throw new Error('crack')
    return <Text>Whole</Text>
  }
  render(
    <ErrorBoundary fallback={({eventId, reset}) => <Text onPress={reset}>{eventId}</Text>}>
      <Fragile />
    </ErrorBoundary>,
  )
  const shown = screen.getByText(/^[0-9a-f]{32}$/)
  isBroken = false
  fireEvent.click(shown)
  expect(screen.getByText('Whole')).toBeTruthy()
})
