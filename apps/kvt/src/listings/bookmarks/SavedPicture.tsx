import {StyleSheet, View} from 'react-native'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'

/** Of saved homes. */
export const SavedPicture = () => (
  <View style={styles.disc}>
    <StarFavoriteAwardFill width={48} height={48} fill="#FEB022" />
  </View>
)

const styles = StyleSheet.create({
  disc: {width: 96, height: 96, borderRadius: 48, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFF6E2'},
})
