import {NavigationContainer, usePreventRemove} from '@react-navigation/native'
import {act, render, screen, waitFor} from '@testing-library/react'
import {useEffect, useState} from 'react'
import {Text} from 'react-native'
import {browserHistory} from '@/core/navigation/history/browserHistory'
import {createStack} from '@/core/navigation/stack/createStack'
import {Modal} from '@/platform/modal'
import {ROUTES} from '@zv/base/routes/routes'
import {navigateBackTo} from '@zv/navigation/navigateBackTo'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {showScreens, site} from '@zv/navigation/screenTable'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {screens} from './screens'

/**
 * These belong to the service and outlive a single test; each rendered container attaches itself
 * to the same ref.
 */
const {navigationRef, commonActions, dispatch, currentRouteName} = TopLevelNavigationService

const Outer = createStack()
const Results = createStack()

const Plain = ({route}: ScreenProps<'HOME'>) => <>{route.name}</>

function Result({route: {params}}: ScreenProps<'SEARCH_RESULT'>) {
  return <>{`${params?.headerTitle} from ${params?.originPage}`}</>
}

/**
 * A plain variable, not state, so a change has no effect until Asks renders again. Tests set it
 * before they open that screen.
 */
let mayLeave = true
function Asks() {
  usePreventRemove(!mayLeave, () => {})
  return null
}

function Sorts() {
  const [isOpen, setOpen] = useState(true)
  return (
    <Modal visible={isOpen} onRequestClose={() => setOpen(false)}>
      <Text>Newest first</Text>
    </Modal>
  )
}

/**
 * The title comes from initialParams and the origin from whoever navigates. 'Homes from
 * ListingSearch' therefore proves that new parameters were merged with the first ones instead of
 * replacing them.
 */
const ResultStack = () => (
  <Results.Navigator>
    <Results.Screen name={ROUTES.SEARCH_RESULT} component={Result as never} initialParams={{headerTitle: 'Homes'}} />
  </Results.Navigator>
)

function App() {
  // Whatever follow returns goes to React as the effect's cleanup, and the empty list keeps it to
  // one start per mount.
  useEffect(() => browserHistory(navigationRef, site()).follow(), [])
  return (
    <NavigationContainer ref={navigationRef}>
      <Outer.Navigator>
        <Outer.Screen name={ROUTES.HOME} component={Plain as never} />
        <Outer.Screen name={ROUTES.SEARCH_RESULT_HOME_STACK} component={ResultStack} />
        <Outer.Screen name={ROUTES.SEARCH_OPTIONS_STACK} component={Plain as never} />
        <Outer.Screen name={ROUTES.FILTER} component={Asks} />
        <Outer.Screen name={ROUTES.HIDDEN_PROPERTIES} component={Sorts} />
      </Outer.Navigator>
    </NavigationContainer>
  )
}

const open = (name: string) => act(() => dispatch(commonActions.navigate(name)))
/**
 * Lists the outermost routes only; a screen within a nested stack shows up under the name of its
 * stack.
 */
const names = () => navigationRef.getRootState()!.routes.map(route => route.name)
const depth = () => (history.state as {depth: number}).depth

// The table of screens has to be in place before the navigation helpers look anything up in it.
beforeAll(() => showScreens(screens))
beforeEach(() => {
  mayLeave = true
})

test('a link that is opened before the first screen stands is followed then', () => {
  expect(currentRouteName()).toBeUndefined()
  // No container is mounted yet, so the action has to be kept and carried out once there is one.
  dispatch(commonActions.reset({index: 1, routes: [{name: ROUTES.HOME}, {name: ROUTES.FILTER}]}))
  render(<App />)
  expect(currentRouteName()).toBe(ROUTES.FILTER)
})

