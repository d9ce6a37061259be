/*
 * Makes styles for a square with an icon, a card with a picture and a row, with the card's ground
 * from the theme's colours.
 */
import {createStyle} from '../../styles/registry'

export const dynamicStyle = createStyle(({colors}) => ({
  square: {padding: 12, borderRadius: 8, borderWidth: 1, alignSelf: 'flex-start'},
  squareIcon: {fontSize: 16},
  image: {height: 140, paddingTop: 12, paddingHorizontal: 12, borderRadius: 8, backgroundColor: colors.zv_brand_primary_blue},
  imagePicture: {flex: 1, marginTop: 16},
  picker: {flexDirection: 'row'},
}))
