/*
 * Renders the deals screen inside the app's navigation with a mocked backend, and checks two
 * things: that a double tap opens and counts a project once, and that a failed load for a newly
 * chosen state leaves nothing of the earlier list on screen. Both tests start from the same answer
 * of two projects.
 */
import {fireEvent, screen} from '@testing-library/react'
import {analyticsSink} from '@/platform/analytics-sink'
import {graphql} from '@kvt/base/graphql'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {fetchFeaturedDeals, type FeaturedDeal} from './featuredDeals'
import {GreatDealsScreen} from './GreatDealsScreen'

// The rest of the module stays real, because Showcase.ts calls its withFragments as soon as it is
// loaded.
jest.mock('@kvt/base/graphql', () => ({...jest.requireActual('@kvt/base/graphql'), graphql: jest.fn()}))
jest.mock('./featuredDeals', () => ({fetchFeaturedDeals: jest.fn()}))

const featured = {projectName: 'Dahlia Bangsar', CTAURL: 'https://ads.example/1', projectImage: 'https://ads.example/2'} as FeaturedDeal
/**
 * The expected text for this date is "Until 5 Jan 2027". The second project has "until sold"
 * instead, which must not yield the same text, as getByText fails on two matches.
 */
const deal = {title: 'Free legal fees', dealTag: 'Free legal fees', dealEndDate: '2027-01-05T04:00:00Z'}
/**
 * Two places of Level_1, which become chips. Cheras in the answer below is Level_2 and has to be
 * left out.
 */
const states = ['Johor', 'Selangor'].map(title => ({id: title, title, type: 'location', resolution: 'Level_1'}))
const answer = {
  ascListings: {
    items: [
      {id: '1', channels: ['new'], title: 'Akasia Cyber', greatDeal: deal},
      {id: '2', channels: ['new'], title: 'Melati Park', greatDeal: {...deal, dealEndDate: 'until sold'}},
    ],
    totalCount: 2,
    listingSummary: {new: {locations: [...states, {id: 'x', title: 'Cheras', type: 'location', resolution: 'Level_2'}]}},
  },
}

test('a double tap on a deal opens its project, and is counted once', async () => {
  jest.mocked(fetchFeaturedDeals).mockResolvedValue([])
  // The answer holds for one request; a further one would need its own.
  jest.mocked(graphql).mockResolvedValueOnce(answer)
  const screens = {GreatDeals: GreatDealsScreen, ProjectProfile: () => null}
  const {opened} = renderInApp(screens, {store: bookmarkMembers.newStore()})
  const title = await screen.findByText('Akasia Cyber')
  fireEvent.click(title)
  fireEvent.click(title)
  expect(opened()).toMatchObject([{name: 'ProjectProfile', params: {id: '1'}}])
  const pressed = analyticsSink.told.filter(({name}) => name === 'select_content')
  expect(pressed).toMatchObject([{facts: {event_source: 'greatDeals', listing_id: '1'}}])
})

test('a state whose deals don’t come shows none of another one’s', async () => {
  jest.mocked(fetchFeaturedDeals).mockResolvedValue([featured])
  jest.mocked(graphql).mockResolvedValueOnce(answer)
  renderInApp({GreatDeals: GreatDealsScreen}, {store: bookmarkMembers.newStore()})
  await screen.findByText('Akasia Cyber')
  expect(screen.getByText('Until 5 Jan 2027')).toBeTruthy()
  expect(screen.getByText('Dahlia Bangsar')).toBeTruthy()
  expect(screen.queryByText('Cheras')).toBeNull()

  // Queued before the tap, so that the request for Johor is the one that fails.
  jest.mocked(graphql).mockRejectedValueOnce(new Error('Down'))
  fireEvent.click(screen.getByText('Johor'))
  await screen.findByRole('button', {name: 'Retry'})
  // Covers the old rows, the sponsored card and the empty view: a failure must not read as
  // "nothing here".
  expect(screen.queryByText(/Akasia Cyber|Dahlia Bangsar|Nothing here/)).toBeNull()
})
