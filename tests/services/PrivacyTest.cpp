/*
 * Plays whole runs of the game to check what it tells others: it must not connect to the match
 * server before the player agrees, and neither the id of the device nor words for credentials may
 * appear in the journal or the errors. The first test points the game at a local socket and asks
 * whether anybody has connected. The second collects the lines of two runs and searches them
 * afterwards.
 */
#include "foundation/kinds/LevelType.h"
#include "tests/GameRunTest.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "devtools/DebugMatch.h"
#include "engine/device/Journal.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiGeneralWidget.h"
#include "foundation/windows/UiManager.h"
#include "ui/start/GDPRWindowController.h"

#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>

namespace GameFlow {

/// A server that never answers.
class SilentServer {
public:
    SilentServer() {
        _address.sin_family = AF_INET;
        _address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        socklen_t size = sizeof(_address);
        // Port 0 from the zeroed address lets the system pick a free port, and getsockname then
        // writes it back for GetAddress. The chain stops at the first call that fails.
        if (bind(_line, reinterpret_cast<sockaddr*>(&_address), size) || listen(_line, 1) ||
            getsockname(_line, reinterpret_cast<sockaddr*>(&_address), &size))
            throw std::runtime_error("No port is free");
    }
    SilentServer(const SilentServer&) = delete;
    ~SilentServer() { close(_line); }

    std::string GetAddress() const { return "http://127.0.0.1:" + std::to_string(ntohs(_address.sin_port)); }

    /// Whether somebody has connected since the last call.
    bool HasCaller() const {
        // The socket does not block, so accept returns -1 at once when nobody waits. One call
        // takes one connection off the queue.
        const int caller = accept(_line, nullptr, nullptr);
        return caller >= 0 && close(caller) == 0;
    }

private:
    const int _line = socket(AF_INET, SOCK_STREAM | SOCK_NONBLOCK, 0);
    sockaddr_in _address{};
};

class PrivacyTest : public engine::GameRunTest {};

TEST_F(PrivacyTest, TheMatchServerHearsOfNobodyWhoHasNotAgreed) {
    const SilentServer server;
    Run run(folder);
    run.game.device.options.server = server.GetAddress();
    // Without a stored answer the run begins like that of a new player, so the window has to
    // appear.
    run.game.device.store.Delete("cons");
    run.Start();
    run.Advance(3);
    EXPECT_FALSE(server.HasCaller());
    const auto windows = run.game.GetRoot().FindAllInChildren<GDPRWindowController>();
    ASSERT_EQ(windows.size(), 1u);
    windows.front()->acceptButton->onClick();
    run.Advance(4);
    EXPECT_TRUE(server.HasCaller());
}

TEST_F(PrivacyTest, ReportsDoNotIdentifyTheDevice) {
    std::string id;
    engine::Lines told;
    const auto play = [&](const char* window) {
        Run run(folder);
        id = StringExtension::ToLower(run.game.device.GetId());
        run.game.device.options.reachability = engine::Reachability::LocalNetwork;
        run.Start();
        run.Advance(0.2);
        CustomAdvertisingManager::Instance().ShowVideo(CustomAdPlacementType::FreeChest);
        DebugMatch::Start(LevelType::StoryLevel);
        run.Play(90);
        DebugMatch::End();
        UiManager::Instance().Get(window).Show();
        run.Advance(1);
        told.insert(told.end(), engine::Journal::GetLines().begin(), engine::Journal::GetLines().end());
    };
    play("ShopWindow");
    play("MainMenuSettingsPopup");
    EXPECT_GT(told.size(), 100u);
    // An empty id would be found at position 0 of any line. The count above guards against the
    // opposite, a search that passes because hardly anything was recorded.
    ASSERT_FALSE(id.empty());
    told.insert(told.end(), errors.begin(), errors.end());
    for (const std::string& line : told)
        for (const std::string& secret : {id, std::string("token"), std::string("password")})
            EXPECT_EQ(StringExtension::ToLower(line).find(secret), std::string::npos) << line;
}

}
