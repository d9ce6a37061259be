import {getSelectedRegionFromCode} from '@/core/agent/districts'
import type {OperatingAreas} from '@/core/storage/app/tables/AgentProfileEntity'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {agentText} from '../../texts/agentText'
import {ListPreview} from '../../ui/ListPreview'

const places = (names: readonly (string | undefined)[]) => names.flatMap(label => (label ? {label, icon: MapPinLocationOutline} : []))

/** The parts of Singapore where the agent is at home. */
export function OperatesInDetails({regions = [], hdbEstates = []}: OperatingAreas) {
  const named = places(regions.map(({code}) => getSelectedRegionFromCode(code)?.name))
  const estates = places(hdbEstates.map(({name}) => name))
  return (
    <>
      {named.length > 0 && (
        <ListPreview
          testID="regions-section"
          title={agentText('operates_in_section_title')}
          listTitle={agentText('operating_in_regions_title')}
          items={named}
        />
      )}
      {estates.length > 0 && (
        <ListPreview
          testID="hdb-estates-section"
          title={agentText('hdb_estates')}
          listTitle={agentText('operating_in_hdb_estates_title')}
          items={estates}
        />
      )}
    </>
  )
}
