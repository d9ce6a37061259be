import type {Country} from '@/core/config/markets'
import {operatorSettings} from '@/core/config/operatorSettings'

type AdUnits = Readonly<Record<Country, Record<'ios' | 'android', string>>>

interface MastheadPlace {
  adUnitId: string
  /** How the app gets the advertisement in parts, which it draws itself. */
  templateId: string
  /** Without a template there is a plain banner. */
  width: number
  height: number
}

/** The large picture at the top of the home page. */
export const MASTHEAD_AD: Readonly<Record<Country, MastheadPlace>> = {
  sg: masthead('zorvani_sg'),
  my: masthead('zorvani_my'),
  th: masthead('quenlo'),
}

const none = {ios: '', android: ''}

/** Empty without an account at the ad server. */
function unitOf(path: string) {
  return operatorSettings.adNetworkCode && `/${operatorSettings.adNetworkCode}/${path}`
}

function masthead(brand: string): MastheadPlace {
  const adUnitId = unitOf(`${brand}_android_mobile/consumer_homepage/Masthead_Takeover`)
  return {adUnitId, templateId: operatorSettings.mastheadTemplateId, width: 300, height: 250}
}

function leaderboard(country: Country, screen: string) {
  const unit = (platform: string) => unitOf(`zorvani_${country}_${platform}_mobile/consumer_${screen}/bottom_leaderboard`)
  return {ios: unit('ios'), android: unit('android')}
}

/** The id of the banner below the results of a search; empty where a market shows none. */
export const AD_UNIT_ID: AdUnits = {sg: leaderboard('sg', 'srchresult'), my: leaderboard('my', 'srchresult'), th: none}

/** The same for new launches. */
export const NEW_PROJECT_AD_ID: AdUnits = {sg: leaderboard('sg', 'new_launches'), my: none, th: none}
