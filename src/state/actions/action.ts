export const action = <Type extends string, Payload>(type: Type, payload: Payload) => ({ type, payload });
