/** On phones the stack draws its bar as the system does. */
export const stackHeader = {};
