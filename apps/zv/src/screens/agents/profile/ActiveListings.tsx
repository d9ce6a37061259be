/*
 * Draws the section with an agent's homes of a single market: a filter between sale and rent, a
 * row of the first homes and links to the full search. The counts in the profile decide which
 * intents are offered, and the chosen one picks a Load from the view model, which Loaded turns
 * into placeholders, a failure row or cards. The view model keeps these loads, so going back to an
 * earlier choice asks for nothing again. A market in which both counts are zero draws nothing.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId, viewIdOf} from '@/core/automation/injectViewId'
import {ListingCardRow} from '@/core/listing-card/ListingCardRow'
import {useCardWidth} from '@/core/listing-card/useCardWidth'
import {Loaded} from '@/core/loading/Loaded'
import {ToCome} from '@/core/loading/ToCome'
import {FailureRow} from '@/core/result-views/LoadFailure'
import {Button} from '@/design-system/button/Button'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {buildConfig} from '@/platform/build-config'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {ListingTypeFilter} from '@zv/criteria/ListingTypeFilter'
import type {AgentMarket, AgentProfile, Intent} from '@zv/listings/agents/AgentProfile'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {Section} from '../Section'
import type {AgentProfileViewModel} from './AgentProfileViewModel'
import {searchOfAgent} from './searchOfAgent'
import {SeeAllCard} from './SeeAllCard'

/**
 * Of 20 loaded homes 8 are shown, and a card that leads to all of them follows; with exactly 8
 * there is no such card.
 */
const MOST = 8
const CARD_HEIGHT = 290

interface ActiveListingsProps {
  agent: AgentProfile
  viewModel: AgentProfileViewModel
  market: AgentMarket
}

/** The agent's homes of a market, for sale or for rent. */
export const ActiveListings = observer(function ActiveListings({agent, viewModel, market}: ActiveListingsProps) {
  const styles = useStyles()
  const {t, currentLocale: locale} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {agentProfileScreen: ids} = useAutomationTest()
  const {agentId, homes} = agent
  const name = market === 'residential' ? 'Residential' : 'Commercial'
  const counts = homes[market]
  // The filter's options, its ids and the position it hands back all follow the order of this
  // list. With no home for sale and 5 for rent it holds just rent, at position 0.
  const intents = (['sale', 'rent'] as const).filter(intent => counts[intent] > 0)
  // Without any intent this is undefined although it is typed as Intent, which is why the code
  // below tests for it.
  const [chosen, choose] = useState<Intent>(intents[0])
  // Asked for in the initializer, so that the first render already has a load to show. The effect
  // then gets the same one back and matters when the choice changes.
  const [load, setLoad] = useState(() => (intents.length ? viewModel.homesOf(agentId, market, chosen) : undefined))
  useEffect(() => {
    if (chosen) setLoad(viewModel.homesOf(agentId, market, chosen))
  }, [viewModel, agentId, market, chosen])
  // Stands below the hooks, since React needs the same hooks in the same order on each render.
  if (!load) return null

  const seeAll = () =>
    navigation.push(ROUTES.SEARCH_RESULT_HOME_STACK, {
      searchCriteria: searchOfAgent(agentId, {market, intent: chosen, locale}),
      agent: {agentId, agentName: agent.agentName},
      isAdsSupported: false,
    })
  return (
    <Section
      isWide
      id={ids[`${market}ListingSectionLabel`]}
      title={t(`agent_${market}_listings`)}
      action={
        <Button type="secondary" size="small" onPress={seeAll} {...injectViewId(ids[`seeAll${name}ListingsButton`])}>
          <Button.Text>{t('see_all_homes', {count: counts[chosen]})}</Button.Text>
        </Button>
      }
    >
      <View style={styles.types}>
        <ListingTypeFilter
          options={intents.map(intent => t(`agent_for_${intent}`, {count: counts[intent]}))}
          selectedOption={intents.indexOf(chosen)}
          onPress={position => choose(intents[position])}
          id={intents.map(intent => ids[`${market}For${intent === 'sale' ? 'Sale' : 'Rent'}Button`])}
        />
      </View>
      <View style={styles.homes}>
        <Loaded load={load} loading={<HomesToCome />} failed={FailureRow} empty={null}>
          {({items}) => (
            <ListingCardRow
              listings={items.slice(0, MOST)}
              buildProfile={buildConfig.COUNTRY}
              t={t}
              testID={viewIdOf(ids[`${market}Listing`])}
              end={items.length > MOST ? <SeeAllCard text={t('see_all_homes', {count: counts[chosen]})} onPress={seeAll} /> : undefined}
              onPress={listing =>
                navigation.push(ROUTES.LISTING_DETAILS_STACK, {
                  listing,
                  isDeveloperProject: listing.isDeveloperProject,
                  analyticsInfo: {originPage: 'AgentDirectoryDetail'},
                })
              }
            />
          )}
        </Loaded>
      </View>
    </Section>
  )
})

/**
 * Three cards stand in a row that hides whatever reaches past its edge.
 */
const HomesToCome = () => {
  const styles = useStyles()
  const width = useCardWidth()
  return (
    <ToCome style={styles.toCome}>
      {[0, 1, 2].map(card => (
        <View key={card} style={[styles.card, {width}]} />
      ))}
    </ToCome>
  )
}

const useStyles = themedStyles(({color}) => ({
  types: {paddingHorizontal: 16},
  // The page doesn't jump when they come.
  homes: {minHeight: CARD_HEIGHT},
  toCome: {flexDirection: 'row', gap: 12, paddingHorizontal: 16, overflow: 'hidden'},
  card: {height: CARD_HEIGHT, borderRadius: 8, backgroundColor: color('fill/neutral/primary')},
}))
