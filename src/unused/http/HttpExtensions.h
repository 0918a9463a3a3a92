#pragma once

#include "unused/http/IHttpClient.h"

namespace GameFlow {

// What can be set on requests, clients and answers, so that it can be chained:
//
//     using Request = HttpRequestExtensions;
//     co_await Request::SetParameter(client->Get("/news.json"), "page", 2)->SendAsync();
//
// An absent value sets nothing. A name must not be empty.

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

    /// Shows another server who asks, as the own one is told by itself.
    template<typename Request>
    static Request UseAuthorizationHeader(Request request) {
        const auto header = HttpTableExtensions::Find(request->HttpClient->Headers, "Authorization");
        return header && !header->empty() ? SetHeader(std::move(request), "Authorization", header) : request;
    }
};

/// Asks only for what is newer than what the player has.
struct HttpGetRequestExtensions {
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
