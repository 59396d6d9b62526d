// The package asks for its native half as soon as it is loaded.
module.exports = {
  __esModule: true,
  default: { canAddPasses: async () => true, addPassFromUrl: async () => true },
};
