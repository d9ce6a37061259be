/*
 * Tests the tabs of the activities screen: which ones a role and country get, how the unread count
 * is written, what is reported on a turn, and what happens when the selected tab disappears. Each
 * test opens the whole screen through `openAs`, with the network stubbed and a login in place.
 */
import 'fake-indexeddb/auto'
import {act, fireEvent, screen} from '@testing-library/react'
import {runInAction} from 'mobx'
import {login} from '@/core/account/login'
import type {Country} from '@/core/config/markets'
import {buildConfig} from '@/platform/build-config'
import {AuthUserRole, type AuthUser} from '@zv/base/account/AuthUser'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {navigationTexts} from '@zv/navigation/texts/navigationTexts'
import {marketWatchMembers} from '../search/saved/watch-lists/marketWatchMembers'
import {loadMyActivitiesScreen} from './MyActivitiesScreen'

// There is nothing to scroll here.
Element.prototype.scrollTo = () => {}

/**
 * The user is replaced in a MobX action within `act`, so the observing components have rendered
 * again once this is awaited.
 */
const setRoles = (store: {authModel: {user?: AuthUser}}, ...roles: AuthUserRole[]) =>
  act(async () => runInAction(() => (store.authModel.user = {roles} as AuthUser)))

async function openAs(role: AuthUserRole, country: Country, unread = 0) {
  Object.assign(buildConfig, {COUNTRY: country})
  // The login outlives a single test, so an earlier one is ended before the new store is made.
  await login.end()
  const store = marketWatchMembers.newStore()
  // Every `get` of this store receives the same answer, whatever it asks for.
  const counts = jest.spyOn(store.networkService, 'get').mockResolvedValue({data: {data: {count: unread}}, status: 200} as never)
  jest.spyOn(store.userManagementRepository, 'tryFetchUserData').mockResolvedValue(undefined as never)
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  await setRoles(store, role)
  await navigationTexts.load()
  const app = await renderInApp({MY_ACTIVITIES_TAB: await loadMyActivitiesScreen()}, {store})
  // Lets the promises that effects started on mounting settle, so the unread count is in the title
  // before a test reads it.
  await act(async () => {})
  return {...app, store, counts}
}

/**
 * A tab holds its title twice, the second time in the active colour on top of the first. Reading
 * the whole tab would give the text doubled.
 */
const titleOf = (tab: Element) => tab.firstElementChild!.textContent
const tabs = () => screen.getAllByRole('tab').map(titleOf)

// Watch lists need both an agent and a fitting country: an agent in 'th' gets the same four tabs
// as a user. A count of 0 is left out, 99 is still written in full, and 100 turns into '99+'.
test.each<[AuthUserRole, Country, number, string]>([
  ['USER', 'sg', 3, 'Enquiries, Shortlist, Searches, Hidden'],
  ['AGENT', 'th', 3, 'Enquiries, Shortlist, Searches, Hidden'],
  ['AGENT', 'sg', 0, 'Enquiries, Shortlist, Watch lists, Hidden, Searches'],
  ['AGENT', 'my', 99, 'Enquiries, Shortlist, Watch lists (99), Hidden, Searches'],
  ['AGENT', 'my', 100, 'Enquiries, Shortlist, Watch lists (99+), Hidden, Searches'],
])('the tabs of a %s in %s with %i unread notifications', async (role, country, unread, expected) => {
  await openAs(role, country, unread)
  expect(tabs().join(', ')).toBe(expected)
})

test('who turns to a tab is counted, and who is no agent any more still has a tab in sight', async () => {
  const {store, events} = await openAs('AGENT', 'sg')
  await act(async () => void fireEvent.click(screen.getByRole('tab', {name: /Searches/})))
  expect(events).toEqual([
    ['trackClickBottomMenu2', {currentPage: 'MyActivities', label: 'MySavedSearches'}],
    ['trackViewScreen', {currentPage: 'MyActivities', originPage: 'MyEnquiry', category: 'OtherEngagement', label: 'MySavedSearches'}],
  ])
  const selected = () => screen.getAllByRole('tab', {selected: true}).map(titleOf)
  await act(async () => void fireEvent.click(screen.getByRole('tab', {name: /Watch lists/})))
  expect(selected()).toEqual(['Watch lists'])
  // Without the agent role the selected watch lists are gone from the scenes, so the screen falls
  // back to its first tab.
  await setRoles(store, 'USER')
  expect(selected()).toEqual(['Enquiries'])
})
