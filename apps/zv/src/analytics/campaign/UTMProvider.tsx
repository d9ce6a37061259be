import {createContext, useContext, useMemo, useState, type ReactNode} from 'react'

/** What brought a user here: an advertisement, a newsletter, a message. */
export interface Campaign {
  name?: string
  source?: string
  medium?: string
  content?: string
}

interface UtmCampaign {
  campaign?: Campaign
  updateCampaign(campaign: Campaign): void
  getCampaignFromURL(url: string): Campaign
  isCampaignValid(campaign?: Campaign): boolean
}

export const UTMContext = createContext<UtmCampaign | null>(null)

/** Keeps the campaign of the last link that opened the app, for as long as the app runs. */
export function UTMProvider({children}: {children?: ReactNode}) {
  const [campaign, updateCampaign] = useState<Campaign>()
  const value = useMemo(() => ({campaign, updateCampaign, getCampaignFromURL, isCampaignValid}), [campaign])
  return <UTMContext value={value}>{children}</UTMContext>
}

export function useUtmCampaign() {
  const value = useContext(UTMContext)
  if (!value) throw new Error('useUtmCampaign must be used within a UTMProvider.')
  return value
}

export function getCampaignFromURL(url: string): Campaign {
  const query = new URLSearchParams(url.split('#')[0].split('?')[1])
  const read = (name: string) => query.get(`utm_${name}`) || undefined
  return {name: read('campaign'), source: read('source'), medium: read('medium'), content: read('content')}
}

/** Without its source nobody can credit a campaign. */
export function isCampaignValid(campaign?: Campaign) {
  return Boolean(campaign?.source)
}
