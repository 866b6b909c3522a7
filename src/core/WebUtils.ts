// What a browser would tell of itself in a support ticket. This app runs on phones and has nothing to tell.
export const getBrowserName = () => '';
export const getBrowserVersion = () => '';
export const getDeviceOsName = () => '';
export const getDeviceOsVersion = () => '';
