import {ScrollView, View} from 'react-native'
import {usePush} from '@/core/navigation/usePush'
import {useVandra} from '@/design-system/theme/useVandra'
import {Section} from '@kvt/listings/page/Section'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {FloorPlan} from './FloorPlan'
import type {ChildProperty, Project} from './Project'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    FloorPlanInformationDetails: {properties: ChildProperty[]}
  }
}

const SHOWN = 3

/** The first types of home that the project offers. */
export function FloorPlanInformation({project: {properties}}: {project: Project}) {
  const openAll = usePush('FloorPlanInformationDetails')
  if (!properties?.length) return null
  const count = properties.length
  const more = count > SHOWN ? {text: t('more_details', {count}), onPress: () => openAll?.({properties})} : undefined
  return (
    <Section title={t('floor_plan_information')} more={more}>
      <Plans units={properties.slice(0, SHOWN)} />
    </Section>
  )
}

function Plans({units}: {units: readonly ChildProperty[]}) {
  const {spacing} = useVandra()
  return (
    <View style={{gap: spacing('x4')}}>
      {units.map(unit => (
        <FloorPlan key={unit.id} unit={unit} />
      ))}
    </View>
  )
}

/** All of them. */
export function FloorPlanInformationDetails({route}: ScreenProps<'FloorPlanInformationDetails'>) {
  const {spacing} = useVandra()
  return (
    <ScrollView contentContainerStyle={{padding: spacing('x4')}}>
      <Plans units={route.params.properties} />
    </ScrollView>
  )
}
