/*
 * Asks the configured page with a HEAD request, which brings no body, and keeps the outcome for
 * GetConnectionStatus as well as returning it.
 */
#include "services/consent/NetworkStatusProvider.h"

#include "engine/net/Http.h"
#include "services/consent/UserConsentSettings.h"

namespace GameFlow {

engine::Task<InternetConnectionStatus> NetworkStatusProvider::CheckConnection() {
    const std::string& page = UserConsentSettings::Instance().connectionPage;
    const engine::HttpRequest request = {.address = page, .method = "HEAD", .longestWait = 5};
    const engine::HttpAnswer answer = co_await engine::Http::Send(request);
    // Without a success the status is NotConnected, so Unknown lasts only until the first check
    // has finished.
    _connectionStatus =
        answer.IsSuccess() ? InternetConnectionStatus::Connected : InternetConnectionStatus::NotConnected;
    co_return _connectionStatus;
}

}
