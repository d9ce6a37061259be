import type {ReactNode} from 'react'
import {View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'

interface SectionProps {
  title?: string
  id?: string
  sectionId?: string
  /** At the end of the title's line. */
  action?: ReactNode
  /** What runs from edge to edge brings its own distance. */
  isWide?: boolean
  children?: ReactNode
}

/** A part of an agent's page. */
export function Section({title, id, sectionId, action, isWide, children}: SectionProps) {
  const styles = useStyles()
  return (
    <Surface backgroundColor="surface" style={styles.section} {...injectGroupId(sectionId)}>
      {title ? (
        <View style={styles.head}>
          <Text role="heading" aria-level={2} typography="title/xs" style={styles.title} {...injectViewId(id)}>
            {title}
          </Text>
          {action}
        </View>
      ) : null}
      {isWide ? children : <View style={styles.content}>{children}</View>}
    </Surface>
  )
}

const useStyles = themedStyles(({spacing}) => ({
  section: {gap: spacing('x4'), paddingVertical: spacing('x5')},
  head: {flexDirection: 'row', alignItems: 'center', gap: spacing('x3'), paddingHorizontal: spacing('x4')},
  title: {flex: 1},
  content: {gap: spacing('x4'), paddingHorizontal: spacing('x4')},
}))
