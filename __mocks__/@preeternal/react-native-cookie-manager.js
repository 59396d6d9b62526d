// The cookies themselves are kept by the phone; tests look at what is asked of it.
module.exports = {
  __esModule: true,
  default: { set: async () => true, removeSessionCookies: async () => true },
};
