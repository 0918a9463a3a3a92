/*
 * Checks when delayed calls come, and how they are cancelled, replaced and paused. A test
 * schedules calls for target, then steps through time with Frame, which returns the names of the
 * calls made in that one frame. Since the names are joined in order, the strings also prove the
 * sequence.
 */
#include "tests/EngineTest.h"

#include "foundation/Scheduler.h"

namespace GameFlow {

/// Records the calls that the Scheduler makes in each frame.
class SchedulerTest : public engine::EngineTest {
public:
    void Ring() { calls += "ring"; }
    // Schedules itself while it is being called, which must lead to one call in each frame and not
    // to a second one in the same frame.
    void RingAgain() {
        calls += "again";
        scheduler.ScheduleMethod(target, {this, &SchedulerTest::RingAgain});
    }

protected:
    Scheduler::TaskPointer Call(const std::string& name, float delay, bool isUnscaled = false) {
        return scheduler.CallMethodWithDelay(
            target, [this, name] { calls += name; }, delay, isUnscaled);
    }
    // Clears the record first, so that a call from an earlier frame can't be taken for a new one.
    std::string Frame(double seconds) {
        calls.clear();
        Advance(1, seconds);
        return calls;
    }

    Scheduler& scheduler = Scheduler::Instance();
    engine::SceneObject* target = &root.AddChild("Owner");
    std::string calls;
};

TEST_F(SchedulerTest, CallsOnceWhenTheTimeHasPassed) {
    Call("later", 0.2f);
    Call("next", 0);
    EXPECT_EQ(Frame(0.12), "next");
    // After two frames 0.24 seconds have passed, which is more than 0.2.
    EXPECT_EQ(Frame(0.12), "later");
    EXPECT_EQ(Frame(0.25), "");
}

TEST_F(SchedulerTest, WhileTheGameIsPausedOnlyCallsWithoutDelayOrInRealTimeCome) {
    engine::Time::SetScale(0);
    Call("game", 0.1f);
    Call("real", 0.1f, true);
    Call("next", 0);
    // Time scale 0 stops the delay of "game" but not that of "real". Calls that are due together
    // come in the order of scheduling.
    EXPECT_EQ(Frame(0.25), "realnext");
    EXPECT_EQ(Frame(0.25), "");
}

TEST_F(SchedulerTest, CancelledCallsDoNotComeUnlessTheyAreDueAlready) {
    Call("a", 0);
    scheduler.UnscheduleAllMethodForTarget(target);
    EXPECT_EQ(Frame(0.1), "");

    // This call is scheduled first and so runs first in the frame. It cancels "waiting", but "due"
    // belongs to the same frame and still comes.
    scheduler.CallMethodWithDelay(
        target, [this] { scheduler.UnscheduleAllMethodForTarget(target); }, 0);
    const auto due = Call("due", 0);
    Call("waiting", 0.15f);
    EXPECT_EQ(Frame(0.1), "due");
    // The task has already run, so cancelling it has to change nothing.
    scheduler.UnscheduleTask(due);
    EXPECT_EQ(Frame(0.1), "");
}

TEST_F(SchedulerTest, CallsForADestroyedOwnerAreSafe) {
    Scheduler::TaskPointer task = Call("after its end", 0.15f);
    target->Destroy();
    Frame(0.1);
    // The call outlives its owner and comes when 0.2 seconds have passed, which is more than 0.15.
    EXPECT_EQ(Frame(0.1), "after its end");
}

TEST_F(SchedulerTest, ACallThatIsScheduledAgainWaitsAnew) {
    const Selector ring(this, &SchedulerTest::Ring);
    scheduler.ScheduleMethod(target, ring, 0.15f);
    EXPECT_EQ(Frame(0.1), "");
    // A new Selector for the same object and method counts as the same call, so its delay begins
    // again. Otherwise "ring" would come in the next frame, at 0.3 seconds in total. Now it comes
    // only after 0.2 + 0.1 seconds from here.
    scheduler.ScheduleMethod(target, {this, &SchedulerTest::Ring}, 0.25f);
    EXPECT_EQ(Frame(0.2), "");
    EXPECT_EQ(Frame(0.1), "ring");
    EXPECT_EQ(Frame(0.25), "");

    scheduler.ScheduleMethod(target, ring);
    scheduler.UnscheduleMethod(target, ring);
    scheduler.ScheduleMethod(target, {this, &SchedulerTest::RingAgain});
    EXPECT_EQ(Frame(0.1), "again");
    EXPECT_EQ(Frame(0.1), "again");
}

TEST_F(SchedulerTest, CallsWithoutATargetNeverCome) {
    const Selector ring(this, &SchedulerTest::Ring);
    scheduler.ScheduleMethod(nullptr, ring);
    scheduler.ScheduleMethod(nullptr, ring);
    EXPECT_EQ(Frame(0.1), "");
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(SchedulerTest, APausedCallKeepsTheTimeThatItHasWaited) {
    const Selector ring(this, &SchedulerTest::Ring);
    const auto task = scheduler.CallMethodWithDelay(target, ring, 0.25f);
    Call("other", 0.25f);
    EXPECT_EQ(Frame(0.125), "");
    scheduler.PauseMethod(target, ring);
    EXPECT_EQ(Frame(0.25), "other");
    // Of 0.25 seconds 0.125 had passed before the pause, and the paused frame takes nothing away.
    // These fractions are exact in binary, so they can be compared for equality.
    EXPECT_EQ(task->GetRemainingTime(), 0.125f);
    scheduler.UnpauseAllMethodForTarget(target);
    EXPECT_EQ(Frame(0.125), "ring");
}

TEST_F(SchedulerTest, AfterAnErrorTheOtherCallsComeInTheNextFrame) {
    scheduler.CallMethodWithDelay(
        target, [] { throw std::runtime_error("broken"); }, 0);
    Call("other", 0);
    // The exception ends the calls of this frame and is logged once. "other" isn't lost but moves
    // to the next frame.
    EXPECT_EQ(Frame(0.1), "");
    EXPECT_EQ(errors.size(), 1u);
    EXPECT_EQ(Frame(0.1), "other");
}

}
