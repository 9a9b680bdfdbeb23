module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Tests run as CommonJS, where Node.js offers no import().
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
