import {act, fireEvent, screen} from '@testing-library/react'
import {ConnectionError} from '@/core/network/errors'
import {analyticsSink} from '@/platform/analytics-sink'
import {tryConfiguration} from '@kvt/base/appConfiguration'
import {GraphQLError} from '@kvt/base/graphql'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {loadProject, type Project} from './Project'
import {ProjectProfileScreen} from './ProjectProfileScreen'

jest.mock('./Project', () => ({loadProject: jest.fn()}))
const service = jest.mocked(loadProject)
afterEach(() => tryConfiguration())

const day = (away: number) => new Date(Date.now() + away * 24 * 3600_000).toISOString()
const deal = (end: number) => ({
  dealTag: '5% rebate',
  dealStartDate: day(-9),
  dealEndDate: day(end),
  dealTypes: [{valueCode: 'R', description: '5% rebate', displayOrder: 1}],
})
const project: Project = {
  id: '7',
  channels: ['new'],
  title: 'Akasia Cyber',
  prices: [{type: 'new', min: 0, max: 0}],
  attributes: {promotion: '<p>Free legal fees</p>', totalUnits: 0, availableUnits: '0', tenure: 'Freehold'},
  properties: [{id: '71', title: 'Type A1', prices: [{type: 'new', min: 310_000, max: 310_000}]}],
}

const open = () => renderInApp({ProjectProfile: ProjectProfileScreen}, {params: {id: '7'}, store: bookmarkMembers.newStore()})

function countVisits() {
  const log = jest.spyOn(analyticsSink, 'log').mockClear()
  return () => log.mock.calls.filter(([name]) => name === 'view_item').length
}

function show(answer: Project) {
  service.mockResolvedValueOnce(answer)
  return open()
}

test.each([
  ['a deal that is on', deal(3), 'Great deal', 'Offers'],
  ['a deal that has ended', deal(-3), 'Offers', 'Great deal'],
])('with %s the page tells of one thing', async (_, greatDeal, told, left) => {
  show({...project, greatDeal})
  await screen.findByRole('heading', {name: told})
  expect(screen.queryByRole('heading', {name: left})).toBeNull()
})

test('what is not known or not there takes no room', async () => {
  const {opened} = show(project)
  await screen.findByText('Freehold')
  for (const text of ['Total units', 'Available units', 'Location', 'Open the brochure', 'Developer', /a month/])
    expect(screen.queryByText(text)).toBeNull()
  fireEvent.click(screen.getByText('Type A1'))
  expect(opened()[0]).toMatchObject({name: 'ChildPropertyDetails', params: {property: {id: '71'}}})
})

test('of each type of home people see its plan among all pictures, and ask for what they miss', async () => {
  const picture = (url: string) => ({url, urlTemplate: url, thumbnailUrl: url})
  const [priced, unpriced] = [310_000, 0].map(max => [{type: 'new' as const, min: max, max}])
  service.mockResolvedValueOnce({
    ...project,
    medias: ['a', 'b'].map(picture),
    floorPlanImages: ['c', 'd'].map(picture),
    properties: [
      {id: '71', title: 'Type A1', prices: priced, floorPlanImages: [picture('d')]},
      {id: '72', title: 'Type B2', prices: unpriced, floorPlanImages: null},
    ],
  })
  const {opened} = open()
  fireEvent.click(await screen.findByRole('button', {name: 'Floor plan'}))
  expect(opened()[0]).toMatchObject({name: 'PropertyGallery', params: {initialItemIndex: 3}})
  fireEvent.click(screen.getByRole('button', {name: 'Ask for the price'}))
  expect(opened()[1]).toMatchObject({name: 'Enquiry', params: {priceChecked: true}})
})

