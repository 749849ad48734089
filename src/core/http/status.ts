export enum http {
  StatusOK = 200,
  StatusCreated = 201,
  StatusAccepted = 202,
  StatusNoContent = 204,
  StatusBadRequest = 400,
  StatusUnauthorized = 401,
  StatusPaymentRequired = 402,
  StatusForbidden = 403,
  StatusNotFound = 404,
  StatusConflict = 409,
  StatusGone = 410,
  StatusUnmetCondition = 422,
  StatusUserBlocked = 423,
  StatusTooManyRequests = 429,
  StatusInternalServerError = 500,
}

export enum method {
  GET = 'GET',
  POST = 'POST',
  PUT = 'PUT',
  DELETE = 'DELETE',
}

/** Settings of a request for which the back end means only these statuses: any other answer is a failure. */
export const accept = (...statuses: http[]) => ({
  validateStatus: (status: number) => statuses.includes(status),
});
