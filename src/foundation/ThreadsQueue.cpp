/*
 * Collects actions from other threads under a lock and runs them in OnFrame, in the order they
 * were queued.
 */
#include "foundation/ThreadsQueue.h"

#include <algorithm>
#include <iterator>
#include <thread>
#include <utility>

namespace GameFlow {

COMPONENT(ThreadsQueue)

void ThreadsQueue::QueueOnMainThread(std::function<void()> action) {
    const std::lock_guard lock(_mutex);
    _actions.push_back(std::move(action));
}

void ThreadsQueue::RunAsync(std::function<void()> action) {
    std::thread(std::move(action)).detach();
}

// Without the lock, so that an action may add others for the next frame.
void ThreadsQueue::OnFrame() {
    {
        const std::lock_guard lock(_mutex);
        std::ranges::move(std::exchange(_actions, {}), std::back_inserter(_currentActions));
    }
    while (!_currentActions.empty()) {
        // Taken off the queue before it runs, so an action that throws isn't repeated, and those
        // behind it stay for the next frame.
        const std::function<void()> action = std::move(_currentActions.front());
        _currentActions.pop_front();
        action();
    }
}

}
