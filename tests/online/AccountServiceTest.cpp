/*
 * Tests the account code against a small local server that runs as a process of its own. The
 * fixture points the login at that server, counts logins, collects the codes of refused requests
 * and gathers all messages in a log. Most tests call LogIn first, may then use Ask to switch the
 * server to another behaviour, start requests and wait with RunUntil. GetRequests returns what the
 * server has been asked, so a test can check what was really sent as well as what the client
 * stored.
 */
#include "engine/device/Device.h"
#include "foundation/CustomDebug.h"
#include "foundation/JsonConvert.h"
#include "foundation/kinds/TankType.h"
#include "online/AccountManager.h"
#include "online/HTTPRequestManager.h"
#include "online/ServerMapManager.h"
#include "progress/gifts/GarageBoxManager.h"
#include "tests/GameTest.h"
#include "tests/LocalServer.h"

#include <algorithm>
#include <unistd.h>

namespace GameFlow {

class AccountServiceTest : public GameTest {
protected:
    void SetUp() override {
        // The server needs Node, so without it the tests are skipped and do not fail.
        if (!server.IsRunning())
            GTEST_SKIP() << "Node is not installed";
        CustomDebug::onMessage = [this](const std::string&, const std::string& text) { log += text + '\n'; };
        login.server_URL = server.GetAddress() + "/";
        HTTPRequestManager::OnSuccessfulLogin.Add(
            &login, [this] { ++logins; });
        // An error without a code is recorded as an empty string, so it still counts as a refusal.
        HTTPRequestManager::OnResponseError.Add(&login, [this](const ErrorResponseMessage& error) {
            refusals.push_back(error.code.value_or(""));
        });
    }

    // Runs after each test and checks the whole log, including the collected errors. The tokens of
    // the test server contain the word "secret", so any token written to a message makes the test
    // fail. The message handler is replaced first, because it captures this fixture.
    void TearDown() override {
        CustomDebug::onMessage = {};
        for (const std::string& error : errors)
            log += error + '\n';
        EXPECT_EQ(log.find("secret"), std::string::npos) << log;
    }

    // Lets the game run until the condition holds, for at most 500 frames. The pause of a
    // millisecond per frame gives the server process real time to answer. When the condition must
    // stay false, this waits for all 500 frames, which is how some tests prove that nothing
    // happens. The condition is evaluated once more at the end, so it must not have side effects
    // that count.
    bool RunUntil(const std::function<bool()>& condition) {
        for (int frame = 0; frame < 500 && !condition(); ++frame) {
            Advance(1);
            usleep(1000);
        }
        return condition();
    }

    std::string Ask(const char* path) {
        const Task<HttpAnswer> task = Http::Send({.address = server.GetAddress() + path});
        RunUntil([&] { return task.IsFinished(); });
        std::string body;
        // Reads the body in a small coroutine, because this function itself cannot use co_await.
        // The task has finished by now, so there is nothing left to wait for. The task and the
        // body are parameters and not captures, since captures would live in the temporary lambda
        // and not in the coroutine.
        [](std::string& body, Task<HttpAnswer> task) -> Task<> { body = (co_await task).body; }(body, task);
        return body;
    }
    Lines GetRequests() { return JsonConvert::DeserializeObject<Lines>(Ask("/asked")); }

    // Waits for the count of exactly 1, so a test that logs in a second time has to set `logins`
    // back to 0 first.
    void LogIn() {
        login.Initialize();
        ASSERT_TRUE(RunUntil([this] { return logins == 1; }));
    }

