/*
 * Checks how a component starts a list of services and combines their results into one status.
 * TestService notes on which thread it was started and how often, and reports through
 * OnServiceInitialized. The fixture collects the statuses in results while frames advance, because
 * services may report from other threads. Two tests do without the fixture, so that they can close
 * the game while a service is still at work.
 */
#include "tests/EngineTest.h"

#include "foundation/ServicesInitializer.h"

#include <atomic>
#include <thread>

namespace GameFlow {

/// A service whose start reports a given result, or throws an error if none is given.
class TestService : public IInitializable {
public:
    TestService(std::optional<InitializationStatus> result, bool isAsync)
        : _result(result), _isAsync(isAsync) {}

    std::string GetServiceName() const override { return "TestService"; }
    bool IsAsyncInitializationEnabled() const override { return _isAsync; }
    void PreInitialize() override {
        if (isBroken)
            throw std::runtime_error("broken");
    }
    void SetUserConsent(bool isConsentAvailable) override { hasConsent = isConsentAvailable; }
    void Initialize() override {
        ++starts;
        thread = std::this_thread::get_id();
        if (startSeconds > 0)
            std::this_thread::sleep_for(std::chrono::duration<double>(startSeconds));
        // Without a given result, value() throws std::bad_optional_access. Then nothing is
        // reported and hasReported stays false, though starts and thread are already set.
        OnServiceInitialized(*this, _result.value());
        hasReported = true;
    }
    int starts = 0;
    double startSeconds = 0;
    // Atomic, because a test polls it while the service runs on another thread.
    std::atomic<bool> hasReported = false;
    bool isBroken = false;
    bool hasConsent = false;
    std::thread::id thread;

private:
    std::optional<InitializationStatus> _result;
    bool _isAsync;
};

class ServicesInitializerTest : public engine::EngineTest {
protected:
    ServicesInitializerTest() {
        initializer.OnInitialized.Add(this, &ServicesInitializerTest::OnInitialized);
    }

    void OnInitialized(InitializationStatus status) {
        results.push_back(status);
        thread = std::this_thread::get_id();
    }
    // Gives services on other threads real time to finish, 1 ms a round and at most 1000 rounds,
    // and stops at the first result.
    void AdvanceUntilInitialized() {
        for (int i = 0; i < 1000 && results.empty(); ++i) {
            Advance(1, 0.01);
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
        // Two more frames would reveal a second report, as the tests compare the whole vector.
        Advance(2);
    }
    static auto MakeService(std::optional<InitializationStatus> result, bool isAsync) {
        return std::make_shared<TestService>(result, isAsync);
    }

    ServicesInitializer& initializer = root.Add<ServicesInitializer>();
    std::vector<InitializationStatus> results;
    std::thread::id thread;
};

TEST_F(ServicesInitializerTest, ReportsOnceWhenAllHaveStarted) {
    const auto first = MakeService(InitializationStatus::Success, false);
    const auto failing = MakeService({}, true);
    const auto last = MakeService(InitializationStatus::Warning, true);
    // The first service is listed twice but may start only once. The worst result decides:
    // success, an exception and a warning together give Failed.
    initializer.Initialize({first, first, failing, last}, true);
    EXPECT_TRUE(results.empty());
    AdvanceUntilInitialized();
    EXPECT_EQ(results, std::vector{InitializationStatus::Failed});
    // The event arrives on the main thread, although an asynchronous service such as last runs on
    // another one.
    EXPECT_EQ(thread, std::this_thread::get_id());
    EXPECT_NE(last->thread, std::this_thread::get_id());
    EXPECT_EQ(first->starts, 1);
    EXPECT_TRUE(last->hasConsent);
    // A service with a warning counts as available, the one that threw doesn't.
    EXPECT_EQ(initializer.GetAvailableServices(), (std::vector<ServicesInitializer::Service>{first, last}));
}

TEST_F(ServicesInitializerTest, AnExceptionInPreInitializeIsAFailureAndTheOthersStart) {
    const auto broken = MakeService(InitializationStatus::Success, true);
    broken->isBroken = true;
    const auto last = MakeService(InitializationStatus::Success, false);
    initializer.Initialize({broken, last}, true);
    AdvanceUntilInitialized();
    EXPECT_EQ(results, std::vector{InitializationStatus::Failed});
    EXPECT_EQ(initializer.GetAvailableServices(), std::vector<ServicesInitializer::Service>{last});
}

TEST_F(ServicesInitializerTest, AnExceptionOnTheMainThreadEndsTheInitialization) {
    const auto last = MakeService(InitializationStatus::Success, false);
    // The first service isn't asynchronous, so its exception rises on the main thread. It is
    // logged and ends everything: the next service doesn't even get the consent, and no status is
    // reported.
    initializer.Initialize({MakeService({}, false), last}, true);
    Advance(2);
    EXPECT_TRUE(results.empty());
    EXPECT_FALSE(last->hasConsent);
    EXPECT_EQ(errors.size(), 1u);
}

TEST(ServicesInitializer, AServiceMayReportAfterTheGameHasClosed) {
    const auto service = std::make_shared<TestService>(InitializationStatus::Success, true);
    // The service sleeps for a tenth of a second of real time, while the block below lasts for
    // only one short frame. So the report is meant to come when the loop and the initializer are
    // gone.
    service->startSeconds = 0.1;
    {
        engine::Loop loop;
        loop.GetScene().GetRoot().Add<ServicesInitializer>().Initialize({service}, true);
        loop.Advance(0.01);
    }
    // Waits up to two seconds (200 times 10 ms), because the service's thread goes on after the
    // loop has ended.
    for (int i = 0; i < 200 && !service->hasReported; ++i)
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
    EXPECT_TRUE(service->hasReported);
}

TEST(ServicesInitializer, AServiceMayReportWhileTheGameCloses) {
    // The moment at which a report meets the closing differs from run to run, so many runs are
    // needed to hit the critical ones.
    for (int run = 0; run < 200; ++run) {
        auto loop = std::make_unique<engine::Loop>();
        const auto service = std::make_shared<TestService>(InitializationStatus::Failed, false);
        loop->GetScene().GetRoot().Add<ServicesInitializer>().Initialize({service}, true);
        std::atomic<bool> hasReported = false;
        std::atomic<bool> isClosed = false;
        std::thread reporter([&] {
            for (; !isClosed; hasReported = true)
                service->OnServiceInitialized(*service, InitializationStatus::Failed);
        });
        // The loop may close only once the reporter is at work, or both might never overlap.
        while (!hasReported)
            std::this_thread::yield();
        loop.reset();
        // Set only after the loop is gone, so that reports keep coming during the whole closing.
        // The join must follow before the variables that the thread uses by reference go out of
        // scope.
        isClosed = true;
        reporter.join();
    }
}

TEST_F(ServicesInitializerTest, ReportsNoneWithoutServices) {
    initializer.Initialize({}, true);
    // With nothing to wait for, the status comes during the call itself, without a frame.
    EXPECT_EQ(results, std::vector{InitializationStatus::None});
}

}
