/*
 * Checks tasks that wait for a signal on a bus. A wait begins with the call of WaitForSignalAsync,
 * not with co_await, so a signal in between is kept for the task. Drink awaits such a task and
 * adds the cups to drunk, whose order is therefore the order in which the waits ended.
 */
#include "foundation/SignalWaitExtensions.h"

#include "tests/EngineTest.h"

namespace GameFlow {

using engine::CancelToken;
using engine::Task;

struct CupFilled {
    int cups = 0;
};

/// Waits for signals, and notes the number of cups that each signal contains.
class SignalWaitExtensionsTest : public engine::EngineTest {
protected:
    // Subscribers are optional, because the fourth signal in the first test is fired when every
    // wait has ended.
    SignalWaitExtensionsTest() { signals.Declare<CupFilled>(engine::Subscribers::Optional); }

    Task<> Drink(Task<CupFilled> wait) {
        try {
            const CupFilled signal = co_await wait;
            drunk.push_back(signal.cups);
        } catch (const engine::TaskStopped&) {
            // -1 marks a cancelled wait, as no test fires a signal with that number.
            drunk.push_back(-1);
        }
    }

    engine::SignalBus signals;
    std::vector<int> drunk;
};

TEST_F(SignalWaitExtensionsTest, ReturnsTheFirstMatchingSignalEvenIfItCameBeforeTheAwait) {
    const std::function<bool(const CupFilled&)> isThird = [](const CupFilled& signal) {
        return signal.cups == 3;
    };
    const auto third = SignalWaitExtensions::WaitForSignalAsync(signals, isThird);
    const auto first = SignalWaitExtensions::WaitForSignalAsync<CupFilled>(signals);
    const auto alsoFirst = SignalWaitExtensions::WaitForSignalAsync<CupFilled>(signals);
    for (int cups = 1; cups <= 4; ++cups)
        signals.Fire(CupFilled{cups});
    for (const auto& wait : {third, first, alsoFirst})
        Drink(wait);
    // The wait with a condition skipped 1 and 2, while both others took the first signal.
    EXPECT_EQ(drunk, (std::vector{3, 1, 1}));
    // A wait that has ended leaves no subscription behind.
    EXPECT_TRUE(signals.Of<CupFilled>().IsEmpty());
}

TEST_F(SignalWaitExtensionsTest, ACancelledWaitThrowsAndGetsNoFurtherSignals) {
    const CancelToken token;
    Drink(SignalWaitExtensions::WaitForSignalAsync<CupFilled>(signals, token));
    Drink(SignalWaitExtensions::WaitForSignalAsync<CupFilled>(signals));
    // Ends only the wait that was given the token, and before the signal is fired. Hence -1 comes
    // first, and 5 reaches the other wait alone.
    token.Cancel();
    signals.Fire(CupFilled{5});
    EXPECT_EQ(drunk, (std::vector{-1, 5}));
}

}
