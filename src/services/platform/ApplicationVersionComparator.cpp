#include "services/platform/ApplicationVersionComparator.h"

#include "engine/net/Html.h"
#include "engine/net/Http.h"
#include "foundation/UrlContainer.h"

namespace GameFlow {

namespace {

/// Where the page of the shop has the version.
const std::vector<engine::Html::Step> VersionPath = {
    {4, "div", "hAyfc"}, {2, "span"}, {1, "div"}, {1, "span"}};

}

std::string ApplicationVersionComparator::GetCurrentAppVersion() {
    return GAME_VERSION;
}

engine::Task<std::string> ApplicationVersionComparator::GetOnlineAppVersion() {
    if (_onlineAppVersion.empty()) {
        const std::string& page = UrlContainer::Instance().androidMarketLink;
        const char* const inEnglish = page.find('?') == std::string::npos ? "?hl=en" : "&hl=en";
        const engine::HttpRequest request = {.address = page + inEnglish};
        const engine::HttpAnswer answer = co_await engine::Http::Send(request);
        if (answer.IsSuccess())
            _onlineAppVersion = engine::Html::FindText(answer.body, VersionPath).value_or("");
    }
    co_return _onlineAppVersion.empty() ? GetCurrentAppVersion() : _onlineAppVersion;
}

engine::Task<bool> ApplicationVersionComparator::IsCurrentGameVersionLatest() {
    co_return co_await GetOnlineAppVersion() == GetCurrentAppVersion();
}

}
