import {NavigationContext, type NavigationProp, type ParamListBase} from '@react-navigation/native'
import {act, render} from '@testing-library/react'
import {createStore, Provider} from 'jotai'
import type {ComponentType} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {of} from 'rxjs'
import {AnalyticsClientProvider} from '@/core/analytics/AnalyticsClientProvider'
import type {OwnEvents} from '@/core/analytics/OwnEvents'
import {buildProfileId, type BuildProfile} from '@/core/config/BuildProfile'
import {Container} from '@/core/container/Container'
import {HydrateAtoms} from '@/core/container/HydrateAtoms'
import {setUpContainer} from '@/core/container/rootContainer'
import {success} from '@/core/network/Result'
import {LoadAgentRatingUseCase} from '../../data/LoadAgentRatingUseCase'
import {LoadListingUseCase} from '../../data/LoadListingUseCase'
import {atomValuesOf, type ListingScreenRouteParams} from '../../state/params'
import {listingOf, type Answer} from './listingOf'

interface Page extends Omit<ListingScreenRouteParams, 'listing'> {
  answer: Answer
  /** What the opener's card knew. */
  card?: object
  /** The app's own, where it has them. */
  ownEvents?: Partial<OwnEvents>
  buildProfile?: BuildProfile
  interestRate?: number
  /** What the section asks services for. */
  services?: (container: Container) => void
}

/** Draws a section of an open listing's page; tells what it reports and which screens it opens. */
export async function renderSection(Section: ComponentType, page: Page) {
  // What is left after the named options are the route parameters, which go to the atoms further
  // down.
  const {answer, card, ownEvents, buildProfile = 'sg', interestRate, services, ...params} = page
  const container = new Container()
  const listing = listingOf(answer, buildProfile, {interestRate})
  container.bind(buildProfileId).toConstantValue(buildProfile)
  // Emits the listing once and at once on subscription, so no network or timer is involved.
  container.bind(LoadListingUseCase).toConstantValue({invoke: () => of(success(listing))} as unknown as LoadListingUseCase)
  // Completes without a value: a section under test gets no agent rating unless services binds
  // something else.
  container.bind(LoadAgentRatingUseCase).toConstantValue({invoke: () => of()} as unknown as LoadAgentRatingUseCase)
  // Runs before the container is tied to the store, so a test's bindings are in place when atoms
  // first ask for them.
  services?.(container)
  const store = createStore()
  setUpContainer(store, container)
  const track = jest.fn()
  const dispatch = jest.fn()
  // Collects the callbacks for leaving the page. The event name is ignored and unsubscribing does
  // nothing, so a callback stays in the list even after its component has gone.
  const leaving: (() => void)[] = []
  const addListener = (_event: 'beforeRemove', tell: () => void) => {
    leaving.push(tell)
    return () => {}
  }
  // HydrateAtoms sits inside the Provider so that its values land in this store. The id comes
  // after the card's fields, which keeps it at 7 whatever the card says.
  const drawn = (
    <NavigationContext value={{dispatch, addListener, isFocused: () => true, setOptions() {}} as unknown as NavigationProp<ParamListBase>}>
      <AnalyticsClientProvider value={{track, screen: jest.fn(), ...ownEvents}}>
        <Provider store={store}>
          <HydrateAtoms atomValues={atomValuesOf({...params, listing: {...card, id: 7}})}>
            <SafeAreaProvider
              initialMetrics={{frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}}
            >
              <Section />
            </SafeAreaProvider>
          </HydrateAtoms>
        </Provider>
      </AnalyticsClientProvider>
    </NavigationContext>
  )
  // Remote switches come a moment later.
  await act(async () => void render(drawn))
  // Each function reads the mocks when it is called, so results include what happened after
  // rendering.
  return {
    // Flattens a call: track('A', {action: 'B', eventData: {loc: 'C'}}) becomes {name: 'A',
    // action: 'B', loc: 'C'}. Common tracker fields are left out.
    events: () => track.mock.calls.map(([name, {action, eventData}]) => ({name, action, ...eventData})),
    leave: () => leaving.forEach(tell => tell()),
    // Gives the payload of each dispatched navigation action, in order.
    opened: () => dispatch.mock.calls.map(([{payload}]) => payload),
  }
}
