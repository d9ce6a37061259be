import {buildConfig} from '@/platform/build-config'
import {serviceOrigin} from '@/platform/service-origin'
import type {ContentCard} from './types'

/** The sandbox has samples. */
export async function getContentCards(): Promise<ContentCard[]> {
  const answer = await fetch(`${serviceOrigin}/engagement/cards?region=${buildConfig.COUNTRY}`)
  if (!answer.ok) throw new Error(`The service for content cards answered ${answer.status}`)
  const cards: unknown = await answer.json()
  return Array.isArray(cards) ? cards : []
}
