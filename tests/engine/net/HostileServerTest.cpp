/*
 * Connects SocketIo to server paths that misbehave on purpose, by flooding, sending bad frames or
 * falling silent, and checks what the handlers hear. RunUntil advances the loop in small steps
 * with real pauses between them, so that both the sockets and the server process get time, until a
 * condition on the collected events holds.
 */
#include "tests/EngineTest.h"
#include "tests/LocalServer.h"

#include "engine/net/SocketIo.h"

#include <list>
#include <unistd.h>

namespace engine {

class HostileServerTest : public EngineTest {
protected:
    void SetUp() override {
        if (!server.IsRunning())
            GTEST_SKIP() << "Node is not installed";
    }

    void RunUntil(const std::function<bool()>& condition) {
        for (int i = 0; i < 5000 && !condition(); ++i) {
            loop.Advance(0.001);
            usleep(1000);
        }
    }

    LocalServer server;
};

TEST_F(HostileServerTest, AFloodOfEventsIsReadInSeveralFrames) {
    SocketIo socket(server.GetAddress() + "/floods");
    int count = 0;
    int before = 0;
    int mostInAFrame = 0;
    socket.On("act", [&](const std::string&) { ++count; });
    RunUntil([&] {
        // The exchange returns the count of the previous check and stores the new one, so the
        // difference is what one Advance has delivered: 150 and then 350 events make 200.
        mostInAFrame = std::max(mostInAFrame, count - std::exchange(before, count));
        return count == 5000;
    });
    EXPECT_EQ(count, 5000);
    EXPECT_LE(mostInAFrame, 200);
}

TEST_F(HostileServerTest, TheErrorSaysWhyTheConnectionWasLost) {
    const std::map<std::string, std::string> reasons = {
        {"/wraps", "The server has sent an invalid frame"},
        {"/breaks", "Server returned nothing (no headers, no data)"},
        // These two are silent for a while before they disconnect, but not longer than they have announced.
        {"/pings-rarely", "io server disconnect"},
        {"/waits-long", "io server disconnect"},
    };
    std::map<std::string, std::string> heard;
    std::list<SocketIo> sockets;
    for (const auto& [address, reason] : reasons) {
        SocketIo& socket = sockets.emplace_back(server.GetAddress() + address);
        socket.On("disconnect", [&heard, address = address](const std::string& payload) {
            // Only the first reason of an address is kept, as emplace doesn't replace an entry.
            heard.emplace(address, payload);
        });
    }
    RunUntil([&] { return heard.size() == reasons.size(); });
    EXPECT_EQ(heard, reasons);
}

}
