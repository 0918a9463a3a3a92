/*
 * Functions queued from any thread run on the main thread in the next frame, and these tests check
 * their order and what an exception does to them.
 */
#include "unused/helpers/ThreadsQueue.h"

#include "tests/EngineTest.h"

#include <thread>

namespace GameFlow {

class ThreadsQueueTest : public engine::EngineTest {
protected:
    void Queue(const std::string& name) {
        queue.QueueOnMainThread([this, name] { done.push_back(name); });
    }

    ThreadsQueue& queue = ThreadsQueue::Instance();
    engine::Lines done;
};

TEST_F(ThreadsQueueTest, CallsFunctionsOfOtherThreadsInTheNextFrame) {
    // The outer function runs in the first frame and only then queues "second", which therefore
    // waits for another frame.
    std::thread([this] { queue.QueueOnMainThread([this] { Queue("second"); }); }).join();
    Queue("first");
    EXPECT_TRUE(done.empty());
    Advance(1);
    EXPECT_EQ(done, engine::Lines{"first"});
    Advance(1);
    EXPECT_EQ(done, (engine::Lines{"first", "second"}));
}

TEST_F(ThreadsQueueTest, AnErrorEndsOnlyTheActionsOfItsFrame) {
    // The exception also drops "behind it", queued for the same frame.
    queue.QueueOnMainThread([] { throw std::runtime_error("broken"); });
    Queue("behind it");
    Advance(1);
    Queue("later");
    Advance(1);
    EXPECT_EQ(errors.size(), 1u);
    EXPECT_EQ(done, engine::Lines{"later"});
}

}
