/*
 * Checks which messages a lobby and a party send, by asking the server what it has heard. Make
 * connects an object to the shared socket, the test calls its methods, and AskServer fetches the
 * record as text. Because the texts are compared as a whole, the order of the calls and the exact
 * shape of each payload matter.
 */
#include "tests/GameTest.h"
#include "tests/LocalServer.h"
#include "unused/online/PalomirNetworkLobby.h"
#include "unused/online/PalomirNetworkParty.h"

#include <unistd.h>

namespace GameFlow {

class LobbyTest : public GameTest {
protected:
    void SetUp() override {
        if (!server.HasSockets())
            GTEST_SKIP() << "Node's packages are not here, and cannot be fetched now";
        socket.On(
            "heard", [this](const std::string& payload) { heard = payload; });
        ASSERT_TRUE(RunUntil([this] { return socket.IsConnected(); }));
    }

    // The condition may itself run frames, and it is evaluated once more after it has held, so it
    // must stay true when repeated.
    bool RunUntil(const std::function<bool()>& condition) {
        for (int frame = 0; frame < 1000 && !condition(); ++frame) {
            Advance(1);
            usleep(1000);
        }
        return condition();
    }

    /// Returns everything that the server has received so far.
    std::string AskServer() {
        // The old answer is dropped first, or the wait would end at once with an outdated record.
        // Without an answer in time the result is empty.
        heard.clear();
        socket.Emit("heard?");
        RunUntil([this] { return !heard.empty(); });
        return heard;
    }

    template<typename T>
    T& Make() {
        T& friends = game.loop.GetScene().GetRoot().Add<T>();
        friends.Construct(socket);
        friends.StartConnecting();
        return friends;
    }

    // The socket's initializer reads the server's address, so the server has to be declared before
    // it.
    LocalServer server;
    SocketIo socket{server.GetAddress() + "/socket.io/"};
    std::string heard;
};

TEST_F(LobbyTest, ALobbyIsForOneFriendAndOpensWhenTheFriendEnters) {
    PalomirNetworkLobby& lobby = Make<PalomirNetworkLobby>();
    // Three friends are named, but the message may contain just the first one.
    lobby.InviteToLobby({"a", "b", "c"});
    lobby.ConfirmInviteToLobby("tea");
    EXPECT_EQ(AskServer(), R"(["heard",[["lobby",{"mode":"1vs1","players":["a"]}],["enter",{"id":"tea"}]]])");
    socket.Emit("invite me");
    // The lobby sends its message in reply to an event from the server, which takes an unknown
    // number of frames, so the record is fetched repeatedly.
    EXPECT_TRUE(RunUntil([this] { return AskServer().find(R"(["create"])") != std::string::npos; }));
}

TEST_F(LobbyTest, APartyInvitesSeveralPlayersAndRevokesInvitations) {
    int created = 0;
    PalomirNetworkParty& party = Make<PalomirNetworkParty>();
    PalomirNetworkParty::OnPartyCreated.Add(&party, [&] { ++created; });
    party.CreateParty({"a"});
    party.InviteToParty({"a", "b"});
    party.RevokeFromParty({"b"});
    party.ConfirmInviteToParty("tea");
    party.LeaveParty();
    EXPECT_EQ(AskServer(), R"(["heard",[["createP",{"players":["a"]}],["inviteP","a","b"],["revokeP","b"],)"
                           R"(["confirmP",{"party":"tea"}],["leaveP"]]])");
    EXPECT_EQ(created, 1);
    // The party also remembers locally whom it has revoked.
    EXPECT_EQ(party.revokedPlayers, Lines{"b"});
}

}
