/*
 * Runs a match search against a local Node server and checks that it goes on when an opponent
 * leaves at once and ends with the back key. Waiting means polling: RunUntil draws frames until a
 * condition holds, and CountSearches asks the server itself for its count.
 */
#include "battle/online/WebsocketsManager.h"
#include "engine/device/Device.h"
#include "engine/net/Http.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "tests/GameTest.h"
#include "tests/LocalServer.h"
#include "ui/menu/online/MatchSearchPopup.h"
#include "ui/menu/VXWrapper.h"

#include <unistd.h>

namespace GameFlow {

class SearchTest : public GameTest {
protected:
    bool RunUntil(const std::function<bool()>& condition) {
        // The sleep leaves real time for the server to answer, so a wait that fails gives up after
        // 5000 frames and at least five seconds.
        for (int frame = 0; frame < 5000 && !condition(); ++frame) {
            Advance(1);
            usleep(1000);
        }
        return condition();
    }

    std::string CountSearches() {
        const Task<HttpAnswer> task = Http::Send({.address = server.GetAddress()});
        RunUntil([&] { return task.IsFinished(); });
        std::string body;
        // co_await needs a coroutine, so this one is called on the spot to copy the body out of
        // the answer.
        [](std::string& body, Task<HttpAnswer> task) -> Task<> { body = (co_await task).body; }(body, task);
        return body;
    }

    LocalServer server{"fleeting-server.js"};
};

TEST_F(SearchTest, GoesOnIfTheOpponentLeavesAtOnce) {
    if (!server.HasSockets())
        GTEST_SKIP() << "Node's packages are not here, and cannot be fetched now";
    Device::Get().options.server = server.GetAddress() + "/";  // As copied from a browser.
    ASSERT_TRUE(RunUntil([] { return WebsocketsManager::Instance().IsConnecting(); }));
    VXWrapper::StartGame(LevelType::Multiplayer);
    EXPECT_TRUE(RunUntil([this] { return CountSearches() == "5"; }));
    const Ref<MatchSearchPopup> search = UiManager::Instance().Get<MatchSearchPopup>();
    EXPECT_TRUE(search->IsActive());

    PressKey(SDLK_AC_BACK);
    EXPECT_TRUE(RunUntil([] { return WebsocketsManager::Instance().IsConnecting(); }));
    Advance(30);
    EXPECT_FALSE(search);
    // Closing the popup must not have started another search.
    EXPECT_EQ(CountSearches(), "5");
    EXPECT_EQ(errors.size(), 1u) << "one opponent has sent a wrong message";
}

}