    LocalServer server{"account-server.js"};
    HTTPRequestManager& login = HTTPRequestManager::Instance();
    AccountManager& account = AccountManager::Instance();
    int logins = 0;
    Lines refusals;
    std::string log;
};

TEST_F(AccountServiceTest, ANewPlayerGetsAnAccountAndTheListsOfTheShop) {
    int lists = 0;
    ServerMapManager& shop = ServerMapManager::Instance();
    ServerMapManager::OnServerMapsInitialized.Add(&shop, [&] { ++lists; });
    LogIn();
    EXPECT_TRUE(RunUntil([&] { return lists == 1; }));
    Lines requests = GetRequests();
    // This has to stop the test if it fails, because the sort below skips the first two entries
    // and needs them to exist.
    ASSERT_EQ(requests.size(), 5);
    // The lists of chests, tanks and weapons are requested at the same time, so they arrive in any order.
    std::sort(requests.begin() + 2, requests.end());
    EXPECT_EQ(requests, (Lines{"POST /v1/login/ZELKA/anonymous/register", "GET /v1/ws-token",
                               "GET /v1/purchase/shop/chests", "GET /v1/purchase/shop/tanks",
                               "GET /v1/purchase/shop/weapons"}));
    EXPECT_EQ(shop.Chests.front().OpenTimeInSeconds(), 1);
    EXPECT_EQ(login.GetXAuthToken(), "secret-access-1");
    EXPECT_EQ(login.GetAnonymousID(), "nobody7");
    const std::string stored = Store::Get().GetText("x_auth_token");
    EXPECT_FALSE(stored.empty());
    // The token is stored, but not in its plain form.
    EXPECT_EQ(stored.find("secret"), std::string::npos);

    login.Initialize();
    Advance(30);
    EXPECT_EQ(GetRequests().size(), 5) << "the player has an account already";

    login.UpdateTokens([](bool) {});
    // Renewing the tokens counts as a login and leads to five more requests, 5 + 5 = 10, as the
    // lists are loaded again.
    EXPECT_TRUE(RunUntil([this] { return GetRequests().size() == 10; }));
    Advance(30);
    EXPECT_EQ(lists, 1) << "a later login replaces the lists silently";
}

TEST_F(AccountServiceTest, DevelopersCanSwitchTheLoginOff) {
    // The flag is static and is reset right after the call, so it neither blocks the login below
    // nor reaches other tests. The first Initialize must send nothing, and must not keep the
    // second one from registering.
    HTTPRequestManager::playWithoutNetwork = true;
    login.Initialize();
    HTTPRequestManager::playWithoutNetwork = false;
    LogIn();
    EXPECT_EQ(std::ranges::count(GetRequests(), "POST /v1/login/ZELKA/anonymous/register"), 1);
}

TEST_F(AccountServiceTest, RequestsReadAndChangeTheAccount) {
    LogIn();
    int answers = 0;
    // The answer comes as a pointer and is not looked at here; the tests below only wait for the
    // number of calls.
    const OnRequestFinished count = [&](HTTPRequest&, const HttpAnswer*) { ++answers; };
    account.GetMultiplayerUserInfo(count);
    ASSERT_TRUE(RunUntil([&] { return answers == 1; }));
    EXPECT_EQ(account.GetUser().nickname_ZELKA, "Kettle");
    EXPECT_EQ(account.GetUser().weapons, std::nullopt);
    EXPECT_EQ(account.GetGamecenterId(), "gc7");
    account.MakeTankPurchase(TankType::T34, "coins", count);
    ASSERT_TRUE(RunUntil([&] { return answers == 2; }));
    EXPECT_EQ(account.GetUser().level, 4);
    // No callback is passed, so the test waits for the new level in the stored user instead.
    account.PutMultiplayerUserInfo({{"level", Yaml::FromNumber(5LL)}, {"name", Yaml::FromText("5")}}, {});
    ASSERT_TRUE(RunUntil([&] { return account.GetUser().level == 5; }));
    // The number is sent without quotes and the text "5" with them, so the types survive the way
    // into JSON.
    EXPECT_EQ(GetRequests().back(), R"(PUT /v1/users/player7 {"level":5,"name":"5"})");
    account.UpdateUserNickname("Zoë", count);
    ASSERT_TRUE(RunUntil([&] { return answers == 3; })) << "this callback is called even after a failure";
    // The letter ë has two bytes in UTF-8, C3 and AB, and each is escaped on its own.
    EXPECT_EQ(GetRequests().back(), "PUT /v1/users/nickname nickname=Zo%C3%AB");
    account.UpdateUserNickname("Kettle", {});
    EXPECT_TRUE(RunUntil([&] { return GetRequests().back().ends_with("Kettle"); }));
    // The server has seen the request, but its answer may still be on the way; a few more frames
    // let the empty callback get its turn.
    Advance(5);
    EXPECT_EQ(errors, Lines{}) << "the callback may be empty";

    account.StartChestTimer("old-old-box8", count);
    EXPECT_TRUE(RunUntil([&] { return answers == 4; })) << "two redirects on the same server";

    account.GetFriendsList(count);
    account.StartChestTimer("moved", count);
    // Neither of the two requests may call its callback, so the count has to stay at 4 until
    // RunUntil gives up.
    EXPECT_FALSE(RunUntil([&] { return answers > 4; })) << "an answer 404, and a redirect to another server";
    for (const std::string& request : GetRequests())
        EXPECT_FALSE(request.starts_with("elsewhere"));
}

TEST_F(AccountServiceTest, TheGarageShowsTheBoxesOfTheAccount) {
    GarageBoxManager& boxes = GarageBoxManager::Instance();
    LogIn();
    const ServerMapManager& shop = ServerMapManager::Instance();
    // The boxes below name a kind of chest from the shop, so the lists have to be there first.
    ASSERT_TRUE(
        RunUntil([&] { return !shop.Tanks.empty() && !shop.Chests.empty() && !shop.Weapons.empty(); }));
    MultiplayerUser user;
    user.serverTime = "2030-05-01T12:00:00Z";
    user.chests = {{"box7", "small", "TEMPORARY", "2030-05-01T12:01:40Z"},
                   {"box8", "small", "TEMPORARY", "?"}};
    account.SetUser(std::make_shared<const MultiplayerUser>(user));
    EXPECT_EQ(boxes.InitializeBoxWithNumber(0).state, GarageBoxState::Timer);
    // The first box opens at 12:01:40 and the server's time is 12:00:00, which leaves 100 seconds.
    // The time of the device plays no part in this.
    EXPECT_NEAR(boxes.GetTimer().GetTimerInSeconds(), 100, 1);
    // A time that cannot be read leaves the box waiting and does not start a timer.
    EXPECT_EQ(boxes.InitializeBoxWithNumber(1).state, GarageBoxState::Waiting);
    // The first box is opened before the timer of the second one is started.
    boxes.ChangeStateByBoxNumber(0, GarageBoxState::Open);
    boxes.StartTimerWithBoxNumber(1);
    EXPECT_TRUE(RunUntil([&] { return boxes.InitializeBoxWithNumber(1).state == GarageBoxState::Timer; }));
    // Box number 1 is translated into the id that the account gave it, "box8".
    EXPECT_EQ(GetRequests().back(), "GET /v1/ZELKA/chest/timer/box8");
}

TEST_F(AccountServiceTest, RenewsAnExpiredTokenAndRepeatsTheRequest) {
    LogIn();
    // Makes the server forget the access token, so the next requests are refused until the token
    // is renewed.
    Ask("/forget");
    int answers = 0;
    const OnRequestFinished count = [&](HTTPRequest&, const HttpAnswer* response) {
        ++answers;
        // The callers see only the successful repetition and not the refusal before it.
        EXPECT_EQ(response->code, 200);
    };
    account.GetMultiplayerUserInfo(count);
    account.GetTanksList(count);
    EXPECT_TRUE(RunUntil([&] { return answers == 2; }));
    EXPECT_EQ(login.GetXAuthToken(), "secret-access-2");
    const auto isRefresh = [](const std::string& request) {
        return request.find("get-new-tokens") != std::string::npos;
    };
    const auto refreshes = std::ranges::count_if(GetRequests(), isRefresh);
    EXPECT_TRUE(refreshes == 2 || refreshes == 1) << "the second request may already use the new token";
    // One login comes from LogIn, and each renewal reports another one.
    EXPECT_EQ(logins, 1 + refreshes);
    // Once with the old token and once with the new one.
    EXPECT_EQ(std::ranges::count(GetRequests(), "GET /v1/users/player7"), 2);
    EXPECT_EQ(refusals, Lines{});
}

TEST_F(AccountServiceTest, LogsThePlayerOutIfTheServiceRefusesNewTokens) {
    LogIn();
    Ask("/forget");
    // After the second call the server refuses the refresh token as well, so no renewal can
    // succeed. These calls also empty the list of requests, which is why the list below starts
    // after the login.
    Ask("/forget");
    account.SetFacebookId("fb7");
    login.SetFacebookToken("secret-friend");
    account.GetMultiplayerUserInfo({});
    EXPECT_TRUE(RunUntil([&] { return !refusals.empty(); }));
    Advance(30);
    // Only the refusal of the renewal is reported, and the first request is not repeated after it.
    EXPECT_EQ(refusals, Lines{"TOKEN_EXPIRED"});
    EXPECT_EQ(GetRequests(),
              (Lines{"GET /v1/users/player7", "GET /v1/get-new-tokens/secret-refresh-1/ZELKA"}));
    // Joins seven values, so the comparison with an empty text shows that each of them was
    // cleared.
    EXPECT_EQ(login.GetXAuthToken() + login.GetRefreshToken() + login.GetFacebookToken() +
                  login.GetOwnerPlayerAccountID() + login.GetAnonymousID() + account.GetFacebookId() +
                  account.GetGamecenterId(),
              "");

    logins = 0;
    LogIn();
    Ask("/disturb/404/UNKNOWN_TOKEN");
    login.UpdateTokens([](bool) {});
    // The token changes while the renewal with the old one is still under way. The refusal then
    // belongs to a token that is no longer in use, so the new one has to stay.
    login.SetRefreshToken("secret-refresh-9");
    EXPECT_TRUE(RunUntil([&] { return refusals.size() == 2; }));
    EXPECT_EQ(login.GetRefreshToken(), "secret-refresh-9") << "only the token before it is refused";
    // The same refusal now concerns the current token, and this time it is cleared.
    login.UpdateTokens([](bool) {});
    EXPECT_TRUE(RunUntil([&] { return refusals.size() == 3; }));
    EXPECT_EQ(login.GetRefreshToken(), "") << "the service no longer knows the player";
}

TEST_F(AccountServiceTest, RepeatsARequestOnlyOnce) {
    LogIn();
    // From now on the server refuses the request even with a renewed token, which could otherwise
    // lead to an endless cycle of renewals.
    Ask("/be-stern");
    account.GetMultiplayerUserInfo({});
    const auto countTries = [this] { return std::ranges::count(GetRequests(), "GET /v1/users/player7"); };
    EXPECT_TRUE(RunUntil([&] { return countTries() == 2; }));
    Advance(100);
    const std::size_t requests = GetRequests().size();
    // Looks at requests of every kind, so renewals that go on without repeating the request would
    // be noticed too.
    EXPECT_FALSE(RunUntil([&] { return GetRequests().size() > requests; }));
    EXPECT_EQ(countTries(), 2);
}

TEST_F(AccountServiceTest, AnswersFromOtherServersDoNotLogThePlayerOut) {
    LogIn();
    account.SetGamecenterId("gc7");
    // A status may be followed by an error code. None of these answers says that the player is
    // unknown, so none may remove the login, not even a 200 without usable tokens.
    for (const std::string status : {"200", "401", "403", "404", "408", "500", "429/BUSY", "503/BUSY"}) {
        Ask(("/disturb/" + status).c_str());
        account.GetMultiplayerUserInfo({});
        // Stays empty until the callback is called, which tells a failed renewal from one that is
        // still running.
        std::optional<bool> isRenewed;
        login.UpdateTokens([&](bool isSuccess) { isRenewed = isSuccess; });
        EXPECT_TRUE(RunUntil([&] { return isRenewed.has_value(); }));
        Advance(5);
        EXPECT_EQ(isRenewed, false) << status;
        EXPECT_EQ(login.GetRefreshToken() + ' ' + login.GetAnonymousID() + ' ' + account.GetGamecenterId(),
                  "secret-refresh-1 nobody7 gc7")
            << status;
    }
}

TEST_F(AccountServiceTest, EmptyTokensAndIdsInAnAnswerDoNotReplaceTheStoredOnes) {
    LogIn();
    Ask("/be-empty");
    int answers = 0;
    const auto count = [&](bool) { ++answers; };
    login.UpdateTokens(count);
    login.AnonymousRegisterRequest("", {}, count);
    EXPECT_TRUE(RunUntil([&] { return answers == 2; }));
    EXPECT_EQ(login.GetXAuthToken(), "secret-access-1");
    EXPECT_EQ(login.GetRefreshToken(), "secret-refresh-1");
    EXPECT_EQ(login.GetOwnerPlayerAccountID() + ' ' + login.GetAnonymousID(), "player7 nobody7");
}

TEST_F(AccountServiceTest, ALostConnectionDoesNotLogThePlayerOut) {
    LogIn();
    // Nothing is expected to listen on this port, so the connection fails without any answer from
    // a server.
    login.server_URL = "http://127.0.0.1:1/";
    int failures = 0;
    login.UpdateTokens([&](bool isSuccess) { failures += !isSuccess; });
    EXPECT_TRUE(RunUntil([&] { return failures == 1; }));
    EXPECT_EQ(login.GetRefreshToken(), "secret-refresh-1");
    // A refusal needs an answer, and here there was none.
    EXPECT_EQ(refusals, Lines{});
}

}
