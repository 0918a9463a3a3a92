#pragma once

#include "foundation/SingletonComponent.h"

#include <functional>
#include <mutex>
#include <vector>

namespace GameFlow {

/// Runs functions on other threads, and returns their results to the main thread:
///
///     ThreadsQueue& queue = ThreadsQueue::Instance();
///     queue.RunAsync([&queue] { queue.QueueOnMainThread([] { ... }); });
class ThreadsQueue : public SingletonComponent<ThreadsQueue> {
    FIELDS(ThreadsQueue, SingletonComponent<ThreadsQueue>)

public:
    /// Calls a function on the main thread in the next frame. May be called from any thread. If one function
    /// throws, the later ones of that frame are lost.
    void QueueOnMainThread(std::function<void()> action);

    /// Runs a function on a new thread. Nothing waits for its end, not even when the game closes.
    static void RunAsync(std::function<void()> action);

    void OnFrame() override;

private:
    using Actions = std::vector<std::function<void()>>;

    Actions _actions;
    std::mutex _mutex;
};

}
