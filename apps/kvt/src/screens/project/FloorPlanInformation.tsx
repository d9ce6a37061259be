import {useState} from 'react'
import {ScrollView, View} from 'react-native'
import {UnderlinedTabs} from '@/design-system/tabs/UnderlinedTabs'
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
      <Plans project={project} most={SHOWN} />
    </Section>
  )
}

/** Under which the developer offers it. */
export const categoryOf = ({unitTypeCategory}: ChildProperty) => unitTypeCategory || t('other_types')

/** More than one takes in at a glance are told one category at a time. */
function Plans({project, most}: {project: Project; most?: number}) {
  const {spacing} = useVandra()
  const units = project.properties ?? []
  const categories = [...new Set(units.map(categoryOf))]
  const [chosen, choose] = useState(categories[0])
  const isGrouped = units.length > SHOWN && categories.length > 1
  const inSight = isGrouped ? units.filter(unit => categoryOf(unit) === chosen) : units
  return (
    <View style={{gap: spacing('x4')}}>
      {isGrouped && (
        <View style={{marginHorizontal: -spacing('x4')}}>
          <UnderlinedTabs tabs={categories.map(text => ({id: text, text}))} selected={chosen} onChange={choose} />
        </View>
      )}
      {inSight.slice(0, most).map(unit => (
        <FloorPlan key={unit.id} unit={unit} project={project} />
      ))}
    </View>
  )
}

/** All of them. */
export function FloorPlanInformationDetails({route}: ScreenProps<'FloorPlanInformationDetails'>) {
  const {spacing} = useVandra()
  return (
    <ScrollView contentContainerStyle={{padding: spacing('x4')}}>
      <Plans project={route.params.listing} />
    </ScrollView>
  )
}
