/*
 * Declares a client that makes GET and download requests for one endpoint, each of which is sent
 * by its own SendAsync.
 */
#pragma once

#include "unused/http/IHttpClient.h"

namespace GameFlow {

/// Sends requests to a server without holding up the game:
///
///     const auto client = std::make_shared<WebRequestHttpClient>("https://example.com");
///     const IHttpGetResponse news = co_await client->Get("/news.json")->SendAsync();
class WebRequestHttpClient : public IHttpClient, public std::enable_shared_from_this<WebRequestHttpClient> {
public:
    // Slashes at the end of the endpoint are dropped.
    explicit WebRequestHttpClient(std::string endpoint);

    const std::string& GetEndpoint() const { return Endpoint; }
    std::shared_ptr<IHttpGetRequest> Get(const std::string& url) override;
    std::shared_ptr<IHttpDownloadFileRequest> DownloadFile(const std::string& url,
                                                           const std::string& outputPath) override;

    static std::string BuildUrl(const std::string& url, const HttpTable& parameters);

private:
    // Defined in the .cpp file, so callers only see the request interfaces.
    class HttpGetRequest;
    class HttpDownloadFileRequest;

    // Also defined in the .cpp file, and therefore only usable there.
    template<typename Request>
    std::shared_ptr<Request> Make(const std::string& url);
    void WriteHeadersToRequest(HttpTable& headers) const;

    // Put before URLs that begin with "/".
    std::string Endpoint;
};

}
