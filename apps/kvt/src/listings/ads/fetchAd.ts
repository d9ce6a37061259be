import {Dimensions, Platform} from 'react-native'
import {apiEnvironment} from '@/core/config/apiEnvironment'
import {operatorSettings} from '@/core/config/operatorSettings'
import {webLink} from '@/core/enquiry/contactLinks'
import {serviceAddress} from '@/core/network/serviceAddress'
import {encodeQuery} from '@/core/older/network/encodeQuery'
import {buildConfig} from '@/platform/build-config'
import type {Listing} from '../Listing'
import {targetingOf} from './targetingOf'

interface Ad {
  /** Hears once that somebody has seen it. */
  viewedImp?: string
}

/** An advertisement between homes, which the app draws itself. */
export interface NativeAd extends Ad {
  description: string
  CTAText: string
  CTAURL: string
  logoURL?: string
  propertyImageURL?: string
}

/** A bank that lends people the price of a home. */
export interface MortgageAd extends Ad {
  logoImageURL: string
  /** Per cent of the price. */
  downPayment: number
  /** Hundredths of a per cent a year. */
  interestRate: {default: number}
  /** Years. */
  loanTerm?: {default: number}
}

/** Where it stands, how large it may be, and whom it meets there. */
interface Place {
  iu: string
  tile: number
  sz: string
  audience: object
}

/** As the server knows its clients, whatever they run on. */
const headers = {
  Accept: 'application/json',
  'User-Agent': 'Kelmora Malaysia Developer/4.10.0 (iOS/11.4; Malaysia)',
  'Accept-Language': 'en-GB',
  'x-api-key': operatorSettings.adServerKey,
  'Content-Type': 'application/json',
}

/** Nothing where no advertisement is sold, or none that the app can draw. */
async function fetchAd<Kind extends Ad>({iu, tile, sz, audience}: Place): Promise<Kind | undefined> {
  // Nobody has an account at the ad server.
  if (iu.startsWith('//')) return undefined
  const t = encodeQuery({...audience, ...(buildConfig.FLAVOR === 'internal' && {isTest: 'yes'})})
  const query = encodeQuery({iu, c: Math.floor(Math.random() * 1e9), tile, sz, t})
  try {
    const answer = await fetch(`${serviceAddress('ads', apiEnvironment())}/gampad/adx?${query}`, {headers})
    return answer.ok ? ((JSON.parse(await answer.text()) as Kind | null) ?? undefined) : undefined
  } catch {
    // A banner of the server's own markup, or no server at all.
    return undefined
  }
}

/** Wide enough for a banner across the page, however it is held. */
function isTablet() {
  const {width, height} = Dimensions.get('window')
  return Math.min(width, height) >= 600
}

/** For a place among results that begin with that home. */
export async function fetchNativeAd(listing: Listing, slot: number): Promise<NativeAd | undefined> {
  const ad = await fetchAd<NativeAd>({
    iu: `/${operatorSettings.adNetworkCode}/kelmora_my_${Platform.OS}_mobile/srchresult/leaderboard${slot + 1}`,
    tile: slot + 1,
    sz: `750x447|${isTablet() ? '728x90' : '300x250'}`,
    audience: targetingOf(listing),
  })
  return ad?.CTAURL ? ad : undefined
}

/** For those who read what a home costs a month. */
export async function fetchMortgageAd(): Promise<MortgageAd | undefined> {
  const ad = await fetchAd<MortgageAd>({
    iu: `/${operatorSettings.mortgageAdNetworkCode}/vedidazev/buy/propertydetails`,
    tile: 0,
    sz: '750x333',
    audience: {position: 'mortgagecalculator', lang: 'en', platform: Platform.OS},
  })
  return ad?.logoImageURL ? ad : undefined
}

/** The project whose developer pays to stand first or second among the deals. */
export const fetchDealAd = (slot: number) =>
  fetchAd<object>({
    iu: `/${operatorSettings.adNetworkCode}/kelmora_my_${Platform.OS}_mobile/homepage/feature_${slot}`,
    tile: slot,
    sz: '555x492',
    audience: {lang: 'en-GB', sect: 'great-deals', isTest: 'no'},
  })

/** A bare request: nothing of the user's, and none of our keys, goes to whoever sells the space. */
export function tellAdIsSeen({viewedImp}: Ad) {
  const address = webLink(viewedImp)
  if (address) void fetch(address, {credentials: 'omit'}).catch(() => {})
}
