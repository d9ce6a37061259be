/*
 * Checks how users, agent ratings and agent profiles are stored, followed and updated. Each test
 * has its own database, and the profile tests share a builder of server-like data. Several steps
 * write to the same record twice, to show which values a second write replaces and which it leaves
 * alone.
 */
import {listen} from '../../testing/listen'
import type {AgentProfileData} from '../AgentProfileData'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {AgentProfileDao} from './AgentProfileDao'
import {AgentRatingDao} from './AgentRatingDao'
import {UserDao} from './UserDao'

test('the user is stored under the given id, followed and deleted', async () => {
  const users = new UserDao(new NonPersistentDatabase('app'))
  const counts = listen(users.observeUserCount('u'))
  const user = await users.upsert('u', draft => draft.assign({umstId: 'u', firstname: null, status: 'ACTIVE'}))
  const rows = listen(users.observeUser('u'))
  // The update hands back the very object that the first call gave, so a holder of the record sees
  // the new name without asking again.
  expect(await users.upsert('u', draft => draft.assign({firstname: 'Mei'}))).toBe(user)
  // Fields that neither call named still have a value: null, false or 0.
  expect(user).toMatchObject({id: 'u', firstname: 'Mei', fullName: null, status: 'ACTIVE', isAgentActive: false, userId: 0})
  await users.delete('u')
  await expect(users.delete('u')).rejects.toThrow('no record')
  // The row is heard when it is first followed and again after the update; deleting it ends the
  // stream. The counts go 0, 1, 0, with no value for the update because the number of users stayed
  // the same.
  expect(rows).toEqual([user, user, 'ended'])
  expect(counts).toEqual([0, 1, 0])
})

test('a rating is stored only for its agent', async () => {
  const ratings = new AgentRatingDao(new NonPersistentDatabase('app'))
  await ratings.upsert('3', rating => rating.assign({averageRating: 4.2, ratingSplit: {'5': 2}}))
  // The same count is asked for another agent, who must not be credited with this rating.
  expect([listen(ratings.observeAgentIdCount('3')), listen(ratings.observeAgentIdCount('4'))]).toEqual([[1], [0]])
  expect(listen(ratings.observeAgentRating('3'))).toMatchObject([{averageRating: 4.2, ratingSplit: {'5': 2}, reliability: 0}])
})

describe('agent profiles', () => {
  // The two highlighted listings come in different shapes: the first has a name and nested price,
  // sizes and media, the second a localizedTitle, location and property. Both must end up with the
  // same flat field names.
  const profileOf = (id: number, firstName: string): AgentProfileData => ({
    agent: {id, firstName, licenseId: 'R1'},
    agentLanguages: [{language: 'English'}, {language: 'Malay'}],
    highlightedListings: [
      {
        id: 1,
        name: 'Flat',
        fullAddress: '1 Mill Road',
        typeText: 'Condominium',
        price: {pretty: 'S$ 1'},
        sizes: {bedrooms: {value: 3}},
        media: {cover: {V550: 'cover.jpg'}},
      },
      {id: 2, localizedTitle: 'House', location: {fullAddress: '2 Mill Road'}, property: {typeText: 'Terrace'}},
    ],
    carouselImage: [{mediaUrl: 'sky.jpg'}],
  })

  test('keep the active listings when they are loaded again, and start with the default filter', async () => {
    const agents = new AgentProfileDao(new NonPersistentDatabase('app'))
    // Agent 3 is not stored yet, and the call must still resolve. After the insert it is repeated
    // with the id as text, which must reach the same record as the number would.
    await agents.updateActiveListings({listings: [{id: 1}]}, 3)
    await agents.insertAgentProfile(profileOf(3, 'Ann'))
    await agents.updateActiveListings({listings: [{id: 1}]}, '3')
    // This filter is meant to be lost: the upsert that follows puts back residential, sale and an
    // empty region, while the active listings stay.
    await agents.updateActiveListingFilter({market: 'commercial', listingType: 'rent', regionCode: 'r'}, 3)
    await agents.upsertAgentProfile(profileOf(3, 'Anna'))

    const [profile] = listen(agents.observeAgentProfile('3'))
    expect(profile).toMatchObject({
      agentId: 3,
      firstName: 'Anna',
      agentLicenceId: 'R1',
      agencyName: '',
      workingSince: null,
      agentLanguages: ['English', 'Malay'],
      highlightedListings: [
        {
          id: 1,
          localizedTitle: 'Flat',
          fullAddress: '1 Mill Road',
          propertyTypeText: 'Condominium',
          prettyPrice: 'S$ 1',
          bedsCount: 3,
          coverImageUrl: 'cover.jpg',
        },
        {id: 2, localizedTitle: 'House', fullAddress: '2 Mill Road', propertyTypeText: 'Terrace'},
      ],
      backgroundMedia: [{mediaUrl: 'sky.jpg'}],
      activeListings: {listings: [{id: 1}]},
      activeListingsFilter: {market: 'residential', listingType: 'sale', regionCode: ''},
    })
  })

  test('are each filled from their own data', async () => {
    const agents = new AgentProfileDao(new NonPersistentDatabase('app'))
    await agents.insertAgentProfiles([profileOf(1, 'Ann')])
    // Agent 2 is new and agent 1 is stored, hence one created and one updated. The list below
    // gives Anna before Bo, the order in which they were first stored and not the order of this
    // call.
    expect(await agents.upsertAgentProfiles([profileOf(2, 'Bo'), profileOf(1, 'Anna')])).toEqual({updated: 1, created: 1})
    expect(listen(agents.observeAgentProfiles())).toMatchObject([[{firstName: 'Anna'}, {firstName: 'Bo'}]])
  })
})
