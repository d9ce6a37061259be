/*
 * Renders the recommendation and article sections inside the app with a mocked `graphql`, and
 * checks what is drawn, opened and logged. A test fills `answers` and calls `show`, which comes
 * back once the section has settled. The mock looks into `answers` at each request, so changing it
 * after `show` decides how a refresh or a retry turns out.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import type {ComponentType} from 'react'
import {login} from '@/core/account/login'
import {ConnectionError} from '@/core/network/errors'
import type {SectionProps} from '@/core/sections/SectionProps'
import {VIEWED_LISTINGS_KEY} from '@/core/storage/viewedListings'
import {analyticsSink} from '@/platform/analytics-sink'
import {asyncStorage} from '@/platform/async-storage'
import {connectivity} from '@/platform/connectivity'
import {inAppBrowser} from '@/platform/in-app-browser'
import {graphql} from '@kvt/base/graphql'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {articleMembers} from '@kvt/screens/articles/Articles'
import {Feed, FeedContext} from '../Feed'
import {ArticleSectionList} from './ArticleSectionList'
import {Recommendation} from './Recommendation'

// Only `graphql` is replaced; the other exports of the module stay real.
jest.mock('@kvt/base/graphql', () => ({...jest.requireActual('@kvt/base/graphql'), graphql: jest.fn()}))

/** What the service answers, by a word of the question; an error is thrown. */
let answers: Record<string, unknown>

beforeEach(() => {
  // Past sales are switched on unless a test says otherwise. A test that assigns `answers` as a
  // whole drops this entry too.
  answers = {remoteToggle: {remoteToggle: {featureFlag: {transactionData: true}}}}
  jest.mocked(graphql).mockImplementation(async (document, variables = {}) => {
    // A key matches if it occurs in the text of the query or equals one of the variables, and the
    // first match wins. So "locationRecommendations" is found in the query itself. Where no key
    // matches, the answer is undefined.
    const name = Object.keys(answers).find(word => document.includes(word) || Object.values(variables).includes(word))!
    const answer = answers[name]
    if (answer instanceof Error) throw answer
    return answer
  })
})

/**
 * The feed is a real one and is given back, so that a test can refresh it or ask whether it tells
 * of being offline.
 */
async function show(Section: ComponentType<SectionProps>, store?: object) {
  const feed = new Feed()
  const settled = Promise.withResolvers<void>()
  const drawn = renderInApp(
    <FeedContext value={feed}>
      <Section onSettled={settled.resolve} />
    </FeedContext>,
    {store},
  )
  // Waiting inside `act` lets React apply the updates of the load before anything is checked. A
  // section that never calls `onSettled` would leave the test waiting until it times out.
  await act(() => settled.promise)
  return {...drawn, feed}
}

/**
 * The title doubles as the id, which keeps the places distinct as long as their titles are.
 */
const places = (...titles: string[]) => titles.map(title => ({id: title, title}))
const sold = (median: number, yoy: number) => ({price: {median, yoy}, pricePerSqft: {median: 400.4, yoy: 0}})

