/*
 * Draws the grip at the top of a sheet, a 36 by 5 bar centred in a white strip. The strip rounds
 * its own upper corners by 16.
 */
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'

/** What a sheet is dragged by. */
export function HeaderHandle() {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  return (
    <View style={styles.strip}>
      <View style={styles.bar} />
    </View>
  )
}

/**
 * Declared below the component, which reads it no earlier than its first render, when the module
 * has finished loading.
 */
const dynamicStyle = createStyle(({colors}) => ({
  strip: {
    alignItems: 'center',
    paddingVertical: 8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.zv_white,
  },
  bar: {width: 36, height: 5, borderRadius: 5, backgroundColor: colors.zv_label_tertiary},
}))
