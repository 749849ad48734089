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
