#pragma once

#include "unused/http/IHttpClient.h"

namespace GameFlow {

// Functions that read and set headers and parameters of requests, clients and responses. They can be chained:
//
//     using Request = HttpRequestExtensions;
//     co_await Request::SetParameter(client->Get("/news.json"), "page", 2)->SendAsync();
//
// An empty optional sets nothing. The key must not be empty.

struct HttpTableExtensions {
    static void Set(HttpTable& table, const std::string& key, const std::optional<std::string>& value);
    static std::optional<std::string> Find(const HttpTable& table, const std::string& key);
};

struct HttpRequestExtensions {
    template<typename Request>
    static Request SetHeader(Request request, const std::string& key,
                             const std::optional<std::string>& value) {
        HttpTableExtensions::Set(request->Headers, key, value);
        return request;
    }
    template<typename Request>
    static std::optional<std::string> GetHeader(const Request& request, const std::string& key) {
        return HttpTableExtensions::Find(request->Headers, key);
    }

    template<typename Request>
    static Request SetParameter(Request request, const std::string& key, int value) {
        return SetParameter(std::move(request), key, std::to_string(value));
    }
    template<typename Request>
    static Request SetParameter(Request request, const std::string& key,
                                const std::optional<std::string>& value) {
        HttpTableExtensions::Set(request->Parameters, key, value);
        return request;
    }
    template<typename Request>
    static std::optional<std::string> GetParameter(const Request& request, const std::string& key) {
        return HttpTableExtensions::Find(request->Parameters, key);
    }

    /// Sends the client's Authorization header to another server. The client's own server gets it anyway.
    template<typename Request>
    static Request UseAuthorizationHeader(Request request) {
        const auto header = HttpTableExtensions::Find(request->HttpClient->Headers, "Authorization");
        return header && !header->empty() ? SetHeader(std::move(request), "Authorization", header) : request;
    }
};

struct HttpGetRequestExtensions {
    /// Asks for the content only if it differs from the version with this tag.
    static std::shared_ptr<IHttpGetRequest> IfNonMatch(std::shared_ptr<IHttpGetRequest> request,
                                                       const std::string& tag);
};
struct HttpDownloadFileRequestExtensions {
    static std::shared_ptr<IHttpDownloadFileRequest> IfNonMatch(
        std::shared_ptr<IHttpDownloadFileRequest> request, const std::optional<std::string>& tag);
};

struct HttpClientExtensions {
    static void SetHeader(IHttpClient& client, const std::string& key,
                          const std::optional<std::string>& value);
    static std::optional<std::string> GetHeader(const IHttpClient& client, const std::string& key);
    static void SetBasicAuthorizationToken(IHttpClient& client, const std::string& token);
};

struct HttpResponseExtensions {
    static std::optional<std::string> GetHeader(const IHttpResponse& response, const std::string& key);
};

}
