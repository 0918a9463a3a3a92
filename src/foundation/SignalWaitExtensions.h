#pragma once

#include "engine/container/SignalBus.h"
#include "engine/core/Next.h"

namespace GameFlow {

/// Lets a tutorial wait for what the player does:
///
///     const auto signal = co_await SignalWaitExtensions::WaitForSignalAsync<WeaponChangedSignal>(
///         signalBus, isGrenade, cancellationToken);
///
/// A signal that comes between the call and the co_await counts. Who waits when the token is cancelled gets a
/// TaskStopped.
class SignalWaitExtensions {
public:
    template<typename T>
    static engine::Task<T> WaitForSignalAsync(const engine::SignalBus& signalBus,
                                              const engine::CancelToken& cancellationToken = {}) {
        return cancellationToken.Add(engine::Next(signalBus.Of<T>()));
    }

    /// Signals that the predicate refuses are passed over.
    template<typename T>
    static engine::Task<T> WaitForSignalAsync(const engine::SignalBus& signalBus,
                                              std::function<bool(const T&)> predicate,
                                              const engine::CancelToken& cancellationToken = {}) {
        return cancellationToken.Add(engine::Next(signalBus.Of<T>(), std::move(predicate)));
    }
};

}