test('a link that comes while somebody logs in opens its page, not one behind the login', () => {
  const Tabs = () => (
    <Results.Navigator>
      <Results.Screen name={ROUTES.HOME} component={Plain as never} />
      <Results.Screen name={ROUTES.FILTER} component={Asks} />
    </Results.Navigator>
  )
  render(
    <NavigationContainer ref={navigationRef}>
      <Outer.Navigator>
        <Outer.Screen name={ROUTES.TABS_WRAPPER_STACK} component={Tabs} />
        <Outer.Screen name={ROUTES.LOGIN_STACK_NAVIGATOR} component={Plain as never} />
      </Outer.Navigator>
    </NavigationContainer>,
  )
  open(ROUTES.LOGIN_STACK_NAVIGATOR)
  // Both pages belong to the tabs below the login. They have to be opened there, and the login has
  // to go.
  act(() => TopLevelNavigationService.showPages([{name: ROUTES.HOME}, {name: ROUTES.FILTER}]))
  expect(currentRouteName()).toBe(ROUTES.FILTER)
  act(() => navigationRef.goBack())
  expect(currentRouteName()).toBe(ROUTES.HOME)
  // From the home page nothing is left to go back to, so the login was removed and not merely
  // covered.
  expect(navigationRef.canGoBack()).toBe(false)
})

test('going back to the results closes what lies above and keeps what they were opened with', async () => {
  render(<App />)
  open(ROUTES.SEARCH_RESULT_HOME_STACK)
  open(ROUTES.SEARCH_OPTIONS_STACK)
  // The results live one level down, in their own stack, so the way back has to find the stack
  // that holds them.
  act(() => navigateBackTo('SEARCH_RESULT', {originPage: 'ListingSearch'}))
  expect(names()).toEqual([ROUTES.HOME, ROUTES.SEARCH_RESULT_HOME_STACK])
  expect(screen.getByText('Homes from ListingSearch')).toBeTruthy()
})

test('results that a reload has left below the filters get the search, though they aren’t drawn yet', async () => {
  render(<App />)
  act(() => TopLevelNavigationService.showPages([{name: ROUTES.HOME}, {name: ROUTES.SEARCH_RESULT_HOME_STACK}, {name: ROUTES.FILTER}]))
  // Makes sure of the premise: the results are in the state but haven't been drawn, so their
  // nested stack has no state of its own to change. The parameters have to wait for it.
  expect(screen.queryByText(/^Homes/)).toBeNull()
  act(() => navigateBackTo('SEARCH_RESULT', {originPage: 'ListingSearch'}))
  expect(names()).toEqual([ROUTES.HOME, ROUTES.SEARCH_RESULT_HOME_STACK])
  expect(screen.getByText('Homes from ListingSearch')).toBeTruthy()
})

describe('the browser’s history', () => {
  test('follows the app, and leads it back', async () => {
    render(<App />)
    await waitFor(() => expect(depth()).toBe(0))
    // Two screens over the home page make depth 2. Going back in the app has to move the browser
    // too, to 1; going back in the browser then closes the results and ends at 0.
    open(ROUTES.SEARCH_RESULT_HOME_STACK)
    open(ROUTES.SEARCH_OPTIONS_STACK)
    expect(depth()).toBe(2)

    act(() => navigationRef.goBack())
    await waitFor(() => expect(depth()).toBe(1))

    history.back()
    await waitFor(() => expect(names()).toEqual([ROUTES.HOME]))
    expect(depth()).toBe(0)
  })

  test('leaves an open dialog before the screen below it', async () => {
    render(<App />)
    await waitFor(() => expect(depth()).toBe(0))
    open(ROUTES.HIDDEN_PROPERTIES)
    history.back()
    await waitFor(() => expect(screen.queryByText('Newest first')).toBeNull())
    // The first step back closes the dialog alone: home and the screen with the dialog are still
    // there, at depth 1. The second step leaves that screen.
    expect([names().length, depth()]).toEqual([2, 1])
    history.back()
    await waitFor(() => expect(names()).toEqual([ROUTES.HOME]))
  })

  test('stays where it is when a screen may not be left', async () => {
    render(<App />)
    await waitFor(() => expect(depth()).toBe(0))
    mayLeave = false
    open(ROUTES.FILTER)
    // The listener is set before the step back, so that the event can't be missed. Without waiting
    // for it, the checks below would pass before the browser had moved at all.
    const travelled = new Promise(resolve => window.addEventListener('popstate', resolve, {once: true}))
    history.back()
    await travelled
    expect(depth()).toBe(1)
    expect(names()).toEqual([ROUTES.HOME, ROUTES.FILTER])
  })
})
