#pragma once

#include "foundation/SingletonComponent.h"

#include <functional>
#include <mutex>
#include <vector>

namespace GameFlow {

/// Brings work to other threads, and its results back:
///
///     ThreadsQueue& queue = ThreadsQueue::Instance();
///     queue.RunAsync([&queue] { queue.QueueOnMainThread([] { ... }); });
class ThreadsQueue : public SingletonComponent<ThreadsQueue> {
    FIELDS(ThreadsQueue, SingletonComponent<ThreadsQueue>)

public:
    /// Any thread may call this. The action comes in the next frame, unless one before it fails.
    void QueueOnMainThread(std::function<void()> action);

    /// Nobody waits for the end of the action, not even the game when it closes.
    static void RunAsync(std::function<void()> action);

    void OnFrame() override;

private:
    using Actions = std::vector<std::function<void()>>;

    Actions _actions;
    std::mutex _mutex;  // Guards the actions.
};

}
