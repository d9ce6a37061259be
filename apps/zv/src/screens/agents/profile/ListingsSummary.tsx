/*
 * Shows one market of an agent as up to two rows, homes for sale and homes for rent, each with its
 * count. A press builds a search for this agent, market and intent and puts its results on top of
 * the page.
 */
import {useNavigation} from '@react-navigation/native'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {MenuItem} from '@zv/kit/layouts/menu/MenuItem'
import type {AgentMarket, AgentProfile, Intent} from '@zv/listings/agents/AgentProfile'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {Section} from '../Section'
import {searchOfAgent} from './searchOfAgent'

/** Leads to the agent's homes of a market. */
export function ListingsSummary({agent, market}: {agent: AgentProfile; market: AgentMarket}) {
  const {t, currentLocale: locale} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {agentId, agentName, homes} = agent
  const counts = homes[market]
  // With no homes of either kind the title would stand over nothing.
  if (!counts.sale && !counts.rent) return null
  // Counts of 0 for sale and 3 for rent give the second row alone. It pushes rather than
  // navigates, so each press adds a screen of its own and going back returns to the agent.
  const row = (intent: Intent) =>
    counts[intent] > 0 ? (
      <MenuItem
        item={{code: intent, description: t(`agent_for_${intent}`, {count: counts[intent]})}}
        onPress={() =>
          navigation.push(ROUTES.SEARCH_RESULT_HOME_STACK, {
            searchCriteria: searchOfAgent(agentId, {market, intent, locale}),
            agent: {agentId, agentName},
            isAdsSupported: false,
          })
        }
      />
    ) : null
  return (
    <Section title={t(`agent_${market}_listings`)} isWide>
      {row('sale')}
      {row('rent')}
    </Section>
  )
}
