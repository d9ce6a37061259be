import {createStyle} from '../../styles/registry'

export const dynamicStyle = createStyle(() => ({
  centred: {justifyContent: 'center'},
  spaced: {marginTop: 16},
  row: {minHeight: 72, alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 16},
}))
