/*
 * Lists the regions and housing estates where an agent works, as two titled groups in one section.
 * Region codes are first turned into names, estates bring their own, and entries without a name
 * drop out before either group is drawn.
 */
import {View} from 'react-native'
import {getSelectedRegionFromCode} from '@/core/agent/districts'
import type {OperatingAreas} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {agentText} from '../../texts/agentText'
import {ListPreview} from '../../ui/ListPreview'
import {PageSection} from '../../ui/PageSection'

/** The parts of Singapore where the agent is at home. */
export function OperatesInDetails({regions = [], hdbEstates = []}: OperatingAreas) {
  // Returning an empty array from flatMap removes the entry, so two codes of which one is unknown
  // give a list of one name.
  const named = regions.flatMap(({code}) => getSelectedRegionFromCode(code)?.name ?? [])
  const estates = hdbEstates.flatMap(({name}) => name || [])
  // The section goes away when both lists are empty; with one of them filled, Places hides the
  // other by itself.
  if (!named.length && !estates.length) return null
  return (
    <PageSection testID="operates-in-details" title={agentText('operates_in_section_title')}>
      <Places testID="regions-section" title={agentText('regions')} listTitle={agentText('operating_in_regions_title')} names={named} />
      <Places
        testID="hdb-estates-section"
        title={agentText('hdb_estates')}
        listTitle={agentText('operating_in_hdb_estates_title')}
        names={estates}
      />
    </PageSection>
  )
}

interface PlacesProps {
  testID: string
  title: string
  listTitle: string
  names: readonly string[]
}

function Places({testID, title, listTitle, names}: PlacesProps) {
  const {spacing} = useVandra()
  // Without this check an empty group would still show its heading.
  if (!names.length) return null
  return (
    <View testID={testID} style={{gap: spacing('x2')}}>
      <Text typography="label/m" role="heading" aria-level={3}>
        {title}
      </Text>
      <ListPreview title={listTitle} items={names.map(label => ({label, icon: MapPinLocationOutline}))} />
    </View>
  )
}
