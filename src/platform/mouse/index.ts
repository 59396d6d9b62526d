/** Phones have none. */
export function turnPagesByMouse() {}
