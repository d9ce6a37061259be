import {View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {Section} from '@kvt/listings/page/Section'
import {CardStrip} from './CardStrip'
import type {Project} from './Project'
import {t} from './texts'

/** What no other project has, side by side. */
export function UniqueFeatures({project}: {project: Project}) {
  const {spacing} = useVandra()
  const {title: projectTitle, features} = project
  if (!features?.length) return null
  return (
    <Section title={t('project_unique_features', {projectTitle: projectTitle ?? ''})}>
      <CardStrip items={features} keyOf={({title}) => title ?? ''} pictureOf={({media}) => media}>
        {({title, description}) => (
          <View style={{gap: spacing('x1'), padding: spacing('x3')}}>
            <Text typography="label/m">{title}</Text>
            {description ? (
              <Text typography="body/s" color="text/active/secondary">
                {description}
              </Text>
            ) : null}
          </View>
        )}
      </CardStrip>
    </Section>
  )
}
