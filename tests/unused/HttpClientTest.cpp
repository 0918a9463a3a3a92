/*
 * Checks an HTTP client, its request wrappers and a download queue against a local server. A test
 * builds a request, starts it as a task and hands the task to WaitFor, which runs frames until the
 * task ends or 1000 frames have passed. An empty result therefore stands for failure, cancellation
 * or a timeout alike. The client is made anew for each test, so a header set in one does not reach
 * the next.
 */
#include "engine/device/Device.h"
#include "tests/GameTest.h"
#include "tests/LocalServer.h"
#include "tests/TestFolder.h"
#include "unused/http/DownloadingQueue.h"
#include "unused/http/HttpExtensions.h"
#include "unused/http/HttpPolicies.h"
#include "unused/http/WebRequestHttpClient.h"

#include <fstream>
#include <unistd.h>

namespace GameFlow {

class HttpClientTest : public GameTest {
protected:
    void SetUp() override {
        if (!server.IsRunning())
            GTEST_SKIP() << "Node is not installed";
        // The base address ends in two slashes and the paths begin with another, yet /echo must
        // see a single one, so joining has to collapse them.
        client = std::make_shared<WebRequestHttpClient>(server.GetAddress() + "//");
    }

    /// Returns the result of a task, or nothing if it was cancelled or failed.
    template<typename T>
    std::optional<T> WaitFor(Task<T> task) {
        std::optional<T> result;
        // The lambda captures nothing, because its closure is gone after this statement while the
        // coroutine may still run. The parameters live on in the coroutine, and the reference
        // points to a local that is declared earlier and so outlives it.
        const Task<> waiting = [](std::optional<T>& result, Task<T> task) -> Task<> {
            try {
                result = co_await task;
            } catch (const std::exception&) {
            }
        }(result, task);
        for (int frame = 0; frame < 1000 && !waiting.IsFinished(); ++frame) {
            Advance(1);
            // The server answers in real time, so without a pause the frames could run out before
            // it does.
            usleep(500);
        }
        return result;
    }

    std::string ReadFile(const std::string& path) const {
        std::ostringstream content;
        // A missing file and an empty one both give an empty string.
        content << std::ifstream(path).rdbuf();
        return content.str();
    }

    LocalServer server;
    TestFolder folder{{{"old", ""}}};
    std::shared_ptr<WebRequestHttpClient> client;
};

TEST_F(HttpClientTest, OtherServersDoNotGetTheHeadersOfTheClient) {
    HttpClientExtensions::SetHeader(*client, "X-Tea", "mint");
    const auto own = HttpRequestExtensions::SetParameter(
        HttpRequestExtensions::SetParameter(client->Get("/echo"), "a", 1), "b", "2");
    EXPECT_EQ(WaitFor(own->SendAsync())->Body, "GET /echo?a=1&b=2 mint ");
    // A full address counts as foreign even if it names the client's own server, so the header is
    // missing here.
    EXPECT_EQ(WaitFor(client->Get(server.GetAddress() + "/echo")->SendAsync())->Body, "GET /echo undefined ");
    EXPECT_FALSE(WaitFor(client->Get("http://127.0.0.1:1/")->SendAsync())) << "no server uses this port";
}

TEST_F(HttpClientTest, RepeatersStopAtTheirLimitOrWhenCancelled) {
    const auto busy = client->Get("/busy");
    const auto twice = UniformRepeaterExtensions::AddUniformRepeater(busy);
    EXPECT_EQ(twice->GetDelay(1), 1000);
    const double start = Time::RealNow();
    // The body of /busy counts the requests so far: a first try and one repeat give 2. The three
    // tries of the next repeater, with pauses of 100 and 150 ms, then lead to 5.
    EXPECT_EQ(WaitFor(twice->SendAsync())->Body, "2");
    EXPECT_GE(Time::RealNow() - start, 1) << "there is a pause of a second";
    const auto thrice =
        IncrementalRepeaterExtensions::AddIncrementalRepeater(busy)->SetBaseDelay(100)->SetMaxDelay(150);
    EXPECT_EQ(thrice->GetDelay(1), 100);
    EXPECT_EQ(thrice->GetDelay(2), 150);
    EXPECT_EQ(WaitFor(thrice->SendAsync())->Body, "5");

    CancelToken cancellation;
    const auto endless =
        UniformRepeaterExtensions::AddUniformRepeater(busy)->SetDelay(50)->MakeInfinity()->SendAsync(
            cancellation);
    for (int frame = 0; frame < 100; ++frame) {
        Advance(1);
        usleep(500);
    }
    EXPECT_FALSE(endless.IsFinished());
    cancellation.Cancel();
    EXPECT_FALSE(WaitFor(endless));
    // Five requests came before the endless repeater and this one adds another, so a count above 8
    // needs at least three from the repeater.
    EXPECT_GT(std::stoi(WaitFor(busy->SendAsync())->Body), 8);
}

TEST_F(HttpClientTest, AWaiterSendsWhenThereIsANetwork) {
    Device::Get().options.reachability = Reachability::None;
    const auto answer =
        InternetReachabilityWaiterExtensions::AddInternetReachabilityWaiter(client->Get("/echo"))
            ->SendAsync();
    Advance(90);
    EXPECT_FALSE(answer.IsFinished());
    Device::Get().options.reachability = Reachability::LocalNetwork;
    EXPECT_EQ(WaitFor(answer)->ResponseCode, HttpResponseCode::Ok);
}

TEST_F(HttpClientTest, TheQueueDownloadsOnlyFilesThatHaveChanged) {
    const auto queue = std::make_shared<DownloadingQueue>(client);
    const auto ask = [&](const char* url, std::optional<std::string> tag = {}) {
        // Each request writes to the same path, so a later check can tell whether a failed one
        // touched the file.
        const auto request =
            std::make_shared<DownloadFileRequest>(url, (folder.path / "file").string(), std::move(tag));
        queue->Enqueue(request);
        return request;
    };
    const auto changed = ask("/version", "1");
    const DownloadFileResponse fresh = *WaitFor(changed->GetTask());
    EXPECT_EQ(fresh.ResponseCode, 200);
    EXPECT_EQ(fresh.ETag, "2");
    EXPECT_EQ(ReadFile(*fresh.Path), "new");

    // The tag now equals the server's, so the answer is 304 without a path.
    const DownloadFileResponse known = *WaitFor(ask("/version", "2")->GetTask());
    EXPECT_EQ(known.ResponseCode, 304);
    EXPECT_EQ(known.Path, std::nullopt);
    EXPECT_EQ(WaitFor(ask("/missing")->GetTask())->ResponseCode, 404);
    EXPECT_FALSE(WaitFor(ask("http://127.0.0.1:1/")->GetTask()));
    EXPECT_EQ(ReadFile(*fresh.Path), "new") << "a failed download must not change the file";

    CancelToken cancellation;
    // The first request stays unanswered and keeps the second waiting. Cancelling ends both, and
    // later requests fail too until the queue gets a fresh token.
    queue->SetExecutionCancellationToken(cancellation);
    const auto running = ask("/silent");
    const auto waiting = ask("/version");
    Advance(5);
    EXPECT_TRUE(queue->InProgress());
    cancellation.Cancel();
    EXPECT_FALSE(WaitFor(running->GetTask()));
    EXPECT_FALSE(WaitFor(waiting->GetTask()));
    EXPECT_FALSE(WaitFor(ask("/version")->GetTask())) << "the queue needs a new token";
    queue->SetExecutionCancellationToken({});
    EXPECT_TRUE(WaitFor(ask("/version")->GetTask()));
}

}
