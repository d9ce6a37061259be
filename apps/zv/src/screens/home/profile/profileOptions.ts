/*
 * Decides which entries the account menu has and in which order. Each list names its candidates,
 * with a condition where one depends on the country or the build, and a shared filter drops those
 * whose routes are not offered. The lists are functions, so country and routes are read anew at
 * each call.
 */
import {localesOf} from '@/core/config/markets'
import {isDeveloperBuild} from '@/core/developer/isDeveloperBuild'
import {isOffered} from '@/core/navigation/offeredRoutes'
import {buildConfig} from '@/platform/build-config'
import {ROUTES} from '@zv/base/routes/routes'
import {DevSettingsIcon} from '@zv/kit/icons/svg/DevSettingsIcon'
import {SvgHelpSupport} from '@zv/kit/icons/svg/SvgHelpSupport'
import {SvgMyProfile} from '@zv/kit/icons/svg/SvgMyProfile'
import {SvgSettings} from '@zv/kit/icons/svg/SvgSettings'
import {SvgTrend} from '@zv/kit/icons/svg/SvgTrend'

/**
 * The const assertions keep the literal types, which lets the route index ROUTES and the id index
 * the automation ids.
 */
const profile = {titleStrId: 'my_profile', svgIcon: SvgMyProfile, navigationRoute: 'PROFILE', id: 'myProfile'} as const
const homeValue = {titleStrId: 'home_value', svgIcon: SvgTrend, navigationRoute: 'HOME_VALUE_TOOL_SCREEN', id: 'homeValue'} as const
const help = {
  titleStrId: 'help_support',
  svgIcon: SvgHelpSupport,
  navigationRoute: 'HELP_AND_SUPPORT_STACK_NAVIGATOR',
  id: 'helpSupport',
} as const
const settings = {titleStrId: 'settings', svgIcon: SvgSettings, navigationRoute: 'SETTINGS_STACK', id: 'settings'} as const
const developers = {
  titleStrId: 'developer_options',
  svgIcon: DevSettingsIcon,
  navigationRoute: 'DEVELOPER_OPTIONS',
  id: 'devSettings',
} as const

type Option = typeof profile | typeof homeValue | typeof help | typeof settings | typeof developers

/**
 * A condition that fails leaves false in the list; the type guard removes it, so callers get plain
 * options.
 */
const offered = (...options: (Option | false)[]) =>
  options.filter((option): option is Option => option !== false && isOffered(ROUTES[option.navigationRoute]))

/**
 * In sg the home value entry comes second; elsewhere its condition gives false and help follows
 * the profile directly.
 */
export const getProfileNavigationOptions = () =>
  offered(profile, buildConfig.COUNTRY === 'sg' && homeValue, help, settings, isDeveloperBuild && developers)

/** Without a login there is nothing to set but the language. */
export const getAnonymousProfileOptions = () =>
  offered(help, localesOf(buildConfig.COUNTRY).length > 1 && settings, isDeveloperBuild && developers)
