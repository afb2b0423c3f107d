/** The digits of a whole number in groups of three: "1,234,567". */
export const thousandSep = (value: number) => String(value).replace(/\B(?=(\d{3})+$)/g, ',')
