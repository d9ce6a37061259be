import {render} from '@testing-library/react'
import {KelmoraDarkTheme, KelmoraTheme} from '../theme-kelmora/KelmoraTheme'
import {createProvider} from './createProvider'
import {createTextStyle} from './createTextStyle'
import {DarkTheme, HighContrastTheme, ThemeVariant} from './themes'
import {useVandra} from './useVandra'
import {Vandra} from './Vandra'
import type {ColorToken} from './VandraTheme'
import {withStaticProperties} from './withStaticProperties'

function themeUnder(Provider: ReturnType<typeof createProvider>, variant?: ThemeVariant) {
  let found!: Vandra
  const Reader = () => {
    found = useVandra()
    return null
  }
  render(
    <Provider variant={variant}>
      <Reader />
    </Provider>,
  )
  return found
}

const light = Vandra.create()
const dark = new Vandra(DarkTheme, ThemeVariant.Dark)
const highContrast = new Vandra(HighContrastTheme, ThemeVariant.HighContrast)

test.each<[ColorToken, string, string, string]>([
  ['fill/active/primary', '#C20000', '#FF0F0F', '#FF8080'],
  ['text/static/secondary', '#00030A', '#00030A', '#00030A'],
  ['fill/hover/primaryRed', 'rgba(194, 0, 0, 0.17)', 'rgba(194, 0, 0, 0.17)', 'rgba(194, 0, 0, 0.17)'],
  ['fill/transparency/secondaryWhite', 'rgba(255,255,255,0.17)', 'rgba(0,0,0,0.17)', 'rgba(0,0,0,0.17)'],
  ['icon/brand/gold', '#C3810A', '#C3810A', '#C3810A'],
  ['surface', '#FFFFFF', '#16130E', '#16130E'],
])('%s on the light, dark and high-contrast theme', (token, ...colors) => {
  expect([light, dark, highContrast].map(({color}) => color(token))).toEqual(colors)
})

test('tokens that are absent or unknown give nothing, and no such token compiles', () => {
  expect(light.color(undefined)).toBeUndefined()
  // @ts-expect-error: no such role
  expect(light.color('fill/active/purple')).toBeUndefined()
  // @ts-expect-error: listing data may name anything
  expect(light.color('constructor')).toBeUndefined()
  // @ts-expect-error: a group is no colour
  light.color('fill/active')
  // @ts-expect-error: no such step
  light.spacing('x7')
})

test('a border comes off a padding, but not off none', () => {
  expect(light.spacing('x4', 1)).toBe(light.spacing('x4') - 1)
  expect(light.spacing('none', 1)).toBe(0)
})

test('Kelmora changes its colours, fonts and corners, and leaves the rest and the other themes alone', () => {
  const Kelmora = createProvider({theme: {light: KelmoraTheme}})
  const {color, typography, elevation} = themeUnder(Kelmora)
  expect([color('fill/active/primary'), color('fill/active/tertiary')]).toEqual(['#0C59BC', '#1C1F22'])
  expect(typography('label/s')).toEqual({fontFamily: 'Mulish-SemiBold', fontSize: 14, lineHeight: 20, letterSpacing: 0})
  expect(typography('caption/xs').fontFamily).toBe('Mulish-Regular')
  expect(elevation('soft/up/medium')).toEqual({offset: {x: 0, y: -4}, blur: 8, color: '#282C2E', alpha: 0.12})

  expect(themeUnder(Kelmora, ThemeVariant.Dark).color('fill/active/primary')).toBe('#FF0F0F')
  expect(themeUnder(createProvider()).color('fill/active/primary')).toBe('#C20000')
})

test('a product paints its main button in one line, in its own colours or in those of its roles, and nothing else', () => {
  const buttons = {fill: '#00804A', border: 'border/success/tertiary', borderRadius: 'large'} as const
  const painted = createProvider({theme: {light: {buttons}, dark: {buttons}}})
  const main = (theme: Vandra) => [theme.color('buttons/fill'), theme.color('buttons/border'), theme.buttonsBorderRadius()]
  const rest = ({theme}: Vandra) => ({...theme, buttons: undefined})

  const {Light, Dark} = ThemeVariant
  expect(main(themeUnder(painted))).toEqual(['#00804A', '#005730', 'large'])
  expect(main(themeUnder(painted, Dark))).toEqual(['#00804A', '#57FFB3', 'large'])
  expect(main(themeUnder(createProvider()))).toEqual(main(light))
  expect(rest(themeUnder(painted, Light))).toEqual(rest(light))
})

/** Of white on a colour, as the guidelines for readable pages count it. */
function contrastOfWhite(color: string) {
  const [red, green, blue] = [1, 3, 5]
    .map(start => parseInt(color.slice(start, start + 2), 16) / 255)
    .map(part => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4))
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05)
}

test('the words on each product’s main button can be read', () => {
  const Kelmora = createProvider({theme: {light: KelmoraTheme, dark: KelmoraDarkTheme}})
  for (const {color} of [light, themeUnder(Kelmora), themeUnder(Kelmora, ThemeVariant.Dark)]) {
    expect(contrastOfWhite(color('buttons/fill'))).toBeGreaterThanOrEqual(4.5)
  }
})

test('an unknown variant draws with the light theme', () => {
  const theme = themeUnder(createProvider(), 'Sepia' as ThemeVariant)
  expect([theme.color('surface'), theme.themeVariant()]).toEqual(['#FFFFFF', 'Sepia'])
})

test('a text style is named after its weight', () => {
  const style = {family: 'Inter', weight: '700', size: 16, letterSpacingPercent: 2, lineHeightPercent: 1.5}
  expect(createTextStyle(style)).toEqual({fontFamily: 'Inter-Bold', fontSize: 16, lineHeight: 24, letterSpacing: 0.32})
  expect(createTextStyle({...style, weight: '500'}).fontFamily).toBe('Inter-Regular')
})

test('one root serves two families', () => {
  const Group = () => null
  const One = withStaticProperties(Group, {View: 'one'})
  const Two = withStaticProperties(Group, {View: 'two'})
  expect([One.View, Two.View]).toEqual(['one', 'two'])
})
