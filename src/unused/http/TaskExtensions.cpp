/*
 * Coroutine waits, and access to the queue of the main thread. Both waits pause through the cancel
 * token, so a cancellation can end them early.
 */
#include "unused/http/TaskExtensions.h"

#include "engine/core/Log.h"
#include "engine/core/Wait.h"
#include "engine/device/Device.h"

#include <stdexcept>
#include <thread>

namespace GameFlow {

namespace {

constexpr double SecondsBetweenQuestions = 1;

// The id of the main thread, because that thread creates all static variables.
const std::thread::id MainThread = std::this_thread::get_id();

}

Task<> TaskExtensions::DelayWithoutException(int milliseconds, CancelToken cancellation) {
    try {
        // Dividing by 1000.0 keeps fractions: 1500 becomes 1.5 seconds.
        co_await cancellation.Add(RealSeconds(milliseconds / 1000.0));
    } catch (const TaskStopped&) {
    }
}

Task<> TaskExtensions::WaitForInternetReachableAsync(CancelToken cancellation) {
    // The check comes before the pause, so a device that is already online isn't delayed.
    while (Device::Get().GetReachability() == Reachability::None)
        co_await cancellation.Add(RealSeconds(SecondsBetweenQuestions));
}

ThreadsQueue& TaskExtensions::GetSynchronizationContext() {
    // The queue is only handed out on the main thread.
    if (std::this_thread::get_id() == MainThread)
        return ThreadsQueue::Instance();
    constexpr const char* Mistake = "Current SynchronizationContext is null.";
    Log::Error(Mistake);
    throw std::logic_error(Mistake);
}

}
