/*
 * Turns an agent's skills and services into lists of icon and label, each in a section of its own.
 * Both take the same path: entries without a text are dropped, the code picks the icon, and
 * ListSection draws the result.
 */
import type {AgentProfileEntity} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {agentText} from '../../texts/agentText'
import type {IconLabel} from '../../ui/IconLabelList'
import {ListPreview} from '../../ui/ListPreview'
import {PageSection} from '../../ui/PageSection'
import {getVandraIcon} from './getVandraIcon'

/** What the agent is good at. */
export function SkillsDetails({skills}: {skills: AgentProfileEntity['agentSkills']}) {
  // A missing list counts as an empty one. The name decides whether an entry is shown, not the
  // code.
  const items = (skills ?? []).flatMap(({code, name}) => (name ? {label: name, icon: getVandraIcon(code)} : []))
  return <ListSection testID="skills-details" title={agentText('skills_details_section_title')} items={items} />
}

/** The kinds of deal that the agent makes. */
export function SpecialisationsDetails({services}: {services: AgentProfileEntity['services']}) {
  const items = (services ?? []).flatMap(({code, description}) => (description ? {label: description, icon: getVandraIcon(code)} : []))
  return <ListSection title={agentText('specialisation_details_specialities')} items={items} />
}

/**
 * Gives false for an empty list, which React draws as nothing, so no bare title is left.
 */
const ListSection = ({testID, title, items}: {testID?: string; title: string; items: readonly IconLabel[]}) =>
  items.length > 0 && (
    <PageSection testID={testID} title={title}>
      <ListPreview title={title} items={items} />
    </PageSection>
  )
