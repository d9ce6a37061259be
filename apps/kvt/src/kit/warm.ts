/** The one warm colour among the blues: for what somebody keeps, and for what comes on top. */
export const warm = {accent: '#FEB022', ground: '#FFF1D6'} as const
