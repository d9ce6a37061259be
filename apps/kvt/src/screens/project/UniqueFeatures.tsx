import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {Section} from '@kvt/listings/page/Section'
import type {Project} from './Project'
import {t} from './texts'

/** What no other project has, side by side. */
export function UniqueFeatures({project}: {project: Project}) {
  const {spacing} = useVandra()
  const {width} = useWindowDimensions()
  const {title, features} = project
  if (!features?.length) return null
  const [edge, gap] = [spacing('x4'), spacing('x2')]
  // The next one looks in from the side.
  const cardWidth = width - 2 * edge - (features.length > 1 ? edge : 0)
  return (
    <Section title={t('project_unique_features', {projectTitle: title ?? ''})}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={cardWidth + gap}
        style={{marginHorizontal: -edge}}
        contentContainerStyle={{gap, paddingHorizontal: edge}}
      >
        {features.map(feature => (
          <Surface
            key={feature.title}
            borderWidth={1}
            borderColor="border/active/secondary"
            borderRadius="medium"
            style={[styles.card, {width: cardWidth}]}
          >
            {feature.media ? <MediaPicture media={feature.media} isLarge style={styles.picture} /> : null}
            <View style={{gap: spacing('x1'), padding: spacing('x3')}}>
              <Text typography="label/m">{feature.title}</Text>
              {feature.description ? (
                <Text typography="body/s" color="text/active/secondary">
                  {feature.description}
                </Text>
              ) : null}
            </View>
          </Surface>
        ))}
      </ScrollView>
    </Section>
  )
}

const styles = StyleSheet.create({card: {overflow: 'hidden'}, picture: {aspectRatio: 2.37}})
