// Browsers have all that phones need shims for.
export {}