describe('what is recommended', () => {
  // The gaps are deliberate: "Nowhere" has an empty snapshot and the third place is null, so only
  // the first and the fourth position make a card.
  const popular = {
    type: 'popular',
    channel: 'sale',
    recommendations: [{locationType: 'city', items: [...places('Petaling', 'Nowhere'), null, ...places('Gombak')]}],
    transactions: {items: [sold(394_000.6, -2.5), {}, null, sold(500_000, 3)]},
  }

  test('each place has its own sales, also after one that has none', async () => {
    answers.locationRecommendations = {locationRecommendations: popular}
    const {opened} = await show(Recommendation)
    expect(screen.getByText(/394,001/)).toBeTruthy()
    expect(screen.getByRole('img', {name: 'Down 2.5% in a year'})).toBeTruthy()
    // This price stands at index 3, as Gombak does. If the null place were dropped before the
    // pairing, Gombak would move to index 2 and lose its sales.
    fireEvent.click(screen.getByText(/500,000/))
    expect(opened()).toMatchObject([{name: 'TransactionSearchResults', params: {transactionSearch: {name: 'Gombak'}}}])
  })

  test('a failure keeps what is there, and says when there is no connection', async () => {
    answers.locationRecommendations = {locationRecommendations: popular}
    const {feed} = await show(Recommendation)
    // The first answer has been drawn by now, so this error meets only the refresh.
    answers.locationRecommendations = new ConnectionError()
    await act(() => feed.refresh())
    expect(feed.tellsOffline).toBe(true)
    expect(screen.getByText(/394,001/)).toBeTruthy()
  })

  test('what was found for somebody leaves with them', async () => {
    // Somebody has to be signed in with a viewed home, so that signing out takes the last viewed
    // home away and sets off a new load.
    login.keep({accessToken: 'a', refreshToken: 'r'}, 'ann')
    await asyncStorage.setItem(VIEWED_LISTINGS_KEY, '[{"id": 1}]')
    answers.locationRecommendations = {locationRecommendations: popular}
    await show(Recommendation)
    const askedFor = () => (jest.mocked(graphql).mock.lastCall![1] as {userId: string}).userId
    const last = askedFor()
    // The new load has to fail: with another good answer the old figures couldn't be told from new
    // ones.
    answers.locationRecommendations = new ConnectionError()
    await act(() => login.end())
    expect(screen.queryByText(/394,001/)).toBeNull()
    expect(askedFor()).not.toBe(last)
  })

  test('without an answer the way into past sales is there, and no figures', async () => {
    // A plain error, unlike a `ConnectionError`, must not make the feed say that it is offline.
    answers.locationRecommendations = new Error('Down')
    const {opened, feed} = await show(Recommendation)
    expect(feed.tellsOffline).toBe(false)
    expect(screen.queryByText(/RM/)).toBeNull()
    fireEvent.click(screen.getByRole('link', {name: 'Land'}))
    expect(opened()).toMatchObject([{params: {transactionSearch: {name: 'Malaysia', propertyConfig: {propertyCategoryType: 'LAND'}}}}])
  })

  test('where the service has no past sales nothing leads to them', async () => {
    answers.remoteToggle = {remoteToggle: {featureFlag: {transactionData: false}}}
    // The chips don't depend on the flag, so the places are still expected while the links by
    // category are not.
    answers.locationRecommendations = {locationRecommendations: {...popular, transactions: undefined}}
    await show(Recommendation)
    expect(screen.getByText('Petaling')).toBeTruthy()
    expect(screen.queryByRole('link', {name: 'Land'})).toBeNull()
  })
})

describe('articles', () => {
  const article = (title: string) => ({articles: {items: [{id: title, title, url: 'https://a.example/b', category: 'news'}]}})

  test('a category that failed says so beside those that came, and can be tried again', async () => {
    // Only the guides fail, and they are the category shown at first, so the retry button belongs
    // to them.
    answers = {guides: new Error('Down'), lifestyle: article('Small balcony'), news: article('A new line')}
    await show(ArticleSectionList)
    answers.guides = article('Stamp duty')
    fireEvent.click(screen.getByRole('button', {name: 'Retry'}))
    await screen.findByText('Stamp duty')
    fireEvent.click(screen.getByText('News'))
    expect(screen.getByText('A new line')).toBeTruthy()
  })

  test('those that a link has led to before are there at once, and count as seen once', async () => {
    answers = {guides: article('Stamp duty'), lifestyle: article('Small balcony'), news: article('A new line')}
    const store = articleMembers.newStore()
    // One list is filled before the section is rendered, so there are articles to show from the
    // start while the others are still to come.
    await store.articles.lists.guides.loadFirst()
    // Events of earlier tests may be in the sink already; only those told after this count are
    // looked at.
    const before = analyticsSink.told.length
    await show(ArticleSectionList, store)
    const seen = analyticsSink.told.slice(before).filter(({name}) => name === 'view_article_list')
    expect(seen.map(({facts}) => (facts as {event_target: string}).event_target)).toEqual(['news', 'lifestyle'])
  })

  test('without a connection an article says so in place of an empty page', async () => {
    answers = {guides: article('Stamp duty'), lifestyle: article('Small balcony'), news: article('A new line')}
    // The articles still arrive, as `graphql` is mocked; it is the press on one that meets the
    // missing connection.
    jest.spyOn(connectivity, 'fetch').mockResolvedValue({isConnected: false, isInternetReachable: false, type: 'none'})
    const open = jest.spyOn(inAppBrowser, 'open')
    await show(ArticleSectionList)
    fireEvent.click(screen.getByText('Stamp duty'))
    await screen.findByText('No internet connection')
    expect(open).not.toHaveBeenCalled()
  })
})
