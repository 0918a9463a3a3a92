#pragma once

#include "engine/net/Http.h"

#include <functional>
#include <memory>

namespace GameFlow {

/// The state of a request to the account service.
NAMED_ENUM(HTTPRequestStates, int, Initial, Processing, Finished, Error, Aborted, ConnectionTimedOut,
           TimedOut)

struct HTTPRequest;

/// A function that is called at the end of a request. The response is null if there was no answer.
using OnRequestFinished = std::function<void(HTTPRequest& request, const engine::HttpAnswer* response)>;

/// A request that can be sent again, with other headers.
struct HTTPRequest : std::enable_shared_from_this<HTTPRequest> {
    engine::HttpRequest content;
    OnRequestFinished callback;
    HTTPRequestStates State = HTTPRequestStates::Initial;
    std::string Exception;            ///< The reason why the request has failed.
    bool isAnsweredSecretly = false;  ///< If true, the answer contains tokens and must not be logged.
    bool canRenewToken = true;  ///< If false, an expired token isn't renewed. This prevents endless attempts.
};

}
