#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Task.h"

#include <map>
#include <string>

namespace engine {

/// How a request ended. An error code like 404 from the server also counts as Answered.
NAMED_ENUM(HttpResult, int, Answered, Failed, ConnectionTimedOut, TimedOut)

struct HttpRequest {
    std::string address = {};
    std::string method = "GET";
    std::map<std::string, std::string> headers = {};
    std::string body = {};
    double longestConnect = 20;  ///< Seconds within which the connection must be made.
    double longestWait = 60;     ///< Seconds for the whole request, including the connection.
    /// If true, redirects are followed. Another server gets all headers except Authorization and Cookie.
    bool followsRedirects = true;
};

struct IgnoresCase {
    bool operator()(const std::string& one, const std::string& other) const;
};

/// The headers of an answer. Servers write their names in different ways, so "ETag" also finds "etag".
using HttpHeaders = std::map<std::string, std::string, IgnoresCase>;

struct HttpAnswer {
    HttpResult result = HttpResult::Failed;
    int code = 0;  ///< The status code, like 200 or 404.
    HttpHeaders headers = {};
    std::string body = {};
    std::string error = {};  ///< Why the request failed.

    bool IsSuccess() const { return result == HttpResult::Answered && code >= 200 && code < 300; }
};

/// Settings that all requests share.
struct HttpSettings {
    int connectionsPerServer = 4;
    bool keepsConnections = true;
    double longestIdle = 120;   ///< Seconds that a connection stays open without being used.
    std::string proxy = {};     ///< The address of a proxy server for all requests.
    bool keepsCookies = false;  ///< If true, cookies are kept and sent back to their servers.
    /// If empty, the cookies are lost when the game ends.
    std::string cookieFile = {};
    /// In bytes. Beyond this size all cookies are deleted.
    std::size_t largestCookies = 10485760;
};

/// Sends requests to web servers while the game goes on:
///
///     const HttpRequest request = {.address = "https://example.com/news.json"};
///     const HttpAnswer answer = co_await Http::Send(request);
///
/// Don't write the request directly into the call: GCC 12 then frees it twice. Stopping the waiting task also
/// cancels the request.
class Http {
public:
    static Task<HttpAnswer> Send(HttpRequest request);

    /// For all requests that are sent from now on.
    static void Use(HttpSettings settings);

    /// For an address or a body: "name=Z%C3%B6e&level=3" (application/x-www-form-urlencoded).
    static std::string ToForm(const std::map<std::string, std::string>& fields);
};

}
