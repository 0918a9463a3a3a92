#pragma once

#include "unused/helpers/ThreadsQueue.h"

namespace GameFlow {

class TaskExtensions {
public:
    /// If cancelled, the task ends early, but without an exception.
    static Task<> DelayWithoutException(int milliseconds, CancelToken cancellation = {});

    static Task<> WaitForInternetReachableAsync(CancelToken cancellation = {});

    /// Returns the queue for functions on the main thread. Throws if called from another thread.
    static ThreadsQueue& GetSynchronizationContext();

    template<typename... Arguments>
    static void PostToMainThread(std::function<void(Arguments...)> action,
                                 std::type_identity_t<Arguments>... arguments) {
        if (action)
            GetSynchronizationContext().QueueOnMainThread([=] { action(arguments...); });
    }
};

}
