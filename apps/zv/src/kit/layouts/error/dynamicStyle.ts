import {createStyle} from '../../styles/registry'

export const dynamicStyle = createStyle(({colors}) => ({
  container: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, backgroundColor: colors.zv_white},
  message: {color: colors.zv_grey_darker, paddingVertical: 12, textAlign: 'center'},
  picture: {width: 130, height: 130, marginBottom: 8},
  title: {paddingVertical: 12, textAlign: 'center'},
  description: {marginBottom: 26, textAlign: 'center'},
  centred: {justifyContent: 'center'},
  spaced: {marginTop: 16},
  row: {minHeight: 72, alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 16},
}))
