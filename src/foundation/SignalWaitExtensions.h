#pragma once

#include "engine/container/SignalBus.h"
#include "engine/core/Next.h"

namespace GameFlow {

/// Waits for a signal. Tutorials use this to wait until the player does something:
///
///     const auto signal = co_await SignalWaitExtensions::WaitForSignalAsync<WeaponChangedSignal>(
///         signalBus, isGrenade, cancellationToken);
///
/// A signal that comes between the call and the co_await isn't missed. If the token is cancelled, the
/// co_await throws TaskStopped.
class SignalWaitExtensions {
public:
    template<typename T>
    static engine::Task<T> WaitForSignalAsync(const engine::SignalBus& signalBus,
                                              const engine::CancelToken& cancellationToken = {}) {
        return cancellationToken.Add(engine::Next(signalBus.Of<T>()));
    }

    /// Waits for the first signal of type T for which the predicate returns true.
    template<typename T>
    static engine::Task<T> WaitForSignalAsync(const engine::SignalBus& signalBus,
                                              std::function<bool(const T&)> predicate,
                                              const engine::CancelToken& cancellationToken = {}) {
        return cancellationToken.Add(engine::Next(signalBus.Of<T>(), std::move(predicate)));
    }
};

}
