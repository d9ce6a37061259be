import {KelmoraTheme} from '@/design-system/theme-kelmora/KelmoraTheme'
import {createProvider} from '@/design-system/theme/createProvider'
import {buildConfig} from '@/platform/build-config'
import {modularApp} from './modularApp'
import {Modules} from './modules'

const BrandProvider = createProvider(buildConfig.BUILD_PROFILE === 'kvt' ? {theme: {light: KelmoraTheme}} : undefined)
const ModularApp = modularApp(Modules)

export function App() {
  return (
    <BrandProvider>
      <ModularApp />
    </BrandProvider>
  )
}
