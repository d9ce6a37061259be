/** The ground by night, feature by feature, as the map's provider takes it. */
const colours: readonly [featureType: string | undefined, elementType: string, colour: string][] = [
  [undefined, 'geometry', '#242F3E'],
  [undefined, 'labels.text.fill', '#746855'],
  [undefined, 'labels.text.stroke', '#242F3E'],
  ['administrative.locality', 'labels.text.fill', '#D59563'],
  ['poi', 'labels.text.fill', '#D59563'],
  ['poi.park', 'geometry', '#263C3F'],
  ['poi.park', 'labels.text.fill', '#6B9A76'],
  ['road', 'geometry', '#38414E'],
  ['road', 'geometry.stroke', '#212A37'],
  ['road', 'labels.text.fill', '#9CA5B3'],
  ['road.highway', 'geometry', '#746855'],
  ['road.highway', 'geometry.stroke', '#1F2835'],
  ['road.highway', 'labels.text.fill', '#F3D19C'],
  ['transit', 'geometry', '#2F3948'],
  ['transit.station', 'labels.text.fill', '#D59563'],
  ['water', 'geometry', '#17263C'],
  ['water', 'labels.text.fill', '#515C6D'],
  ['water', 'labels.text.stroke', '#17263C'],
]

export const nightStyle = colours.map(([featureType, elementType, color]) => ({
  ...(featureType && {featureType}),
  elementType,
  stylers: [{color}],
}))
