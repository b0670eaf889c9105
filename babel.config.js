module.exports = (api) => {
  const platform = api.caller((caller) => caller?.platform);
  // Lets the session recorder know which views it must not show. It works only where the recorder is built in.
  const hasRecorder = Boolean(process.env.FULLSTORY_ORG) && ['android', 'ios'].includes(platform);
  return {
    presets: ['babel-preset-expo'],
    plugins: hasRecorder ? ['@fullstory/react-native'] : [],
  };
};
