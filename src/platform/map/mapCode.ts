/** On phones the map belongs to the system: there is nothing to prepare. */
export const prepareMap = () => {}
