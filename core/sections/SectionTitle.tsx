import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'

interface SectionTitleProps {
  id?: string
  description?: string
  children: ReactNode
}

/** Stands over a section of the home page, with the room that parts it from the one above. */
export const SectionTitle = ({id, description, children}: SectionTitleProps) => (
  <View style={styles.title}>
    <Text role="heading" aria-level={2} typography="label/l" {...injectViewId(id)}>
      {children}
    </Text>
    {description ? (
      <Text typography="body/xs" color="text/active/secondary">
        {description}
      </Text>
    ) : null}
  </View>
)

const styles = StyleSheet.create({title: {gap: 2, paddingHorizontal: 16, marginTop: 24, marginBottom: 12}})
