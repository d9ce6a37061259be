import type {ReactElement} from 'react'

export interface Story {
  title: string
  render: () => ReactElement
}

interface StoryFiles {
  keys(): string[]
  (file: string): Promise<{stories: Story[]}>
}

// The bundler finds the files; each comes as a bundle of its own when it is opened.
declare const require: {context(folder: string, subfolders: boolean, files: RegExp, mode: 'lazy'): StoryFiles}

const folders = {
  kit: require.context('../../../kit', true, /\.stories\.tsx$/, 'lazy'),
  screens: require.context('../../../screens', true, /\.stories\.tsx$/, 'lazy'),
  navigation: require.context('../../../navigation', true, /\.stories\.tsx$/, 'lazy'),
  base: require.context('../../../base', true, /\.stories\.tsx$/, 'lazy'),
  actions: require.context('../../../actions', true, /\.stories\.tsx$/, 'lazy'),
  'listing-card': require.context('../../../listing-card', true, /\.stories\.tsx$/, 'lazy'),
  core: require.context('../../../../../../core', true, /\.stories\.tsx$/, 'lazy'),
  'design-system': require.context('../../../../../../design-system', true, /\.stories\.tsx$/, 'lazy'),
  platform: require.context('../../../../../../platform', true, /\.stories\.tsx$/, 'lazy'),
  kelmora: require.context('../../../../../kvt/src', true, /\.stories\.tsx$/, 'lazy'),
  'listing-page': require.context('../../../../../../feature/ldp', true, /\.stories\.tsx$/, 'lazy'),
}

export interface Family {
  /** Several components share a name: "kit/Button", "design-system/Button". */
  id: string
  name: string
  load: () => Promise<Story[]>
}

export const families: Family[] = Object.entries(folders).flatMap(([group, files]) =>
  files.keys().map(file => {
    const name = file.replace(/^.*\/|\.stories\.tsx$/g, '')
    return {id: `${group}/${name}`, name, load: async () => (await files(file)).stories}
  }),
)
