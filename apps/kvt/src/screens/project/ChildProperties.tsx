import {useState} from 'react'
import {View} from 'react-native'
import {UnderlinedTabs} from '@/design-system/tabs/UnderlinedTabs'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {formatPrices} from '@kvt/base/price'
import {Section} from '@kvt/listings/page/Section'
import {Facts} from '@kvt/listings/page/Summary'
import {usePush} from '@kvt/navigation/usePush'
import {CardStrip} from './CardStrip'
import {categoryOf} from './FloorPlanInformation'
import type {Project} from './Project'
import {t} from './texts'

/** The types of home as pictures, one category at a time. */
export function ChildProperties({project}: {project: Project}) {
  const {spacing} = useVandra()
  const open = usePush('ChildPropertyDetails')
  const units = project.properties ?? []
  const categories = [...new Set(units.map(categoryOf))]
  const [chosen, choose] = useState(categories[0])
  if (!units.length) return null
  return (
    <Section title={t('project_properties', {projectTitle: project.title ?? ''})}>
      {categories.length > 1 && (
        <View style={{marginHorizontal: -spacing('x4')}}>
          <UnderlinedTabs tabs={categories.map(text => ({id: text, text}))} selected={chosen} onChange={choose} />
        </View>
      )}
      <CardStrip
        // Another category begins with its first card.
        key={chosen}
        items={units.filter(unit => categoryOf(unit) === chosen)}
        keyOf={({id}) => id}
        pictureOf={({medias}) => medias?.[0]}
        onPress={property => open({property, parentListing: project, title: property.title})}
      >
        {unit => (
          <View style={{gap: spacing('x2'), padding: spacing('x3')}}>
            <Text typography="label/m">{unit.title}</Text>
            {unit.prices?.length ? <Text typography="body/s">{formatPrices(unit.prices)}</Text> : null}
            <Facts listing={unit} />
          </View>
        )}
      </CardStrip>
    </Section>
  )
}
