/*
 * Checks the records behind what a user does with a listing: marking it, hiding it and reporting
 * it. The tests repeat actions, mix number and text ids, and address missing records, to show what
 * is reused, what is ignored and what fails. The last test reads stored reasons straight through
 * the column decoders, without a database.
 */
import {listen} from '../../testing/listen'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {ListingFeedbackEntity} from '../tables/ListingFeedbackEntity'
import {ListingHideEntity} from '../tables/ListingHideEntity'
import {ListingFeedbackDao} from './ListingFeedbackDao'
import {ListingHideDao} from './ListingHideDao'
import {ShortlistDao} from './ShortlistDao'

/**
 * Turns each batch of changes into one text, such as "destroyed,destroyed", so a test sees both
 * what happened and how many batches it took.
 */
const typesOf = (batches: unknown[]) => (batches as {type: string}[][]).map(changes => changes.map(({type}) => type).join())

describe('shortlist', () => {
  // Without a second argument the row carries the listing's id as its shortlistId, as a mark does
  // that the server hasn't heard of.
  const mark =
    (listingId: string, shortlistId = listingId) =>
    (row: {assign(values: object): void}) =>
      row.assign({listingId, shortlistId})
  const create = async () => {
    const shortlist = new ShortlistDao(new NonPersistentDatabase('app'))
    // Listing 1 gets two rows on purpose, so that anything done by listing has more than one row
    // to reach.
    await shortlist.inserts(mark('1', 's1'), mark('1', 's2'), mark('2', 's3'))
    return shortlist
  }
  const rowsOf = async (shortlist: ShortlistDao) => (await shortlist.list()).map(row => `${row.listingId}:${row.shortlistId}`).join(' ')

  test('marks every row of a listing, or a new one', async () => {
    const shortlist = await create()
    // The builder for listing 1 runs on both of its rows, so s1 and s2 both become 1. Listing 9
    // has no row and gets a new one.
    await shortlist.upsertsByListingId(mark('1'), mark('9'))
    expect(await rowsOf(shortlist)).toBe('1:1 1:1 2:s3 9:9')
  })

  // Each case gives its name, the call, the rows that are left and the batches heard. Calling
  // delete without ids passes an empty list, which matches no row, while deleteAll sets no
  // condition and matches them all. When nothing matches, no batch is heard.
  test.each<[string, (shortlist: ShortlistDao) => Promise<void>, string, string[]]>([
    ['by shortlist ids', shortlist => shortlist.delete('s1', 's3', 'unknown'), '1:s2', ['destroyed,destroyed']],
    ['by listing ids', shortlist => shortlist.deleteByListingIds('1'), '2:s3', ['destroyed,destroyed']],
    ['by listing ids that match nothing', shortlist => shortlist.deleteByListingIds('9'), '1:s1 1:s2 2:s3', []],
    ['by no ids', shortlist => shortlist.delete(), '1:s1 1:s2 2:s3', []],
    ['all at once', shortlist => shortlist.deleteAll(), '', ['destroyed,destroyed,destroyed']],
  ])('deletes %s', async (_, remove, left, heard) => {
    const shortlist = await create()
    // Listening starts after the rows are inserted, so only the deletions are heard.
    const changes = listen(shortlist.observeChanges())
    await remove(shortlist)
    expect(await rowsOf(shortlist)).toBe(left)
    expect(typesOf(changes)).toEqual(heard)
  })

  test('takes over the id that the server gives to a mark', async () => {
    const shortlist = await create()
    const counts = listen(shortlist.observeCountByListingId('2'))
    const [row] = await shortlist.listByIds('s3')
    // The server answers with numbers.
    expect(await shortlist.update(row.id, draft => draft.assign({shortlistId: 77 as never}))).toBe(row)
    // The number 77 is kept as text, so the id can be compared with other text ids.
    expect(row.shortlistId).toBe('77')
    expect(counts).toEqual([1])
    await expect(shortlist.update('unknown', () => {})).rejects.toThrow('no record')
  })
})

