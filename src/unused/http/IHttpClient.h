#pragma once

#include "engine/core/Dictionary.h"
#include "engine/core/Task.h"
#include "engine/net/Http.h"
#include "foundation/GameFlow.h"

#include <memory>
#include <optional>
#include <string>

namespace GameFlow {

/// Headers or parameters of a request, in the order in which they were set.
using HttpTable = Dictionary<std::string, std::string>;

struct HttpResponseCode {
    static constexpr int Ok = 200;
    static constexpr int NotModified = 304;
    static constexpr int BadRequest = 400;
};

/// The response of a server, including error responses.
struct IHttpResponse {
    int ResponseCode = 0;
    HttpHeaders Headers;

    std::optional<std::string> GetETag() const;  ///< A tag that identifies this version of the content.
};

struct IHttpGetResponse : IHttpResponse {
    std::string Body;
};

struct IHttpDownloadFileResponse : IHttpResponse {
    std::string OutputPath;
};

/// A request that can be sent, also several times. The task throws TaskStopped if it was cancelled, and
/// another exception if no response comes. Must be created with std::make_shared.
template<typename T>
class IHttpOperation : public std::enable_shared_from_this<IHttpOperation<T>> {
public:
    using Response = T;

    virtual ~IHttpOperation() = default;
    virtual Task<T> SendAsync(CancelToken cancellation = {}) = 0;
};

/// An operation that decides when, and how often, another operation is sent.
template<typename T>
class IHttpPolicy : public IHttpOperation<T> {};

class IHttpClient;

template<typename T>
class IHttpRequest : public IHttpOperation<T> {
public:
    std::shared_ptr<IHttpClient> HttpClient;
    std::string Url;
    HttpTable Headers;
    /// Added to the end of the URL without encoding.
    HttpTable Parameters;
};

class IHttpGetRequest : public IHttpRequest<IHttpGetResponse> {};

class IHttpDownloadFileRequest : public IHttpRequest<IHttpDownloadFileResponse> {
public:
    std::string OutputPath;
};

/// Sends requests to its own server if the URL begins with "/", and otherwise to the server in the URL.
class IHttpClient {
public:
    HttpTable Headers;  ///< Not sent to other servers.

    virtual ~IHttpClient() = default;
    virtual std::shared_ptr<IHttpGetRequest> Get(const std::string& url) = 0;
    virtual std::shared_ptr<IHttpDownloadFileRequest> DownloadFile(const std::string& url,
                                                                   const std::string& outputPath) = 0;
};

}
