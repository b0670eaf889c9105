/** A saved number without its calling code: forms have the country apart. */
export const nationalNumber = (telephone = '', callingCode = ''): string =>
  callingCode && telephone.startsWith(callingCode)
    ? telephone.slice(callingCode.length)
    : telephone;
