import FullStory from '@fullstory/react-native';

/** Variables by which recorded sessions are found. */
export const setRecordedUserVariables = (variables: Record<string, unknown>): void =>
  FullStory.setUserVars(variables);
