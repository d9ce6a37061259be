import type {Country} from '@/core/config/markets'
import {buildConfig} from '@/platform/build-config'
import {type DestinationKey, offeredOf} from '@zv/navigation/destinations'

const options: Record<Country, readonly DestinationKey[]> = {
  my: ['residential', 'commercial', 'new_launches', 'mortgages', 'home_finance', 'find_agents'],
  sg: [
    'residential',
    'commercial',
    'new_launches',
    'entry_point_sell',
    'home_value',
    'find_agents',
    'pre_qualification_tool',
    'compare_loans',
    'loan_approval',
    'home_finance',
  ],
  th: ['residential', 'commercial', 'new_launches', 'find_agents'],
}

/** What the More tab leads to. Agents follow the market with watch lists, except in Thailand. */
export const getMoreTabOptions = (isAgentUser: boolean) =>
  offeredOf([...options[buildConfig.COUNTRY], ...(isAgentUser && buildConfig.COUNTRY !== 'th' ? (['watch_lists'] as const) : [])])
