import {ScrollView, View} from 'react-native'
import {useVandra} from '@/design-system/theme/useVandra'
import {Section} from '@kvt/listings/page/Section'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {usePush} from '@kvt/navigation/usePush'
import {FloorPlan} from './FloorPlan'
import type {ChildProperty, Project} from './Project'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    FloorPlanInformationDetails: {listing: Project}
  }
}

const SHOWN = 3

/** The first types of home that the project offers. */
export function FloorPlanInformation({project}: {project: Project}) {
  const {properties} = project
  const openAll = usePush('FloorPlanInformationDetails')
  if (!properties?.length) return null
  const count = properties.length
  const more = count > SHOWN ? {text: t('more_details', {count}), onPress: () => openAll({listing: project})} : undefined
  return (
    <Section title={t('floor_plan_information')} more={more}>
      <Plans units={properties.slice(0, SHOWN)} project={project} />
    </Section>
  )
}

function Plans({units, project}: {units: readonly ChildProperty[]; project: Project}) {
  const {spacing} = useVandra()
  return (
    <View style={{gap: spacing('x4')}}>
      {units.map(unit => (
        <FloorPlan key={unit.id} unit={unit} project={project} />
      ))}
    </View>
  )
}

/** All of them. */
export function FloorPlanInformationDetails({route}: ScreenProps<'FloorPlanInformationDetails'>) {
  const {spacing} = useVandra()
  const {listing} = route.params
  return (
    <ScrollView contentContainerStyle={{padding: spacing('x4')}}>
      <Plans units={listing.properties ?? []} project={listing} />
    </ScrollView>
  )
}
