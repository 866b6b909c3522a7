/** Writing to the makers, and what the app tells about itself. */
export const aboutTexts = {
  // Feedback and problem reports
  feedback: 'Feedback',
  enterFeedback: 'How can we improve?',
  describeProblem: 'Describe your problem',
  emailId: 'Your Email Address',
  enterEmailIdForFeedback: 'Used for responding and sharing updates',
  submit: 'Submit',
  specifyValidEmailId: 'Email address is not valid.',
  thanksForFeedback: 'Thank you for helping us improve.',
  updateAppAfterFeedback:
    'We noticed that you are running an older version of the app. Please update for a better experience.',
} as const;
