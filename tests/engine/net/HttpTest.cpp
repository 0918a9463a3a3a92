/*
 * Sends real requests to a local Node server and checks answers, failures, limits and cookies.
 * Http::Send returns a task that needs the loop to go on, so Ask advances the loop until the task
 * has finished and then takes the answer out of it. The settings given to Http::Use are shared by
 * all requests, so a test that changes them has to put the defaults back.
 */
#include "tests/EngineTest.h"
#include "tests/LocalServer.h"
#include "tests/TestFolder.h"

#include "engine/net/Http.h"
#include "engine/net/WebSocket.h"

#include <filesystem>
#include <sstream>
#include <unistd.h>

namespace engine {

class HttpTest : public EngineTest {
protected:
    void SetUp() override {
        if (!server.IsRunning())
            GTEST_SKIP() << "Node is not installed";
    }

    HttpAnswer Ask(const HttpRequest& request) {
        const Task<HttpAnswer> task = Http::Send(request);
        // Gives up after 2000 frames, at least two seconds, so a request that never ends can't
        // hang the tests.
        for (int frame = 0; frame < 2000 && !task.IsFinished(); ++frame) {
            loop.Advance(0.001);
            usleep(1000);
        }
        HttpAnswer answer;
        // Only a coroutine can await the task, and Ask is none. The lambda takes parameters
        // instead of captures because captures would die with the lambda at the end of this
        // statement, while parameters live in the coroutine itself.
        [](HttpAnswer& answer, Task<HttpAnswer> task) -> Task<> { answer = co_await task; }(answer, task);
        return answer;
    }

    LocalServer server;
};

TEST_F(HttpTest, RequestsAndAnswersArriveUnchanged) {
    EXPECT_EQ(Ask({.address = server.GetAddress() + "/echo", .headers = {{"X-Tea", "green"}}}).body,
              "GET /echo green ");
    // The explicit lengths keep the zero byte, at which a plain literal would end: 21 characters
    // up to the last space and 3 of the body make 24.
    EXPECT_EQ(
        Ask({.address = server.GetAddress() + "/echo", .method = "POST", .body = std::string("a\0b", 3)})
            .body,
        std::string("POST /echo undefined a\0b", 24));
    EXPECT_EQ(Ask({.address = server.GetAddress() + "/echo", .method = "PUT", .body = "x"}).body,
              "PUT /echo undefined x");
    EXPECT_EQ(Ask({.address = server.GetAddress() + "/moved"}).body, "GET /echo?moved undefined ");
    const HttpAnswer head = Ask({.address = server.GetAddress() + "/echo", .method = "HEAD"});
    EXPECT_TRUE(head.IsSuccess());
    EXPECT_EQ(head.body, "");

    const HttpAnswer missing = Ask({.address = server.GetAddress() + "/missing"});
    EXPECT_FALSE(missing.IsSuccess());
    EXPECT_EQ(missing.result, HttpResult::Answered);
    EXPECT_EQ(missing.code, 404);
    EXPECT_EQ(missing.headers.at("X-Reason"), "none");
    EXPECT_EQ(Http::ToForm({{"name", "Zoë & Co"}, {"level", "3"}}), "level=3&name=Zo%C3%AB%20%26%20Co");
}

TEST_F(HttpTest, TheResultTellsATimeoutFromAFailure) {
    // The wait of 0.1 is far shorter than the patience of Ask, so the request's own limit ends it.
    EXPECT_EQ(Ask({.address = server.GetAddress() + "/silent", .longestWait = 0.1}).result,
              HttpResult::TimedOut);
    EXPECT_EQ(Ask({.address = "http://127.0.0.1:1/"}).result, HttpResult::Failed);
    EXPECT_EQ(Ask({.address = "file:///etc/passwd"}).result, HttpResult::Failed);
}

// Many proxies prefer HTTP/2, where the handshake of WebSocket fails.
TEST_F(HttpTest, AnEncryptedWebSocketOffersOnlyHttp1) {
    WebSocket socket("https" + server.GetAddress().substr(4));
    for (int i = 0; i < 2000 && socket.GetState() != WebSocket::State::Closed; ++i) {
        socket.Receive();
        usleep(1000);
    }
    EXPECT_EQ(Ask({.address = server.GetAddress() + "/offered"}).body, "HTTP/1.1");
}

// Begins so many requests that the next one to the same server has to wait until they end.
TEST_F(HttpTest, StoppingATaskEndsItsRequest) {
    std::vector<Task<HttpAnswer>> tasks;
    for (int i = 0; i < HttpSettings().connectionsPerServer; ++i)
        tasks.push_back(Http::Send({.address = server.GetAddress() + "/silent"}));
    Advance(3);
    // The temporary server lives until the end of the whole expression, so it still runs while Ask
    // waits for its answer.
    EXPECT_TRUE(Ask({.address = LocalServer().GetAddress() + "/echo"}).IsSuccess()) << "other servers answer";
    for (const Task<HttpAnswer>& task : tasks) {
        task.Stop();
        EXPECT_TRUE(task.IsFinished());
    }
    // This succeeds only if the stopped requests have given their connections back.
    EXPECT_TRUE(Ask({.address = server.GetAddress() + "/echo"}).IsSuccess());
}

TEST_F(HttpTest, CookiesAreKeptAndSavedOnlyIfTheSettingsSaySo) {
    const TestFolder folder{{{"other", ""}}};
    const std::string file = (folder.path / "cookies").string();
    const HttpRequest question{.address = server.GetAddress() + "/cookie"};
    EXPECT_EQ(Ask(question).body, "");
    // The second question shows that the cookie of the first answer was dropped. With
    // keepsCookies, the same pair of questions ends in "tea=mint".
    EXPECT_EQ(Ask(question).body, "");
    Http::Use({.keepsCookies = true, .cookieFile = file});
    EXPECT_EQ(Ask(question).body, "");
    EXPECT_EQ(Ask(question).body, "tea=mint");
    std::stringstream saved;
    saved << std::ifstream(file).rdbuf();
    EXPECT_NE(saved.str().find("mint"), std::string::npos);
    EXPECT_EQ(std::filesystem::status(file).permissions(), std::filesystem::perms(0600));
    Http::Use({});
}

}
