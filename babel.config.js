// One set-up for phones, browser and tests. Legacy decorators serve the dependency container.
module.exports = function (api) {
  const web = api.caller(caller => caller?.platform === 'web')
  const test = api.env('test')
  // Tests put their own in place of some packages.
  const packages = [
    'rxjs',
    ...(web && !test ? ['expo', '@react-navigation/native', '@react-navigation/core', '@react-navigation/routers'] : []),
  ]
  return {
    presets: [['babel-preset-expo', {decorators: {legacy: true}, worklets: !web}]],
    plugins: [
      './scripts/babel/parameterDecorators.js',
      ['./scripts/babel/directImports.js', {packages}],
      ...(web ? [['react-native-worklets/plugin', {omitNativeOnlyData: true}]] : []),
      ...(test ? ['@babel/plugin-transform-dynamic-import'] : []),
    ],
  }
}
