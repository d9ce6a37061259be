type Loader = (addresses: readonly string[]) => Promise<void>

/** Through this the bundler's `import()` fetches files. */
const bundler = globalThis as {__loadBundleAsync?: Loader}

/** Has the files of an import travel without running them, at a time when the line is free and the processor isn't. */
export function fetchFiles(load: () => Promise<unknown>) {
  if (__DEV__) return
  const loader = bundler.__loadBundleAsync
  bundler.__loadBundleAsync = addresses => {
    const link = (href: string) => Object.assign(document.createElement('link'), {rel: 'preload', as: 'script', fetchPriority: 'low', href})
    document.head.append(...addresses.map(link))
    return new Promise(() => {})
  }
  void load()
  bundler.__loadBundleAsync = loader
}
