import type {AgentProfileEntity} from '@/core/storage/app/tables/AgentProfileEntity'
import {agentText} from '../../texts/agentText'
import {ListPreview} from '../../ui/ListPreview'
import {getVandraIcon} from './getVandraIcon'

/** What the agent is good at. */
export function SkillsDetails({skills}: {skills: AgentProfileEntity['agentSkills']}) {
  const items = (skills ?? []).flatMap(({code, name}) => (name ? {label: name, icon: getVandraIcon(code)} : []))
  return items.length ? <ListPreview testID="skills-details" title={agentText('skills_details_section_title')} items={items} /> : null
}

/** The kinds of deal that the agent makes. */
export function SpecialisationsDetails({services}: {services: AgentProfileEntity['services']}) {
  const items = (services ?? []).flatMap(({code, description}) => (description ? {label: description, icon: getVandraIcon(code)} : []))
  return items.length ? <ListPreview title={agentText('specialisation_details_specialities')} items={items} /> : null
}
