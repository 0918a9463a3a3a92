#pragma once

#include "unused/helpers/ThreadsQueue.h"

namespace GameFlow {

/// Tasks that wait for a time or for the network, and functions for the main thread.
class TaskExtensions {
public:
    /// Waits for some milliseconds. If cancelled, the task ends early, but without an exception.
    static Task<> DelayWithoutException(int milliseconds, CancelToken cancellation = {});

    static Task<> WaitForInternetReachableAsync(CancelToken cancellation = {});

    /// Returns the queue for functions on the main thread. Throws if called from another thread.
    static ThreadsQueue& GetSynchronizationContext();

    /// Calls a function with its arguments in the next frame.
    template<typename... Arguments>
    static void PostToMainThread(std::function<void(Arguments...)> action,
                                 std::type_identity_t<Arguments>... arguments) {
        if (action)
            GetSynchronizationContext().QueueOnMainThread([=] { action(arguments...); });
    }
};

}
