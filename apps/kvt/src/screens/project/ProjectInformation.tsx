import {ScrollView} from 'react-native'
import {useVandra} from '@/design-system/theme/useVandra'
import {HtmlRenderer} from '@kvt/kit/HtmlRenderer'
import {LabelValueList} from '@kvt/listings/page/LabelValueList'
import {Section} from '@kvt/listings/page/Section'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {usePush} from '@kvt/navigation/usePush'
import type {Project} from './Project'
import {allAttributes, developerLicense} from './projectFacts'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ProjectInformationDetails: {listing: Project}
  }
}

const SHOWN = 6

/** The facts that are asked for most. */
export function ProjectInformation({project}: {project: Project}) {
  const openAll = usePush('ProjectInformationDetails')
  const facts = allAttributes(project)
  if (!facts.length) return null
  return (
    <Section title={t('project_information')} more={{text: t('more'), onPress: () => openAll({listing: project})}}>
      <LabelValueList items={facts.slice(0, SHOWN)} />
    </Section>
  )
}

/** All facts, what the developer says of the buildings, and what the developer was allowed. */
export function ProjectInformationDetails({route}: ScreenProps<'ProjectInformationDetails'>) {
  const {listing} = route.params
  const {spacing} = useVandra()
  const {featureDescription: facilities, attributes} = listing
  const license = developerLicense(listing)
  return (
    <ScrollView contentContainerStyle={{paddingBottom: spacing('x6')}}>
      <Section>
        <LabelValueList items={allAttributes(listing)} />
      </Section>
      {facilities ? (
        <Section title={t('facilities')}>
          <HtmlRenderer htmlString={facilities} />
        </Section>
      ) : null}
      {attributes?.highlight ? (
        <Section title={t('highlights')}>
          <HtmlRenderer htmlString={attributes.highlight} />
        </Section>
      ) : null}
      {license.length ? (
        <Section title={t('developer_license')}>
          <LabelValueList items={license} />
        </Section>
      ) : null}
    </ScrollView>
  )
}