test('a hidden listing has one record until it is restored', async () => {
  const hides = new ListingHideDao(new NonPersistentDatabase('app'))
  const status = listen(hides.observeListingHiddenStatus(7, 'u'))
  const ids = listen(hides.observeListingIds('u'))

  const record = await hides.hideListingAction('7', 'u', {reasons: [], freetext: ''}, 'listing-details')
  expect(record).toMatchObject({
    hideId: 0,
    listingId: 7,
    createdOn: '',
    updatedOn: '',
    lastAccessedFrom: null,
    hiddenFrom: 'listing-details',
  })
  // The listing is hidden again while another user, who has no record for it, gets a reason
  // update. The second call must neither fail nor leave its reason on this record.
  await Promise.all([
    hides.hideListingAction(7, 'u', {reasons: ['PRICE'], freetext: ''}),
    hides.updateHiddenReason(7, 'other user', ['NOT_STORED'], ''),
  ])
  // Hiding again replaces the reason, but the place isn't given this time, so the earlier one
  // stays.
  expect(record).toMatchObject({hiddenReason: {reasons: ['PRICE']}, hiddenFrom: 'listing-details', createdOn: ''})
  expect(record.updatedOn).toMatch(/^\d{4}-.+Z$/)
  expect(await hides.isListingHidden(7, 'u')).toBe(true)
  expect(await hides.getHiddenListingsCount('u')).toBe(1)

  await hides.restoreListingAction('7', 'u')
  // The second restore finds no record and must pass quietly; it adds no value to the status or
  // the ids.
  await hides.restoreListingAction('7', 'u')
  expect(await hides.hideListingAction(7, 'u', {reasons: [], freetext: ''})).not.toBe(record)
  expect(status).toEqual([0, 1, 0, 1])
  expect(ids.map(set => [...set])).toEqual([[], [7], [], [7]])
})

describe('reports', () => {
  // A fixed date makes the ids and times predictable. Microtasks and nextTick stay real, so work
  // queued there goes on without the test moving the clock.
  beforeEach(() => jest.useFakeTimers({now: new Date('2026-01-01'), doNotFake: ['queueMicrotask', 'nextTick']}))
  afterEach(() => jest.useRealTimers())

  test('are kept once for each listing and user, the newest first', async () => {
    const feedback = new ListingFeedbackDao(new NonPersistentDatabase('app'))
    const status = listen(feedback.observeListingReportedStatus('7', 'u'))
    const report = await feedback.submitReportWithReasons('7', 'u', ['FAKE'])
    expect(report).toMatchObject({_id: `7_u_${Date.now()}`, agentId: '', rating: 0, isLiked: false, reviewStr: '', reviewEnum: ['FAKE']})
    // Copied now because the report is updated in place, and the later save must leave this time
    // unchanged.
    const {createdOn} = report

    jest.setSystemTime(new Date('2026-01-02'))
    await feedback.submitReportWithReasons('8', 'u', [], 'text')
    // Listing 7 already has a report by this user, so that record is reused although the given id
    // is new: its _id changes to 7_u.
    expect(await feedback.saveFeedback('7_u', '7', 'u', 'agent', 1, ['SOLD'], false, '')).toBe(report)
    expect(report).toMatchObject({_id: '7_u', agentId: 'agent', rating: 1, createdOn, updatedOn: '2026-01-02T00:00:00.000Z'})

    // Listing 8 was first reported a day after 7, so it comes first even though the report on 7
    // has just been saved again.
    expect(await feedback.getReportedListingIdsByUserId('u')).toEqual(['8', '7'])
    expect([await feedback.isListingReported('7', 'u'), await feedback.canUserReport('7', 'u')]).toEqual([true, false])
    // The ids are swapped here: a listing id must not be taken for a user id.
    expect([await feedback.isListingReported('u', '7'), await feedback.getFeedbackCount('other')]).toEqual([false, 0])
    expect(status).toEqual([0, 1])
  })

  test('change only in the fields that are given', async () => {
    const feedback = new ListingFeedbackDao(new NonPersistentDatabase('app'))
    const report = await feedback.saveFeedback('7_u', '7', 'u', '', 1, ['SOLD'], false, 'text')
    jest.setSystemTime(new Date('2026-01-02'))
    // An undefined rating counts as not given, so it stays 1, while the text is replaced and the
    // update time moves on.
    await feedback.updateFeedbackAction(report.id, {rating: undefined, reviewStr: 'new'})
    expect(report).toMatchObject({rating: 1, reviewEnum: ['SOLD'], reviewStr: 'new', updatedOn: '2026-01-02T00:00:00.000Z'})
    await expect(feedback.updateFeedbackAction('unknown', {})).rejects.toThrow('no record')
  })
})

// Each case gives the stored text and what the two columns read from it. Broken JSON gives each
// its empty value. A list that was encoded twice is unwrapped to ['A'] by both. An object of
// reasons suits hiddenReason, but reviewEnum reads it as an empty list.
test.each([
  ['{', {reasons: [], freetext: ''}, []],
  ['"[\\"A\\"]"', ['A'], ['A']],
  ['{"reasons":["A"],"freetext":""}', {reasons: ['A'], freetext: ''}, []],
])('reasons are read from the stored text %s', (stored, hiddenReason, reviewEnum) => {
  const {columns: hide} = ListingHideEntity.scheme
  const {columns: feedback} = ListingFeedbackEntity.scheme
  expect(hide.hiddenReason.decode?.(stored)).toEqual(hiddenReason)
  expect(feedback.reviewEnum.decode?.(stored)).toEqual(reviewEnum)
})
