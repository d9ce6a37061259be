import {packages} from '../../package-lock.json'

// Two versions side by side break the phone apps where neither types nor bundler notice.
test.each(['babel-preset-expo', 'expo-modules-core', 'react', 'react-native', 'react-native-reanimated', 'react-native-worklets'])(
  'there is one version of %s',
  name => {
    const versions = Object.entries(packages).flatMap(([path, {version}]) => (path.endsWith(`node_modules/${name}`) ? [version] : []))
    expect(versions).toEqual([expect.any(String)])
  },
)
