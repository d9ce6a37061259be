/*
 * Defines styles for a dark-filled base row, a note with an icon and a profile look, coloured from
 * the theme. createStyle runs the builder when this module loads, once for each theme, so it must
 * depend on nothing but the colours it is given.
 */
import {createStyle} from '../../styles/registry'

export const dynamicStyle = createStyle(({colors}) => ({
  base: {marginHorizontal: 16, marginBottom: 28, padding: 16, backgroundColor: colors.zv_fill_active_tertiary_v2},
  row: {flexDirection: 'row', alignItems: 'center'},
  baseIcon: {fontSize: 16, color: colors.zv_white, marginEnd: 8},
  svgIcon: {marginEnd: 8},
  message: {flex: 1, color: colors.zv_white},
  action: {paddingHorizontal: 8},
  buttons: {flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 16},
  note: {flexDirection: 'row', marginHorizontal: 16, padding: 16},
  noteIcon: {color: colors.zv_border_success_primary, marginEnd: 8},
  noteTexts: {flex: 1},
  profile: {backgroundColor: colors.zv_fill_success_secondary},
  profileTitle: {marginBottom: 8, color: colors.zv_green_toast},
  profileMessage: {color: colors.zv_green_toast},
}))
