/*
 * Runs web requests on libcurl's multi interface, without blocking the game. Http::Send keeps a
 * Transfer in its coroutine and asks it once per frame whether it is done. That call drives all
 * requests at once, while libcurl's callbacks fill each Transfer's answer. Connections, cookies
 * and settings are shared by all requests, and the cookies are written to their file when an
 * answer sets new ones.
 */
#include "engine/net/Http.h"

#include "engine/core/Wait.h"
#include "engine/net/Connect.h"

#include <algorithm>
#include <curl/curl.h>
#include <filesystem>
#include <memory>
#include <stdexcept>
#include <strings.h>

namespace engine {

namespace {

// In bytes: 64 * 1048576 = 67108864. TakeBody ends a request whose body would grow beyond this.
constexpr std::size_t LongestBody = 64 << 20;

HttpSettings settings;

/// All requests share these connections, which stay open for a while.
CURLM* GetConnections() {
    // Created at the first call, so the connection limit is read from the settings just once here.
    // Http::Use must set it again for later changes.
    static const std::unique_ptr<CURLM, decltype(&curl_multi_cleanup)> connections = [] {
        curl_global_init(CURL_GLOBAL_DEFAULT);
        CURLM* multi = curl_multi_init();
        curl_multi_setopt(multi, CURLMOPT_MAX_HOST_CONNECTIONS, long(settings.connectionsPerServer));
        return std::unique_ptr<CURLM, decltype(&curl_multi_cleanup)>(multi, curl_multi_cleanup);
    }();
    return connections.get();
}

/// Returns the cookies, which all requests share.
CURLSH* GetCookies() {
    static const std::unique_ptr<CURLSH, decltype(&curl_share_cleanup)> cookies = [] {
        CURLSH* share = curl_share_init();
        curl_share_setopt(share, CURLSHOPT_SHARE, CURL_LOCK_DATA_COOKIE);
        return std::unique_ptr<CURLSH, decltype(&curl_share_cleanup)>(share, curl_share_cleanup);
    }();
    return cookies.get();
}

/// Lets libcurl read or write the cookie file. Only the player can read it, because cookies may be secret.
void KeepCookies(CURLoption file, const char* command) {
    // This handle sends nothing. It only gives libcurl access to the shared cookies, so that the
    // command works on those.
    const std::unique_ptr<CURL, decltype(&curl_easy_cleanup)> handle(curl_easy_init(), curl_easy_cleanup);
    curl_easy_setopt(handle.get(), CURLOPT_SHARE, GetCookies());
    curl_easy_setopt(handle.get(), file, settings.cookieFile.c_str());
    curl_easy_setopt(handle.get(), CURLOPT_COOKIELIST, command);
    std::error_code noFile;
    std::filesystem::permissions(settings.cookieFile,
                                 std::filesystem::perms::owner_read | std::filesystem::perms::owner_write,
                                 noFile);
}

void SaveCookies() {
    if (settings.cookieFile.empty())
        return;
    KeepCookies(CURLOPT_COOKIEJAR, "FLUSH");
    std::error_code noFile;
    // If the file can't be read, file_size returns the largest possible number, which would look
    // like too many cookies. Therefore noFile is checked as well, after the call has set it.
    if (std::filesystem::file_size(settings.cookieFile, noFile) > settings.largestCookies && !noFile) {
        // Deletes the cookies in memory first, then writes the empty list over the file. Otherwise
        // the next save would bring them all back.
        KeepCookies(CURLOPT_COOKIEJAR, "ALL");
        KeepCookies(CURLOPT_COOKIEJAR, "FLUSH");
    }
}

/// A request in progress. Destroying this object cancels it.
class Transfer {
public:
    explicit Transfer(const HttpRequest& request);
    // libcurl holds the address of this object for its callbacks, so the object must stay where it
    // is.
    Transfer(const Transfer&) = delete;
    ~Transfer();

    bool IsDone();
    HttpAnswer& GetAnswer() { return _answer; }

private:
    static std::size_t TakeBody(const char* data, std::size_t, std::size_t size, void* transfer);
    static std::size_t TakeHeader(const char* data, std::size_t, std::size_t size, void* transfer);
    void Finish(CURLcode code);

