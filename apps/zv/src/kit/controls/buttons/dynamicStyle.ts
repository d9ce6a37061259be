import {createStyle} from '../../styles/registry'

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  alignSelf: 'flex-start',
  maxWidth: '100%',
  paddingHorizontal: 16,
  borderRadius: 8,
} as const

export const dynamicStyle = createStyle(({colors}) => ({
  small: {...row, height: 36},
  large: {...row, height: 48},
  standard: {
    maxWidth: '100%',
    height: 44,
    paddingHorizontal: 24,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: colors.zv_grey_darker,
  },
  square: {padding: 12, borderRadius: 8, borderWidth: 1, alignSelf: 'flex-start'},
  squareIcon: {fontSize: 16},
  image: {height: 140, paddingTop: 12, paddingHorizontal: 12, borderRadius: 8, backgroundColor: colors.zv_brand_primary_blue},
  imagePicture: {flex: 1, marginTop: 16},
  picker: {flexDirection: 'row'},
  disabled: {opacity: 0.4},
}))
