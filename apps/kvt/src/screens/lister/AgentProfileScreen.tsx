import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {PagedRows} from '@/core/list/PagedRows'
import {Load} from '@/core/loading/Load'
import {Loaded} from '@/core/loading/Loaded'
import {FailureColumn} from '@/core/result-views/FailureColumn'
import {Spinner} from '@/design-system/spinner/Spinner'
import {Tabs} from '@/design-system/tabs/Tabs'
import {Text} from '@/design-system/text/Text'
import {logScreen} from '@kvt/analytics/logEvent'
import {LoadFailure} from '@kvt/kit/LoadFailure'
import {ListingCard} from '@kvt/listings/card/ListingCard'
import {ListingCardsToCome} from '@kvt/listings/card/ListingCardsToCome'
import {ContactBar} from '@kvt/listings/contact/ContactBar'
import type {Listing} from '@kvt/listings/Listing'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {AgentListingProvider} from './AgentListingProvider'
import {type Agent, queryAgent} from './lister'
import {ListerInformation} from './ListerInformation'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    AgentProfile: {listerId: string}
  }
}

/** The height of a card, roughly. */
const ROW_HEIGHT = 420

/** An agent, and the homes that they offer. */
export function AgentProfileScreen({route}: ScreenProps<'AgentProfile'>) {
  const {listerId} = route.params
  const [agent] = useState(() => new Load((id: string, {signal}) => queryAgent(id, signal)))
  useEffect(() => void agent.start(listerId), [agent, listerId])
  return (
    <Loaded
      load={agent}
      loading={
        <View style={styles.loading}>
          <Spinner />
        </View>
      }
      failed={LoadFailure}
      empty={<FailureColumn reason={t('agent_gone')} />}
    >
      {known => <AgentListing agent={known} />}
    </Loaded>
  )
}

const AgentListing = observer(function AgentListing({agent}: {agent: Agent}) {
  const [lists] = useState(() => ({sale: new AgentListingProvider(agent.id, 'sale'), rent: new AgentListingProvider(agent.id, 'rent')}))
  const [chosen, choose] = useState<'sale' | 'rent'>()
  useEffect(() => logScreen('agent', 'agentProfilePage', {agent_id: agent.id, agent_name: agent.name}), [agent])
  const {sale, rent} = lists
  const hasOnlyRent = sale.isLoaded && !sale.failure && !sale.itemCount && rent.itemCount > 0
  const channel = chosen ?? (hasOnlyRent ? 'rent' : 'sale')
  const label = (name: 'sale' | 'rent') =>
    lists[name].isLoaded && !lists[name].failure ? t(`${name}_count`, {number: lists[name].itemCount}) : t(name)
  return (
    <View style={styles.page}>
      <PagedRows
        list={lists[channel]}
        keyOf={({id}) => id}
        renderItem={renderItem}
        rowHeight={ROW_HEIGHT}
        header={
          <>
            <ListerInformation
              name={agent.name}
              lines={[agent.jobTitle, agent.license]}
              picture={agent.image}
              facts={[
                {label: t('agency'), value: agent.organisation?.name},
                {label: t('since'), value: agent.startWorkDate?.slice(0, 4)},
                {label: t('areas'), value: agent.specialistLocations?.map(({level2, level1}) => level2 ?? level1).join(', ')},
              ]}
              description={agent.description}
              links={[...(agent.socialMedias ?? []), {label: t('website'), link: agent.website}]}
            />
            <View style={styles.tabs}>
              <Tabs selectedTabId={channel} onChange={id => choose(id as 'sale' | 'rent')}>
                <Tabs.Tab id="sale" label={label('sale')} />
                <Tabs.Tab id="rent" label={label('rent')} />
              </Tabs>
            </View>
          </>
        }
        loading={<ListingCardsToCome />}
        failed={LoadFailure}
        empty={<Text style={styles.none}>{t(channel === 'sale' ? 'none_for_sale' : 'none_for_rent')}</Text>}
      />
      <ContactBar entities={[agent]} source="agentProfilePage" />
    </View>
  )
})

const renderItem = ({item}: {item: Listing}) => <ListingCard listing={item} source="agentProfilePage" />

const styles = StyleSheet.create({
  page: {flex: 1},
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  tabs: {paddingBottom: 16},
  none: {padding: 16},
})
