interface ExportedFile {
  type: string
  originFilename?: string
  source: string
  metadata: {isAsync?: boolean; modulePaths?: string[]}
}

/** The bundler has the page wait for every style sheet. One that only a later screen needs comes in the file with that screen's code. */
export function stylesWithCode<File extends ExportedFile>(files: File[]): File[] {
  const late = new Map<File, string[]>()
  const isLate = ({type, originFilename, source}: File) => {
    const user = files.find(
      ({metadata}) => type === 'css' && metadata.isAsync && metadata.modulePaths?.some(path => path.endsWith(originFilename!)),
    )
    if (user) late.set(user, [...(late.get(user) ?? []), source])
    return Boolean(user)
  }
  const add = (style: string) =>
    `document.head.append(Object.assign(document.createElement('style'),{textContent:${JSON.stringify(style)}}));`
  return files.filter(file => !isLate(file)).map(file => ({...file, source: [file.source, ...(late.get(file)?.map(add) ?? [])].join('\n')}))
}
