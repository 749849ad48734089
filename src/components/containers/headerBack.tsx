/** On phones the stack draws its way back as the system does. */
export const headerBack = {};
