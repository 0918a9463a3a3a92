/*
 * Drives coroutine tasks frame by frame and checks when they continue, how values and errors pass
 * between them and what ends them. Walker's tasks note their progress in a field, so a test can
 * see after an Advance which waits are over. A task runs at once up to its first wait. Its result
 * or exception goes to the task that awaits it, and an exception that nobody awaits goes to the
 * log. Stop, a CancelToken or the end of the owning component can end a task that is waiting.
 */
#include "tests/EngineTest.h"

namespace engine {

/// A component whose tasks wait in all possible ways. The field "place" shows how far they have come.
class Walker : public Component {
    FIELDS(Walker, Component)

public:
    Task<> Walk() {
        place = "start";
        co_await NextFrame();
        place = "frame";
        co_await Seconds(1);
        place = "second";
        co_await Until([this] { return isDoorOpen; });
        place = "end";
    }

    Task<int> CountLater(int number) {
        // The wait makes the error arise in a later frame, when the caller has long gone on.
        co_await NextFrame();
        if (number < 0)
            throw std::runtime_error("negative");
        co_return number + 1;
    }

    Task<> UseOwnerLater() {
        co_await NextFrame();
        place = "memory is still here";
        co_await NextFrame();
        // Throws if the object was destroyed in the meantime, whereas writing to the component's
        // own field above still works.
        GetOwner();
    }

    Task<> WalkInside() {
        // A shared_ptr calls its deleter even for a null pointer, which a unique_ptr would not do.
        // So this runs when the coroutine's local variables are destroyed, however it ends.
        const std::shared_ptr<void> cleaner(nullptr, [this](void*) { place = "cleaned up"; });
        co_await Walk();
    }

    // The other task is started by the caller and merely awaited here, unlike in WalkInside, which
    // starts its own.
    Task<> Follow(Task<> other) { co_await other; }

    /// Starts tasks that the component neither waits for nor stops.
    void CallLater(Lines& calls) {
        // The text is put together when the action runs, so the component's memory has to last
        // until then.
        After(
            0.2, [this, &calls] { calls.push_back("after " + place); });
        Every(
            0.2, [this, &calls] { calls.push_back("every " + place); });
        Until([this] { return isDoorOpen; });
    }

