import {StyleSheet, Text} from 'react-native'
import {usePageTitle} from './usePageTitle'

/** Names a page that says by its looks what it is, such as a map, a gallery or a field to search in. */
export function PageHeading({children}: {children: string}) {
  usePageTitle(children)
  return (
    <Text role="heading" aria-level={1} numberOfLines={1} style={styles.unseen}>
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({unseen: {position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent'}})
