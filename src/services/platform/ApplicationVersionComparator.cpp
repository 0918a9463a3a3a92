/*
 * Compares the version built into the game with the one read from the store's page. Initialize
 * must run before the first online request, since only it sets the package name used in the page's
 * address.
 */
#include "services/platform/ApplicationVersionComparator.h"

#include "engine/net/Html.h"
#include "engine/net/Http.h"
#include "foundation/UrlContainer.h"

namespace GameFlow {

namespace {

/// The path to the version number in the HTML of the store's page.
const std::vector<engine::Html::Step> VersionPath = {
    {4, "div", "hAyfc"}, {2, "span"}, {1, "div"}, {1, "span"}};

}

void ApplicationVersionComparator::Initialize() {
    _currentAppVersion = GAME_VERSION;
    _packageName = InstalledPackage;
}

std::string ApplicationVersionComparator::GetCurrentAppVersion() {
    if (_currentAppVersion.empty())
        _currentAppVersion = GAME_VERSION;
    return _currentAppVersion;
}

engine::Task<std::string> ApplicationVersionComparator::GetOnlineAppVersion() {
    // A version once found is kept, so later calls send no request. After a failed request, or a
    // page without the path, this stays empty and the next call asks again.
    if (_onlineAppVersion.empty()) {
        const engine::HttpRequest request = {.address = UrlContainer::Instance().androidAppPages +
                                                        "?id=" + _packageName + "&hl=en"};
        const engine::HttpAnswer answer = co_await engine::Http::Send(request);
        if (answer.IsSuccess())
            _onlineAppVersion = engine::Html::FindText(answer.body, VersionPath).value_or("");
    }
    co_return _onlineAppVersion.empty() ? GetCurrentAppVersion() : _onlineAppVersion;
}

engine::Task<bool> ApplicationVersionComparator::IsCurrentGameVersionLatest() {
    // Tests for equality, not order: 1.3 installed and 1.2 in the store gives false too. If the
    // store can't be read, both sides are the installed version and the result is true.
    co_return co_await GetOnlineAppVersion() == GetCurrentAppVersion();
}

}
