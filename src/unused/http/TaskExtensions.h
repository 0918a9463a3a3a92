#pragma once

#include "unused/helpers/ThreadsQueue.h"

namespace GameFlow {

/// What tasks and threads wait for.
class TaskExtensions {
public:
    /// Ends early, but without an error, when it is cancelled.
    static Task<> DelayWithoutException(int milliseconds, CancelToken cancellation = {});

    static Task<> WaitForInternetReachableAsync(CancelToken cancellation = {});

    /// Where other threads leave work for this one. Throws if nobody would do it: only the main thread looks
    /// there.
    static ThreadsQueue& GetSynchronizationContext();

    /// Calls an action with its arguments in the next frame.
    template<typename... Arguments>
    static void PostToMainThread(std::function<void(Arguments...)> action,
                                 std::type_identity_t<Arguments>... arguments) {
        if (action)
            GetSynchronizationContext().QueueOnMainThread([=] { action(arguments...); });
    }
};

}
