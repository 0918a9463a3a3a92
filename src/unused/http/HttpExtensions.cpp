/*
 * Reads and writes headers through two basic table functions, on which the request and client
 * helpers are built. Responses are searched directly in their own headers.
 */
#include "unused/http/HttpExtensions.h"

#include <algorithm>
#include <stdexcept>

namespace GameFlow {

void HttpTableExtensions::Set(HttpTable& table, const std::string& key,
                              const std::optional<std::string>& value) {
    if (key.empty())
        throw std::invalid_argument("key");
    // Without a value, an existing entry stays as it is and isn't removed.
    if (value)
        table[key] = *value;
}

std::optional<std::string> HttpTableExtensions::Find(const HttpTable& table, const std::string& key) {
    // Compares the key exactly, so upper and lower case matter.
    const auto found = std::ranges::find(table, key, &std::pair<std::string, std::string>::first);
    return found == table.end() ? std::nullopt : std::optional(found->second);
}

std::shared_ptr<IHttpGetRequest> HttpGetRequestExtensions::IfNonMatch(
    std::shared_ptr<IHttpGetRequest> request, const std::string& tag) {
    // HTTP wants the tag in quotes, and they are added here, so it must be passed without them:
    // abc is sent as "abc". If it still matches, the server can answer 304 without content.
    return HttpRequestExtensions::SetHeader(std::move(request), "If-None-Match", '"' + tag + '"');
}

std::shared_ptr<IHttpDownloadFileRequest> HttpDownloadFileRequestExtensions::IfNonMatch(
    std::shared_ptr<IHttpDownloadFileRequest> request, const std::optional<std::string>& tag) {
    // Without a tag there is no condition, and the server sends the whole file.
    return tag ? HttpRequestExtensions::SetHeader(std::move(request), "If-None-Match", '"' + *tag + '"')
               : request;
}

void HttpClientExtensions::SetHeader(IHttpClient& client, const std::string& key,
                                     const std::optional<std::string>& value) {
    HttpTableExtensions::Set(client.Headers, key, value);
}

std::optional<std::string> HttpClientExtensions::GetHeader(const IHttpClient& client,
                                                           const std::string& key) {
    return HttpTableExtensions::Find(client.Headers, key);
}

// The token is sent as given. The Basic scheme expects the Base64 form of user:password, so the
// caller must encode it before.
void HttpClientExtensions::SetBasicAuthorizationToken(IHttpClient& client, const std::string& token) {
    SetHeader(client, "Authorization", "Basic " + token);
}

// A missing header gives an empty optional, but a header without content gives an empty string.
std::optional<std::string> HttpResponseExtensions::GetHeader(const IHttpResponse& response,
                                                             const std::string& key) {
    const auto found = response.Headers.find(key);
    return found == response.Headers.end() ? std::nullopt : std::optional(found->second);
}

}