    std::string place;
    bool isDoorOpen = false;
};
COMPONENT(Walker)

class TaskTest : public EngineTest {
protected:
    // Must stay above walker, because members are initialised in the order of their declaration.
    SceneObject& object = root.AddChild("Hero");
    Walker& walker = object.Add<Walker>();
};

TEST_F(TaskTest, ATaskRunsToItsNextWaitWithoutDelay) {
    const Task<> task = walker.Walk();
    EXPECT_EQ(walker.place, "start");
    loop.Advance(0.1);
    EXPECT_EQ(walker.place, "frame");
    // The wait of one second is still open after Advance(9) and ends with one more, so Advance(1)
    // counts as 0.1 s.
    Advance(9);
    EXPECT_EQ(walker.place, "frame");
    Advance(1);
    EXPECT_EQ(walker.place, "second");
    Advance(5);
    // The condition is checked in the frames, so the open door is not noticed before the next
    // Advance.
    walker.isDoorOpen = true;
    EXPECT_FALSE(task.IsFinished());
    Advance(1);
    EXPECT_EQ(walker.place, "end");
    EXPECT_TRUE(task.IsFinished());
}

TEST_F(TaskTest, GameTimeStandsStillWhenPaused) {
    const Task<> game = Seconds(0.2);
    const Task<> real = RealSeconds(0.2);
    Time::SetScale(0);
    Advance(3);
    EXPECT_FALSE(game.IsFinished());
    EXPECT_TRUE(real.IsFinished());
}

Task<int> AddUp(Walker& walker) {
    // Starts now and runs alongside the tasks below. It has finished long before it is awaited,
    // and its value is kept: 2 + 11 = 13.
    const Task<int> early = walker.CountLater(10);
    const int late = co_await walker.CountLater(1);
    co_await All(walker.Walk(), Seconds(0.5));
    co_return late + co_await early;
}

TEST_F(TaskTest, ATaskCanAwaitOtherTasksAndTheirValues) {
    walker.isDoorOpen = true;
    const Task<int> sum = AddUp(walker);
    Advance(20);
    ASSERT_TRUE(sum.IsFinished());
    int result = 0;
    // Awaiting a finished task does not wait, so the result is there when the call returns. The
    // lambda gets parameters instead of captures, because captures would end with the temporary
    // lambda and not with the coroutine.
    [](Task<int> sum, int& result) -> Task<> { result = co_await sum; }(sum, result);
    EXPECT_EQ(result, 13);
}

Task<> Catch(Walker& walker, std::string& caught) {
    try {
        co_await walker.CountLater(-1);
    } catch (const std::exception& error) {
        caught = error.what();
    }
}

TEST_F(TaskTest, AnErrorGoesToTheAwaitingTaskOrElseToTheLog) {
    std::string caught;
    Catch(walker, caught);
    Advance(1);
    EXPECT_EQ(caught, "negative");
    EXPECT_EQ(errors, (Lines{}));

    // Nobody awaits this task, so its error is logged with the class and the object.
    walker.CountLater(-1);
    Advance(1);
    EXPECT_EQ(errors, (Lines{"Walker of Hero, task: negative"}));
}

TEST_F(TaskTest, ATaskKeepsTheMemoryOfItsComponent) {
    walker.UseOwnerLater();
    // The object is gone by the second wait of the task. The component's memory is not, so the
    // task reaches GetOwner, which throws.
    object.Destroy();
    Advance(4);
    EXPECT_EQ(errors,
              (Lines{"Walker of a destroyed object, task: The target of a Ref<SceneObject> is destroyed"}));
}

TEST_F(TaskTest, AfterCallsItsActionEvenIfTheComponentIsDestroyed) {
    Lines calls;
    // A text this long is stored on the heap, so it would be lost if the component were freed
    // before the action reads it.
    walker.place = "a place that is too long to fit into the text itself";
    walker.CallLater(calls);
    // Enabling, running a task and destroying again must neither fail nor log anything on a
    // component that is already destroyed.
    walker.After(0.2, [this] {
        walker.SetEnabled(true);
        walker.Run(walker.Walk());
        walker.Destroy();
    });
    object.Destroy();
    Advance(3);
    // The single action of After still comes, but the repetition of Every ends with the component.
    EXPECT_EQ(calls, (Lines{"after a place that is too long to fit into the text itself"}));
    EXPECT_EQ(errors, (Lines{}));
}

TEST_F(TaskTest, ADestroyedObjectCannotReturnToTheScene) {
    SceneObject& child = object.AddChild("Child");
    // Owning the memory keeps the reference child valid for the calls below, although the object
    // has left the scene.
    const std::shared_ptr<void> memory = child.shared_from_this();
    const Ref<SceneObject> ref = child;
    object.Destroy();
    Advance(1);
    child.SetActive(true);
    child.Add<Walker>();
    child.Destroy();
    EXPECT_FALSE(child.IsActiveInHierarchy());
    EXPECT_EQ(child.transform.GetWorldPosition(), Vec3{});
    // A destroyed object can neither be moved back into the scene nor take in a living one.
    EXPECT_THROW(child.SetParent(root), std::logic_error);
    EXPECT_THROW(root.AddChild("Other").SetParent(child), std::logic_error);
    Advance(1);
}

TEST_F(TaskTest, WaitingForZeroSecondsTakesOneFrame) {
    const Task<> game = Seconds(0);
    const Task<> real = RealSeconds(0);
    EXPECT_FALSE(game.IsFinished() || real.IsFinished());
    // A frame without any duration is enough, since the wait counts as one frame and not as a
    // time.
    loop.Advance(0);
    EXPECT_TRUE(game.IsFinished() && real.IsFinished());
}

TEST_F(TaskTest, TasksOfAComponentEndWhenItsObjectIsSwitchedOff) {
    const Task<> task = walker.WalkInside();
    // Binds the task to the component, so that switching off the object ends it.
    walker.Run(task);
    Advance(1);
    object.SetActive(false);
    Advance(2);
    EXPECT_TRUE(task.IsFinished());
    // Ending the task destroys its local variables, which runs the cleaner, and is not reported as
    // an error.
    EXPECT_EQ(walker.place, "cleaned up");
    EXPECT_EQ(errors, (Lines{}));
}

TEST_F(TaskTest, TasksGoOnWhileOnlyTheirComponentIsDisabled) {
    const Task<> task = walker.Walk();
    walker.Run(task);
    walker.SetEnabled(false);
    Advance(1);
    EXPECT_FALSE(task.IsFinished());
    object.SetActive(false);
    Advance(1);
    EXPECT_TRUE(task.IsFinished());
}

TEST_F(TaskTest, TasksEndWithAComponentThatWasNeverActive) {
    SceneObject& sleeper = root.AddChild("Sleeper");
    sleeper.SetActive(false);
    const Ref<Walker> walker = sleeper.Add<Walker>();
    const Task<> task = walker->Walk();
    walker->Run(task);
    // The component was never created and gets no OnDestroy, yet its task must end with it.
    sleeper.Destroy();
    Advance(2);
    EXPECT_TRUE(task.IsFinished());
}

TEST_F(TaskTest, StoppingATaskDoesNotStopATaskThatItOnlyWaitsFor) {
    const Task<> walk = walker.Walk();
    const Task<> follower = walker.Follow(walk);
    follower.Stop();
    walker.isDoorOpen = true;
    Advance(12);
    EXPECT_EQ(walker.place, "end");
    EXPECT_TRUE(follower.IsFinished());
}

TEST_F(TaskTest, ActionsCanBeCalledLaterAndRepeatedly) {
    int count = 0;
    After(
        0.5, [&] { count += 100; });
    const Task<> counting = Every(0.2, [&] { ++count; });
    Advance(10);
    // One call of 100 after 0.5 s, and five of the repeated action at 0.2, 0.4, 0.6, 0.8 and 1 s.
    EXPECT_EQ(count, 105);
    counting.Stop();
    Advance(10);
    EXPECT_EQ(count, 105);
}

TEST_F(TaskTest, AwaitingAStoppedTaskThrows) {
    const Task<> task = walker.Walk();
    // This second task awaits the first one and does not catch that it is stopped. It belongs to
    // no component, so the log just says Task.
    All(task);
    CancelToken token;
    token.Add(task);
    token.Cancel();
    Advance(1);
    EXPECT_EQ(errors, (Lines{"Task: The awaited task was stopped"}));
}

// Waits for something that never happens, so only the token can end the task.
Task<> WaitForever(CancelToken token, std::string& place) {
    try {
        // Add returns the task, so it can be awaited directly. Copies of a token share their
        // state: the test cancels its own copy and this one follows.
        co_await token.Add(Until([] { return false; }));
    } catch (const TaskStopped&) {
        place = "cancelled";
    }
    // This wait was not added to the token, so the task can go on after its cancellation.
    co_await NextFrame();
    place += " and went on";
}

TEST_F(TaskTest, AWaitingTaskCanCatchItsCancellation) {
    CancelToken token;
    std::string place;
    std::string latePlace;
    WaitForever(token, place);
    Advance(1);
    token.Cancel();
    // Cancelling again changes nothing.
    token.Cancel();
    EXPECT_EQ(place, "cancelled");
    // The token is cancelled already, so the wait is stopped as soon as it is added.
    WaitForever(token, latePlace);
    EXPECT_EQ(latePlace, "cancelled");
    Advance(1);
    EXPECT_EQ(place, "cancelled and went on");
    EXPECT_EQ(errors, (Lines{}));
}

// The task cancels its own token.
TEST_F(TaskTest, ARunningTaskEndsAtItsNextWait) {
    CancelToken token;
    Lines places;
    const auto run = [](CancelToken token, Lines& places) -> Task<> {
        co_await NextFrame();
        // The task is running and not waiting here, so the next line is still reached, but nothing
        // after the wait.
        token.Cancel();
        places.push_back("cancelled");
        co_await Seconds(1);
        places.push_back("too far");
    };
    const Task<> task = token.Add(run(token, places));
    Advance(1);
    EXPECT_TRUE(task.IsFinished());
    Advance(20);
    EXPECT_EQ(places, (Lines{"cancelled"}));
}

Task<> NoteOrder(Lines& order, std::string name, bool isAtEnd) {
    if (isAtEnd)
        co_await EndOfFrame();
    else
        co_await NextFrame();
    order.push_back(name);
}

TEST_F(TaskTest, EndOfFrameComesAfterNextFrame) {
    Lines order;
    // Started first on purpose, so the order comes from the kind of wait and not from the order of
    // the calls.
    NoteOrder(order, "end of frame", true);
    NoteOrder(order, "next frame", false);
    Advance(1);
    EXPECT_EQ(order, (Lines{"next frame", "end of frame"}));
}

}
