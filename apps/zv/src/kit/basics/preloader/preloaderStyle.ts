import {createStyle} from '../../styles/registry'

export const dynamicStyle = createStyle(({colors}) => {
  const veil = {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.zv_white, opacity: 0.4} as const
  return {
    root: {alignItems: 'center', borderRadius: 8, padding: 16},
    fullScreenModalContainer: veil,
    fullScreenContainer: {...veil, position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  }
})