    CURL* _handle = curl_easy_init();
    curl_slist* _headers = nullptr;
    HttpAnswer _answer;
    bool _isDone = false;
};

Transfer::Transfer(const HttpRequest& request) {
    CURLM* connections = GetConnections();
    const auto set = [this](CURLoption option, auto value) { curl_easy_setopt(_handle, option, value); };
    // Must come before the other options, because it also sets a proxy, which the next line
    // replaces with the one from the settings.
    Connect(_handle, request.address, request.longestConnect);
    set(CURLOPT_PROXY, settings.proxy.c_str());
    set(CURLOPT_FOLLOWLOCATION, long(request.followsRedirects));
    set(CURLOPT_MAXREDIRS, 5L);
    set(CURLOPT_TIMEOUT_MS, long(request.longestWait * 1000));
    set(CURLOPT_MAXAGE_CONN, long(settings.longestIdle));
    set(CURLOPT_FORBID_REUSE, long(!settings.keepsConnections));
    if (settings.keepsCookies) {
        set(CURLOPT_SHARE, GetCookies());
        set(CURLOPT_COOKIEFILE, "");  // Switches cookies on for this request.
    }
    set(CURLOPT_ACCEPT_ENCODING, "");

    // With HEAD as a mere custom method name, libcurl would still wait for a body that never
    // comes.
    if (request.method == "HEAD")
        set(CURLOPT_NOBODY, 1L);
    else
        set(CURLOPT_CUSTOMREQUEST, request.method.c_str());
    // POST and PUT announce a length even if the body is empty. The size must be set before the
    // body: libcurl then copies exactly that many bytes, instead of stopping at the first null
    // byte.
    if (!request.body.empty() || request.method == "POST" || request.method == "PUT") {
        set(CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(request.body.size()));
        set(CURLOPT_COPYPOSTFIELDS, request.body.c_str());
    }
    for (const auto& [name, value] : request.headers)
        _headers = curl_slist_append(_headers, (name + ": " + value).c_str());
    set(CURLOPT_HTTPHEADER, _headers);

    set(CURLOPT_WRITEFUNCTION, &Transfer::TakeBody);
    set(CURLOPT_WRITEDATA, this);
    set(CURLOPT_HEADERFUNCTION, &Transfer::TakeHeader);
    set(CURLOPT_HEADERDATA, this);
    set(CURLOPT_PRIVATE, this);
    // From here on libcurl knows the request, but it makes progress only when some Transfer calls
    // curl_multi_perform in IsDone.
    curl_multi_add_handle(connections, _handle);
}

// The order matters: the request must leave the shared connections before its handle is freed, and
// libcurl uses the header list without copying it, so that goes last.
Transfer::~Transfer() {
    curl_multi_remove_handle(GetConnections(), _handle);
    curl_easy_cleanup(_handle);
    curl_slist_free_all(_headers);
}

// Also handles the results of other requests, because libcurl reports them all in one place.
bool Transfer::IsDone() {
    int count = 0;
    if (!_isDone)
        curl_multi_perform(GetConnections(), &count);
    // libcurl hands out each message only once. It must reach the Transfer that it belongs to,
    // found through CURLINFO_PRIVATE, or that one would wait forever.
    while (const CURLMsg* message = curl_multi_info_read(GetConnections(), &count)) {
        char* transfer = nullptr;
        curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &transfer);
        reinterpret_cast<Transfer*>(transfer)->Finish(message->data.result);
    }
    return _isDone;
}

// Without CURLE_OK the result stays Failed, unless time ran out. The answer may then still hold a
// code, headers and part of a body.
void Transfer::Finish(CURLcode code) {
    _isDone = true;
    if (code == CURLE_OK) {
        _answer.result = HttpResult::Answered;
        if (_answer.headers.contains("set-cookie"))
            SaveCookies();
        return;
    }
    _answer.error = curl_easy_strerror(code);
    if (code == CURLE_OPERATION_TIMEDOUT) {
        // Stays 0 until the connection is ready for the request. With the default limits, a server
        // that can't be reached gives ConnectionTimedOut after 20 seconds, and one that connects
        // but doesn't finish its answer gives TimedOut after 60.
        curl_off_t connected = 0;
        curl_easy_getinfo(_handle, CURLINFO_PRETRANSFER_TIME_T, &connected);
        _answer.result = connected ? HttpResult::TimedOut : HttpResult::ConnectionTimedOut;
    }
}

std::size_t Transfer::TakeBody(const char* data, std::size_t, std::size_t size, void* transfer) {
    std::string& body = static_cast<Transfer*>(transfer)->_answer.body;
    // Returning less than size makes libcurl end the request with an error, so Finish leaves the
    // result at Failed.
    if (body.size() + size > LongestBody)
        return 0;
    body.append(data, size);
    return size;
}

// Called for each line. The first contains the status code. After a redirect, only the last answer counts.
std::size_t Transfer::TakeHeader(const char* data, std::size_t, std::size_t size, void* transfer) {
    Transfer& self = *static_cast<Transfer*>(transfer);
    const std::string line(data, size);
    const std::size_t colon = line.find(':');
    if (line.starts_with("HTTP/")) {
        long code = 0;
        curl_easy_getinfo(self._handle, CURLINFO_RESPONSE_CODE, &code);
        self._answer.code = int(code);
        self._answer.headers.clear();
    } else if (colon != std::string::npos) {
        // For "ETag: abc\r\n" the value is "abc". For "ETag:\r\n" begin and end are both 5, so the
        // value is empty.
        const std::size_t begin = line.find_first_not_of(" \t", colon + 1);
        const std::size_t end = line.find_last_not_of(" \t\r\n") + 1;
        // If a name comes twice, the last value wins. For Set-Cookie this loses no cookies,
        // because libcurl reads those itself.
        self._answer.headers[line.substr(0, colon)] = begin < end ? line.substr(begin, end - begin) : "";
    }
    return size;
}

}

