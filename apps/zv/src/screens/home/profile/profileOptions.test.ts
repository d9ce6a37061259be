/*
 * Compares the whole account menu, order included, for users and guests in each country.
 */
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {buildConfig} from '@/platform/build-config'
import {ROUTES} from '@zv/base/routes/routes'
import {getAnonymousProfileOptions, getProfileNavigationOptions} from './profileOptions'

const {COUNTRY} = buildConfig
// The country is set on the shared config, so it has to be put back for later tests. The void
// keeps the hook from returning it.
afterEach(() => void (buildConfig.COUNTRY = COUNTRY))

test.each([
  ['sg', 'my_profile home_value help_support settings developer_options', 'help_support developer_options'],
  ['my', 'my_profile help_support settings developer_options', 'help_support developer_options'],
  ['th', 'my_profile help_support settings developer_options', 'help_support settings developer_options'],
] as const)('the menu of users and guests in %s', (country, user, guest) => {
  const {PROFILE, HOME_VALUE_TOOL_SCREEN, HELP_AND_SUPPORT_STACK_NAVIGATOR, SETTINGS_STACK, DEVELOPER_OPTIONS} = ROUTES
  // Offers each route the menus can lead to, so the differences come from country and login alone.
  offerRoutes([PROFILE, HOME_VALUE_TOOL_SCREEN, HELP_AND_SUPPORT_STACK_NAVIGATOR, SETTINGS_STACK, DEVELOPER_OPTIONS])
  buildConfig.COUNTRY = country
  const menus = [getProfileNavigationOptions(), getAnonymousProfileOptions()]
  expect(menus.map(options => options.map(({titleStrId}) => titleStrId).join(' '))).toEqual([user, guest])
})
