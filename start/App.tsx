/*
 * Builds the root component from the app's modules and shows it inside a theme provider. The build
 * profile settles the brand's themes once, when this is loaded, while the colour scheme picks
 * light or dark at each render.
 */
import {KelmoraDarkTheme, KelmoraTheme} from '@/design-system/theme-kelmora/KelmoraTheme'
import {createProvider} from '@/design-system/theme/createProvider'
import {ThemeVariant} from '@/design-system/theme/themes'
import {buildConfig} from '@/platform/build-config'
import {useColorScheme} from '@/platform/color-scheme'
import {modularApp} from './modularApp'
import {Modules} from './modules'

const BrandProvider = createProvider(
  buildConfig.BUILD_PROFILE === 'kvt' ? {theme: {light: KelmoraTheme, dark: KelmoraDarkTheme}} : undefined,
)
const ModularApp = modularApp(Modules)

export function App() {
  return (
    <BrandProvider variant={useColorScheme() === 'dark' ? ThemeVariant.Dark : ThemeVariant.Light}>
      <ModularApp />
    </BrandProvider>
  )
}
