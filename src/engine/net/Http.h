#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Task.h"

#include <map>
#include <string>

namespace engine {

/// How a request ended. An answer like "404 Not Found" is an answer too.
NAMED_ENUM(HttpResult, int, Answered, Failed, ConnectionTimedOut, TimedOut)

struct HttpRequest {
    std::string address = {};
    std::string method = "GET";
    std::map<std::string, std::string> headers = {};
    std::string body = {};
    double longestConnect = 20;  ///< Seconds.
    double longestWait = 60;
    bool followsRedirects = true;  ///< Headers go there too, also to another server.
};

struct IgnoresCase {
    bool operator()(const std::string& one, const std::string& other) const;
};

/// The headers of an answer. Servers write their names in different ways, so "ETag" also finds "etag".
using HttpHeaders = std::map<std::string, std::string, IgnoresCase>;

struct HttpAnswer {
    HttpResult result = HttpResult::Failed;
    int code = 0;  ///< Like 200 or 404.
    HttpHeaders headers = {};
    std::string body = {};
    std::string error = {};  ///< Why there is no answer.

    bool IsSuccess() const { return result == HttpResult::Answered && code >= 200 && code < 300; }
};

/// What holds for all requests.
struct HttpSettings {
    int connectionsPerServer = 4;
    bool keepsConnections = true;
    double longestIdle = 120;               ///< Seconds that a connection stays open without being used.
    std::string proxy = {};                 ///< The address through which everything goes.
    bool keepsCookies = false;              ///< Sends servers what they have asked the game to remember.
    std::string cookieFile = {};            ///< Where that outlives the game.
    std::size_t largestCookies = 10485760;  ///< Bytes of that file. Then everything is forgotten.
};

/// Asks web servers, while the game goes on:
///
///     const HttpRequest request = {.address = "https://example.com/news.json"};
///     const HttpAnswer answer = co_await Http::Send(request);
///
/// GCC 12 frees a request twice that is written inside of the call. Who stops the waiting task, stops the
/// request.
class Http {
public:
    static Task<HttpAnswer> Send(HttpRequest request);

    /// For all requests that are sent from now on.
    static void Use(HttpSettings settings);

    /// "name=Z%C3%B6e&level=3": for the end of an address, or as a body of the type
    /// application/x-www-form-urlencoded.
    static std::string ToForm(const std::map<std::string, std::string>& fields);
};

}
