/*
 * Draws what is known of an agent: the heading with its links, then the agency, the description
 * and the specialities, each of these three only where there is something to tell. It all comes
 * from the `agent` prop and no state is kept here; the scroll position and `onNameEnd` go straight
 * to `ListerInformation`.
 */
import type {ScrollPosition} from '@/core/list/ScrollPosition.types'
import {Recipient} from '@kvt/listings/contact/Recipient'
import {CollapsibleText} from '@kvt/listings/page/CollapsibleText'
import {knownFacts, LabelValueList} from '@kvt/listings/page/LabelValueList'
import {Section} from '@kvt/listings/page/Section'
import {experienceSince} from './experienceSince'
import type {Agent} from './lister'
import {ListerInformation} from './ListerInformation'
import {t} from './texts'

interface AboutAgentProps {
  agent: Agent
  scrollPosition: ScrollPosition
  /** How far down the name ends. */
  onNameEnd: (end: number) => void
}

/** Who an agent is, whom they work for and what they know best. */
export function AboutAgent({agent, scrollPosition, onNameEnd}: AboutAgentProps) {
  const {name, license, organisation, description} = agent
  // Values may be undefined here, and the length of what `knownFacts` gives back decides whether
  // the section is drawn. Each location takes a line of its own, the smaller area first: "Petaling
  // Jaya" in "Selangor" becomes "Petaling Jaya, Selangor", while two equal names collapse into one
  // through the set.
  const specialities = knownFacts([
    {
      label: t('area_expertise'),
      // Kuala Lumpur is its own state.
      value: agent.specialistLocations?.map(({level1, level2}) => [...new Set([level2, level1])].filter(Boolean).join(', ')).join('\n'),
    },
    {label: t('property_types'), value: agent.specialistPropertyTypes?.join(', ')},
    {label: t('experience'), value: experienceSince(agent.startWorkDate)},
  ])
  return (
    <>
      <ListerInformation
        lister={agent}
        lines={[agent.jobTitle, license]}
        links={[...(agent.socialMedias ?? []), {label: 'website', link: agent.website}]}
        source="agentProfilePage"
        scrollPosition={scrollPosition}
        onNameEnd={onNameEnd}
      />
      {organisation && (
        <Section title={t('agency')}>
          <Recipient
            entity={{...organisation, logo: organisation.image ?? organisation.logo, image: null}}
            lines={[organisation.license, organisation.address?.formattedAddress]}
          />
        </Section>
      )}
      {description ? <CollapsibleText title={t('about_lister', {listerName: name ?? ''})} content={description} /> : null}
      {specialities.length > 0 && (
        <Section title={t('specialities')}>
          <LabelValueList items={specialities} />
        </Section>
      )}
    </>
  )
}
