#pragma once

#include "foundation/SingletonComponent.h"

#include <deque>
#include <functional>
#include <mutex>

namespace GameFlow {

/// Brings work to other threads, and its results back:
///
///     ThreadsQueue& queue = ThreadsQueue::Instance();
///     queue.RunAsync([&queue] { queue.QueueOnMainThread([] { ... }); });
class ThreadsQueue : public SingletonComponent<ThreadsQueue> {
    FIELDS(ThreadsQueue, SingletonComponent<ThreadsQueue>)

public:
    /// Any thread may call this. The action comes in the next frame, or one later if another one fails.
    void QueueOnMainThread(std::function<void()> action);

    /// Nobody waits for the end of the action, not even the game when it closes.
    static void RunAsync(std::function<void()> action);

    void OnFrame() override;

private:
    using Actions = std::deque<std::function<void()>>;

    Actions _actions;
    std::mutex _mutex;        // Guards the actions.
    Actions _currentActions;  // Of this frame.
};

}
