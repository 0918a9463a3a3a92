/*
 * Runs SocketIo against a real socket.io server and checks both the payloads and the order of the
 * connection's own events. Listen records the names of those events, and RunUntil drives the loop
 * until a condition holds. As the handlers belong to the socket and are forgotten when it is
 * closed, a test that opens it again has to call Listen again.
 */
#include "tests/EngineTest.h"
#include "tests/LocalServer.h"

#include "engine/net/SocketIo.h"

#include <unistd.h>

namespace engine {

struct MatchInfo {
    FIELDS(MatchInfo, void, tank, hats)
    std::string tank;
    std::vector<int> hats;
};

class SocketIoTest : public EngineTest {
protected:
    void SetUp() override {
        if (!server.HasSockets())
            GTEST_SKIP() << "Node's packages are not here, and cannot be fetched now";
        Listen();
    }

    void Listen() {
        for (const char* event :
             {"connect", "disconnect", "connect_error", "reconnecting", "reconnect", "error"})
            socket.On(
                event, [this, event](const std::string&) { events.push_back(event); });
    }

    // Returns whether the condition holds in the end. Expecting false therefore checks that
    // something doesn't happen during the whole time, which is at least the given number of
    // milliseconds.
    bool RunUntil(const std::function<bool()>& condition, int milliseconds = 5000) {
        for (int i = 0; i < milliseconds && !condition(); ++i) {
            loop.Advance(0.001);
            usleep(1000);
        }
        return condition();
    }

    // The order of these members matters: the socket needs the address of the server when it is
    // built, and it is destroyed before the events that its handlers write to.
    LocalServer server;
    Lines events;
    SocketIo socket{server.GetAddress() + "/socket.io/?deviceId=left"};
};

TEST_F(SocketIoTest, EventsAnswersAndLongTextsArrive) {
    Lines received;
    socket.On("act", [&](const std::string& payload) { received.push_back(payload); });
    socket.Emit("act", std::string("lost, as there is no connection yet"));
    ASSERT_TRUE(RunUntil([&] { return socket.IsConnected(); }));

    std::string answer;
    socket.EmitWithAnswer([&](const std::string& payload) { answer = payload; }, "match",
                          MatchInfo{"Dumpling", {}});
    socket.Emit("act", MatchInfo{"Kettle", {1, 2}});
    const std::string longText(300'000, 'x');
    socket.Emit("act", longText);
    // Two and not three, because the text emitted before the connection is dropped and not queued.
    // The first payload is thus the one with "Kettle".
    ASSERT_TRUE(RunUntil([&] { return received.size() == 2; }));
    EXPECT_EQ(answer, R"([{"player":"left","tank":"Dumpling"}])");
    EXPECT_EQ(received[0], R"(["act",{"tank":"Kettle","hats":[1,2]}])");
    EXPECT_EQ(received[1], "[\"act\",\"" + longText + "\"]");
    EXPECT_EQ(events, Lines{"connect"});

    // The server pings every 0.3 seconds, and disconnects clients that don't answer.
    EXPECT_FALSE(RunUntil([&] { return !socket.IsConnected(); }, 1000));
}

TEST_F(SocketIoTest, ALostConnectionIsMadeAgain) {
    ASSERT_TRUE(RunUntil([&] { return socket.IsConnected(); }));
    socket.Emit("drop me");
    // After a loss, "reconnect" comes before the second "connect", so listeners of either one hear
    // of the new connection.
    ASSERT_TRUE(RunUntil([&] { return events.size() == 5; }));
    EXPECT_EQ(events, (Lines{"connect", "disconnect", "reconnecting", "reconnect", "connect"}));
}

TEST_F(SocketIoTest, AClosedSocketForgetsItsHandlersAndCanBeOpenedAgain) {
    ASSERT_TRUE(RunUntil([&] { return socket.IsConnected(); }));
    socket.Close();
    EXPECT_EQ(events, (Lines{"connect", "disconnect"}));
    // A connection closed on purpose isn't made again by itself, unlike a lost one.
    EXPECT_FALSE(RunUntil([&] { return socket.IsConnected(); }, 200));
    socket.Open();
    Listen();
    ASSERT_TRUE(RunUntil([&] { return socket.IsConnected(); }));
    // Had Close kept the old handlers, the last "connect" would be here twice.
    EXPECT_EQ(events, (Lines{"connect", "disconnect", "connect"}));
}

TEST_F(SocketIoTest, AnErrorInAHandlerIsReportedAndTheConnectionStaysOpen) {
    ASSERT_TRUE(RunUntil([&] { return socket.IsConnected(); }));
    int count = 0;
    socket.On("act", [&](const std::string&) {
        ++count;
        throw std::runtime_error("spilled");
    });
    socket.Emit("act", 1);
    socket.Emit("act", 2);
    // The second event arrives although the handler threw at the first. Each throw adds one
    // "error" event and one entry in errors.
    ASSERT_TRUE(RunUntil([&] { return count == 2; }));
    EXPECT_EQ(events, (Lines{"connect", "error", "error"}));
    EXPECT_EQ(errors.size(), 2u);
    EXPECT_TRUE(socket.IsConnected());
}

}