test('what is behind a switch comes with it, where there is something to see', async () => {
  const tour = {url: 'https://tours.example/1', roomType: 'Living room'}
  const article = {title: 'Living near the line', url: 'https://news.example/1'}
  const answer = {...project, attributes: {image360s: [tour]}, articles: [article]}
  const {unmount} = show(answer)
  await screen.findByText('Type A1')
  expect([screen.queryByText('See it in 360°'), screen.queryByText('Good to know')]).toEqual([null, null])
  unmount()
  tryConfiguration({threeSixtyTour: true, featuredArticles: true, childProperties: true})
  const {opened} = show(answer)
  await screen.findByRole('heading', {name: 'Good to know'})
  screen.getByRole('heading', {name: 'Your home at Akasia Cyber'})
  fireEvent.click(screen.getByRole('button', {name: /^See it in 360°/}))
  expect(opened()[0]).toMatchObject({name: 'PropertyGallery', params: {initialItemIndex: 0}})
})

test('a tour can be opened where there is no picture, and counts as none', async () => {
  const {opened} = show({...project, attributes: {image360s: [{url: 'https://tours.example/1', roomType: 'Living room'}]}})
  const log = jest.spyOn(analyticsSink, 'log')
  fireEvent.click(await screen.findByRole('button', {name: '360° tour'}))
  expect(opened()[0]).toMatchObject({name: 'PropertyGallery', params: {initialItemIndex: 0}})
  expect(log.mock.calls.map(([name]) => name)).not.toContain('show_photo')
})

test('many types of home are told one category at a time', async () => {
  const types = ['Studio', 'Family', 'Studio', undefined, 'Family']
  show({...project, properties: types.map((unitTypeCategory, index) => ({id: `${index}`, title: `Type ${index}`, unitTypeCategory}))})
  const tabs = await screen.findAllByRole('tab')
  expect(tabs.map(({textContent}) => textContent)).toEqual(['Studio', 'Family', 'Other'])
  const shown = () => screen.getAllByText(/^Type \d/).map(({textContent}) => textContent)
  expect(shown()).toEqual(['Type 0', 'Type 2'])
  fireEvent.click(tabs[1])
  expect(shown()).toEqual(['Type 1', 'Type 4'])
})

test('the types of home as pictures change with their category', async () => {
  tryConfiguration({childProperties: true})
  const properties = ['Studio', 'Family'].map((unitTypeCategory, index) => ({id: `${index}`, title: `Type ${index}`, unitTypeCategory}))
  show({...project, properties})
  await screen.findAllByText('Type 0')
  // The list of plans above them has all types.
  const shown = () => screen.getAllByText(/^Type \d/).map(({textContent}) => textContent)
  expect(shown()).toEqual(['Type 0', 'Type 1', 'Type 0'])
  fireEvent.click(screen.getByRole('tab', {name: 'Family'}))
  expect(shown()).toEqual(['Type 0', 'Type 1', 'Type 1'])
})

test('an address with the id of an agent’s home leads to that agent', async () => {
  const agent = {id: '9', type: 'agent', name: 'Bob', contact: {phones: [{number: '+60110010112', label: 'whatsapp'}]}}
  show({id: '7', channels: ['sale'], title: 'Seri Cendana', listers: [agent], organisations: [{id: '1', name: 'Agency'}]})
  await screen.findByRole('button', {name: 'WhatsApp'})
})

test.each([
  ['no answer', () => service.mockResolvedValueOnce(null)],
  ['a refusal', () => service.mockRejectedValueOnce(new GraphQLError([{message: 'Listing not found', statusCode: 404}]))],
])('a project that has been taken down says so, after %s', async (_, answer) => {
  answer()
  const visits = countVisits()
  open()
  await screen.findByText('No longer available')
  expect(visits()).toBe(1)
})

test('after a failure the next try brings it, and a visit without it counts once', async () => {
  service.mockRejectedValueOnce(new ConnectionError()).mockRejectedValueOnce(new ConnectionError())
  const visits = countVisits()
  const {findByRole} = open()
  const retry = async () => act(async () => (await findByRole('button', {name: 'Retry'})).click())
  await retry()
  await findByRole('button', {name: 'Retry'})
  expect(visits()).toBe(1)
  service.mockResolvedValueOnce(project)
  await retry()
  await findByRole('heading', {name: 'Akasia Cyber'})
})
