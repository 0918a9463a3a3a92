#pragma once

#include "engine/net/Http.h"

#include <functional>
#include <memory>

namespace GameFlow {

/// How far a request to the account service is, and how it ended.
NAMED_ENUM(HTTPRequestStates, int, Initial, Processing, Finished, Error, Aborted, ConnectionTimedOut,
           TimedOut)

struct HTTPRequest;

/// Hears of the end of a request. There may be no answer.
using OnRequestFinished = std::function<void(HTTPRequest& request, const engine::HttpAnswer* response)>;

/// A request that can be sent again, with other headers.
struct HTTPRequest : std::enable_shared_from_this<HTTPRequest> {
    engine::HttpRequest content;
    OnRequestFinished callback;
    HTTPRequestStates State = HTTPRequestStates::Initial;
    std::string Exception;            ///< Why it failed.
    bool isAnsweredSecretly = false;  ///< The answer has tokens, which no log may show.
    bool canRenewToken = true;        ///< Whoever refuses a new one would refuse the next one too.
};

}
