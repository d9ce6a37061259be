import {createStyle} from '../../styles/registry'

export const dynamicStyle = createStyle(({colors}) => ({
  number: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 18,
    minHeight: 18,
    paddingHorizontal: 4,
    borderRadius: 5,
  },
  numberValue: {textAlign: 'center'},
  icon: {alignSelf: 'flex-start', padding: 4, borderRadius: 5, backgroundColor: colors.zv_brand_primary_high},
  iconGlyph: {fontSize: 10, color: colors.zv_white},
}))
