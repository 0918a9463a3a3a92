/*
 * Sends requests through Http::Send and turns the answers into response objects. The client only
 * builds request objects, and nothing is sent until SendAsync is called on one. SendAsync then
 * joins the URL and parameters, waits for the answer and, for a download, writes the body to a
 * file. An answer with an error code is returned as a response, whereas a missing answer throws.
 */
#include "unused/http/WebRequestHttpClient.h"

#include "engine/core/Wait.h"
#include "engine/net/Http.h"
#include "unused/http/HttpExtensions.h"

#include <cstdio>
#include <fstream>
#include <stdexcept>

namespace GameFlow {

namespace {

constexpr double SecondsBetweenLooks = 0.1;

// Stops the sending however the coroutine is left, also when the wait throws because of a
// cancellation. It must be declared after the task it refers to, so that it is destroyed first.
struct StopAtEnd {
    const Task<HttpAnswer>& sending;
    ~StopAtEnd() { sending.Stop(); }
};

/// Waits for the answer in short steps, so that a cancellation takes effect soon.
Task<HttpAnswer> SendWebRequestAsync(std::string address, HttpTable headers, CancelToken cancellation) {
    // The parameters are taken by value, so the coroutine keeps its own copies while it waits.
    HttpRequest request{.address = std::move(address)};
    for (const auto& [name, value] : headers)
        request.headers[name] = value;
    const Task<HttpAnswer> sending = Http::Send(std::move(request));
    const StopAtEnd stopAtEnd{sending};
    while (!sending.IsFinished())
        co_await cancellation.Add(RealSeconds(SecondsBetweenLooks));
    HttpAnswer answer = co_await sending;
    // Only a missing answer throws. An unsuccessful code is passed on, and callers test it
    // themselves.
    if (answer.result != HttpResult::Answered)
        throw std::runtime_error("Network or http exception");
    co_return answer;
}

HttpHeaders GetResponseHeaders(const HttpAnswer& answer) {
    HttpHeaders headers = answer.headers;
    // Strips the quotes around the tag, so "abc" in quotes becomes plain abc. A tag of nothing but
    // quotes becomes empty, because npos + 1 is 0.
    if (headers.contains("ETag")) {
        std::string& tag = headers["ETag"];
        tag.erase(0, tag.find_first_not_of('"'));
        tag.erase(tag.find_last_not_of('"') + 1);
    }
    return headers;
}

/// Writes a file. Writes to another file first, so that an existing file is only replaced by a complete one.
void WriteFile(const std::string& path, const std::string& content) {
    const std::string part = path + ".part";
    // The flush makes a failed write show in the stream's state. The temporary stream closes the
    // file at the end of this statement, so it is closed before it is renamed.
    const bool isWhole = bool(
        std::ofstream(part, std::ios::binary).write(content.data(), std::streamsize(content.size())).flush());
    if (!isWhole || std::rename(part.c_str(), path.c_str()) != 0) {
        std::remove(part.c_str());
        throw std::runtime_error("Cannot write " + path);
    }
}

}

std::optional<std::string> IHttpResponse::GetETag() const {
    return HttpResponseExtensions::GetHeader(*this, "ETag");
}

// A request may be destroyed while SendAsync waits, so SendAsync doesn't read its fields afterwards.

class WebRequestHttpClient::HttpGetRequest : public IHttpGetRequest {
public:
    Task<IHttpGetResponse> SendAsync(CancelToken cancellation) override {
        HttpAnswer answer = co_await SendWebRequestAsync(BuildUrl(Url, Parameters), Headers, cancellation);
        co_return IHttpGetResponse{{answer.code, GetResponseHeaders(answer)}, std::move(answer.body)};
    }
};

class WebRequestHttpClient::HttpDownloadFileRequest : public IHttpDownloadFileRequest {
public:
    Task<IHttpDownloadFileResponse> SendAsync(CancelToken cancellation) override {
        const std::string path = OutputPath;
        const HttpAnswer answer =
            co_await SendWebRequestAsync(BuildUrl(Url, Parameters), Headers, cancellation);
        // An unsuccessful answer leaves the file as it was. The response names the path even then,
        // so callers must look at ResponseCode.
        if (answer.IsSuccess())
            WriteFile(path, answer.body);
        co_return IHttpDownloadFileResponse{{answer.code, GetResponseHeaders(answer)}, path};
    }
};

WebRequestHttpClient::WebRequestHttpClient(std::string endpoint) : Endpoint(std::move(endpoint)) {
    Endpoint.erase(Endpoint.find_last_not_of('/') + 1);
}

std::shared_ptr<IHttpGetRequest> WebRequestHttpClient::Get(const std::string& url) {
    return Make<HttpGetRequest>(url);
}

std::shared_ptr<IHttpDownloadFileRequest> WebRequestHttpClient::DownloadFile(const std::string& url,
                                                                             const std::string& outputPath) {
    const auto request = Make<HttpDownloadFileRequest>(url);
    request->OutputPath = outputPath;
    return request;
}

// Makes a request to a URL. Other servers don't get the client's headers, since these may contain a password.
template<typename Request>
std::shared_ptr<Request> WebRequestHttpClient::Make(const std::string& url) {
    const auto request = std::make_shared<Request>();
    // Needs a client that is owned by a shared_ptr, otherwise this throws. The request then keeps
    // the client alive.
    request->HttpClient = shared_from_this();
    request->Url = url;
    if (url.starts_with('/')) {
        request->Url = Endpoint + url;
        WriteHeadersToRequest(request->Headers);
    }
    return request;
}

void WebRequestHttpClient::WriteHeadersToRequest(HttpTable& headers) const {
    // Copies the headers as they are now. Later changes to the client's headers don't reach
    // requests that were already made.
    for (const auto& [name, value] : Headers)
        headers[name] = value;
}

std::string WebRequestHttpClient::BuildUrl(const std::string& url, const HttpTable& parameters) {
    std::string address = url;
    // The first parameter follows "?", the others "&": "/a" with x=1 and y=2 gives "/a?x=1&y=2".
    // Without parameters the URL stays unchanged.
    char separator = '?';
    for (const auto& [name, value] : parameters) {
        address += separator + name + "=" + value;
        separator = '&';
    }
    return address;
}

}
