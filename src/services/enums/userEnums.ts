export enum GenderEnum {
  MALE = 1,
  FEMALE = 2,
}

export enum ExternalLoginPermissionEnum {
  APPLE = 0,
  GOOGLE = 1,
  FACEBOOK = 2,
}

export enum PermissionTypeEnum {
  KVKK = 0,
  SMS = 1,
  EMAIL = 2,
  PUSH_NOTIFICATION = 3,
}

export enum PermissionValueEnum {
  NOT_PERMITTED = 0,
  PERMITTED = 1,
}

export enum FeedbackType {
  BugReport = 0,
  FeatureRequest = 1,
  GeneralFeedback = 2,
  UserExperience = 3,
  PerformanceIssue = 4,
  UsabilityIssue = 5,
  SecurityConcern = 6,
  DeleteAccount = 7,
  Other = 8,
}
