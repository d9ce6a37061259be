/*
 * Renders the two profile screens inside the app with canned answers, and checks three situations:
 * a lister who has left, a page that is still loading, and an agent whose homes for sale fail to
 * load.
 */
import {act, screen} from '@testing-library/react'
import {graphql} from '@kvt/base/graphql'
import {ROUTES} from '@kvt/base/routes'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {AgentProfileScreen} from './AgentProfileScreen'
import {OrganisationScreen} from './OrganisationScreen'

// Only graphql is replaced. withFragments stays real, because the query modules call it while they
// are being imported.
jest.mock('@kvt/base/graphql', () => ({...jest.requireActual('@kvt/base/graphql'), graphql: jest.fn()}))

test.each([
  ['an agent', {AgentProfile: AgentProfileScreen}, {listerId: '7'}, {ascLister: null}],
  ['a developer', {Organisation: OrganisationScreen}, {organisationId: '7'}, {organisation: null}],
])('the page of %s who has left says so', async (_who, screens, params, answer) => {
  jest.mocked(graphql).mockResolvedValue(answer)
  renderInApp(screens, {params})
  expect(await screen.findByText('This page is no longer on Kelmora.')).toBeTruthy()
})

test('while a page is on its way, its way back is no part of what screen readers take for one thing', () => {
  // A promise that never settles keeps the page in its loading state.
  jest.mocked(graphql).mockReturnValue(new Promise(() => {}))
  renderInApp({Home: () => null, AgentProfile: AgentProfileScreen})
  // Coming from Home leaves a screen to go back to, and so a Back button to look for.
  act(() => navigationRef.navigate(ROUTES.AgentProfile, {listerId: '7'}))
  expect(screen.getByRole('progressbar').contains(screen.getByRole('button', {name: 'Back'}))).toBe(false)
})

test('homes to rent are there when those for sale can’t be had', async () => {
  jest.mocked(graphql).mockImplementation(async (_document, variables) => {
    const {channels} = variables as {channels?: string[]}
    // Only the query for listings sends channels, so their absence marks the one for the agent.
    if (!channels) return {ascLister: {id: '7', name: 'Ann'}}
    // With sale failing and rent answering, the page has to select rent by itself, as nobody picks
    // a tab here.
    if (channels[0] === 'sale') throw new Error('Out of order')
    return {ascListings: {items: [{id: '8', channels}], totalCount: 1, nextPageToken: null}}
  })
  renderInApp({AgentProfile: AgentProfileScreen}, {params: {listerId: '7'}})
  expect(await screen.findByRole('tab', {name: 'For rent (1)', selected: true})).toBeTruthy()
})