// Names that differ only in case count as the same key, which Finish relies on when it looks for
// "set-cookie".
bool IgnoresCase::operator()(const std::string& one, const std::string& other) const {
    return strcasecmp(one.c_str(), other.c_str()) < 0;
}

Task<HttpAnswer> Http::Send(HttpRequest request) {
    // A line break in a header would begin another header.
    for (const auto& [name, value] : request.headers)
        if ((name + value).find_first_of("\r\n") != std::string::npos)
            throw std::invalid_argument("The header " + name + " has more than one line");
    // Lives in the coroutine, so the request is cancelled when the coroutine is destroyed while
    // waiting.
    Transfer transfer(request);
    while (!transfer.IsDone())
        co_await NextFrame();
    // GetAnswer returns a reference, so without the move the whole body would be copied.
    co_return std::move(transfer.GetAnswer());
}

void Http::Use(HttpSettings newSettings) {
    // Comes first, because KeepCookies reads the file name from here. Running requests keep the
    // options that their Transfer has already set.
    settings = std::move(newSettings);
    curl_multi_setopt(GetConnections(), CURLMOPT_MAX_HOST_CONNECTIONS, long(settings.connectionsPerServer));
    if (settings.keepsCookies && !settings.cookieFile.empty())
        KeepCookies(CURLOPT_COOKIEFILE, "RELOAD");
}

std::string Http::ToForm(const std::map<std::string, std::string>& fields) {
    const auto escape = [](const std::string& text) {
        const std::unique_ptr<char, decltype(&curl_free)> escaped(
            curl_easy_escape(nullptr, text.data(), int(text.size())), curl_free);
        return std::string(escaped.get());
    };
    std::string form;
    // Fields come in the order of their names: level 3 and name Zoë give "level=3&name=Zo%C3%AB".
    // Each field adds at least "=", so the form is empty only before the first one.
    for (const auto& [name, value] : fields)
        form += (form.empty() ? "" : "&") + escape(name) + "=" + escape(value);
    return form;
}

}
