/*
 * Lists the places where an agent made deals of one kind, grouped by kind of property. The route
 * brings the agent's id, with which the profile is loaded, and a label, which is matched against
 * the translated names to find the kind of deal. Groups without places are left out.
 */
import {useAtomValue} from 'jotai'
import {ScrollView, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {PropertyKind} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {ProfileLoader} from '../../screen/ProfileLoader'
import {SubScreen} from '../../screen/SubScreen'
import {agentProfileAtom} from '../../state/profileResults'
import {type AgentTextKey, agentText} from '../../texts/agentText'
import {IconLabelList} from '../../ui/IconLabelList'
import {transactionTypeKeys} from './mapTransactionHistoryToProps'

interface TransactionRouteParams {
  agentId?: number | string
  /** The kind of deal, by the name that the profile gave it. */
  label?: string
}

/** Where an agent has made deals of one kind. */
export const TransactionScreen = ({route}: {route: {params?: TransactionRouteParams}}) => (
  <SubScreen agentId={route.params?.agentId}>
    <ProfileLoader>
      <TransactionLocations label={route.params?.label} />
    </ProfileLoader>
  </SubScreen>
)

/**
 * The type demands a heading for each kind of property, and the order of the keys here is the
 * order of the groups on the page.
 */
const kinds: Record<PropertyKind, AgentTextKey> = {
  condo: 'transaction_locations_condo',
  hdb: 'transaction_locations_hdb',
  landed: 'transaction_locations_landed',
}

function TransactionLocations({label}: {label?: string}) {
  const {spacing} = useVandra()
  const {bottom} = useSafeAreaInsets()
  const agent = useAtomValue(agentProfileAtom)
  // Translates the known names and compares them with the label, so the text of
  // 'transaction_type_resale' leads to the key 'resale'. This works as long as the label was made
  // from the same texts; a label that matches none leaves the page empty.
  const type = transactionTypeKeys.find(({labelKey}) => agentText(labelKey) === label)
  const deals = type && agent?.transactionHistory?.transactionType?.[type.key]
  return (
    <ScrollView contentContainerStyle={{padding: spacing('x4'), paddingBottom: bottom + spacing('x4'), gap: spacing('x5')}}>
      {(Object.keys(kinds) as PropertyKind[]).map(kind => {
        // Any step on the way may be missing, from the deals to the list of places, and ends as an
        // empty list.
        const locations = deals?.[kind]?.locations ?? []
        if (!locations.length) return null
        return (
          <View key={kind} style={{gap: spacing('x2')}}>
            <Text typography="label/m" role="heading" aria-level={2}>
              {agentText(kinds[kind])}
            </Text>
            <IconLabelList items={locations.map(place => ({label: place, icon: MapPinLocationOutline}))} />
          </View>
        )
      })}
    </ScrollView>
  )
}
