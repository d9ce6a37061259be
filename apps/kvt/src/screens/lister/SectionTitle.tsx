import {StyleSheet, View} from 'react-native'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'

/** Stands above a list that is a section of its own. */
export const SectionTitle = ({children}: {children: string}) => (
  <View style={styles.section}>
    <Divider />
    <Text typography="title/xs" role="heading" aria-level={2} style={styles.title}>
      {children}
    </Text>
  </View>
)

const styles = StyleSheet.create({section: {paddingHorizontal: 16}, title: {paddingTop: 20, paddingBottom: 12}})
