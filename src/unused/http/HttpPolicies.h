#pragma once

#include "engine/core/Log.h"
#include "engine/core/Wait.h"
#include "unused/http/IHttpClient.h"
#include "unused/http/TaskExtensions.h"

namespace GameFlow {

// Classes that add something to an HTTP operation, such as repetitions. They can be combined:
//
//     co_await UniformRepeaterExtensions::AddUniformRepeater(request)->SetMaxAttempts(5)->SendAsync();

/// Base of classes that repeat an operation as long as the server answers with an error.
template<typename T>
class BaseRepeater : public IHttpPolicy<T> {
public:
    explicit BaseRepeater(std::shared_ptr<IHttpOperation<T>> operation) : _operation(std::move(operation)) {}

    Task<T> SendAsync(CancelToken cancellation = {}) override {
        const auto self = this->shared_from_this();
        Reset();
        for (;;) {
            T response = co_await _operation->SendAsync(cancellation);
            const int delay = response.ResponseCode < HttpResponseCode::BadRequest ? -1 : GetNextDelayTime();
            if (delay < 0)
                co_return response;
            Log::Info("[BaseRepeater] Retry to perform operation in " + std::to_string(delay) +
                      " milliseconds.");
            co_await cancellation.Add(RealSeconds(delay / 1000.0));
        }
    }

protected:
    virtual int GetNextDelayTime() = 0;  ///< Milliseconds until the next attempt, or below 0 to stop.
    virtual void Reset() = 0;

private:
    std::shared_ptr<IHttpOperation<T>> _operation;
};

/// Base of repeaters with a limit: MaxAttempts is the number of attempts in all. 0 means no limit.
template<typename T, typename Self>
class CountingRepeater : public BaseRepeater<T> {
public:
    using BaseRepeater<T>::BaseRepeater;

    std::shared_ptr<Self> SetMaxAttempts(int attempts) {
        Me().MaxAttempts = attempts;
        return std::static_pointer_cast<Self>(this->shared_from_this());
    }
    std::shared_ptr<Self> MakeInfinity() { return SetMaxAttempts(0); }

protected:
    void Reset() override { _attempts = 0; }
    int GetNextDelayTime() override {
        ++_attempts;
        return Me().MaxAttempts > 0 && _attempts >= Me().MaxAttempts ? -1 : Me().GetDelay(_attempts);
    }

private:
    Self& Me() { return static_cast<Self&>(*this); }

    int _attempts = 0;
};

template<typename T>
class UniformRepeater : public CountingRepeater<T, UniformRepeater<T>> {
public:
    using CountingRepeater<T, UniformRepeater<T>>::CountingRepeater;

    int Delay = 1000;  ///< Milliseconds between two attempts.
    int MaxAttempts = 2;

    std::shared_ptr<UniformRepeater> SetDelay(int milliseconds) {
        Delay = milliseconds;
        return std::static_pointer_cast<UniformRepeater>(this->shared_from_this());
    }
    int GetDelay(int) const { return Delay; }
};

template<typename T>
class IncrementalRepeater : public CountingRepeater<T, IncrementalRepeater<T>> {
public:
    using CountingRepeater<T, IncrementalRepeater<T>>::CountingRepeater;

    /// Milliseconds of the first pause. The next one is twice as long, the one after it three times.
    int BaseDelay = 1000;
    int MaxDelay = 0;  ///< The longest pause in milliseconds. 0 means no limit.
    int MaxAttempts = 3;

    std::shared_ptr<IncrementalRepeater> SetBaseDelay(int milliseconds) {
        BaseDelay = milliseconds;
        return std::static_pointer_cast<IncrementalRepeater>(this->shared_from_this());
    }
    std::shared_ptr<IncrementalRepeater> SetMaxDelay(int milliseconds) {
        MaxDelay = milliseconds;
        return std::static_pointer_cast<IncrementalRepeater>(this->shared_from_this());
    }
    int GetDelay(int attempt) const {
        const int delay = BaseDelay * attempt;
        return MaxDelay > 0 ? std::min(delay, MaxDelay) : delay;
    }
};

/// Waits until the device has a network before it sends an HTTP operation.
template<typename T>
class InternetReachabilityWaiter : public IHttpPolicy<T> {
public:
    explicit InternetReachabilityWaiter(std::shared_ptr<IHttpOperation<T>> operation)
        : _operation(std::move(operation)) {}

    Task<T> SendAsync(CancelToken cancellation = {}) override {
        const auto self = this->shared_from_this();
        co_await TaskExtensions::WaitForInternetReachableAsync(cancellation);
        co_return co_await _operation->SendAsync(cancellation);
    }

private:
    std::shared_ptr<IHttpOperation<T>> _operation;
};

struct UniformRepeaterExtensions {
    template<typename Operation>
    static auto AddUniformRepeater(std::shared_ptr<Operation> operation) {
        return std::make_shared<UniformRepeater<typename Operation::Response>>(std::move(operation));
    }
};
struct IncrementalRepeaterExtensions {
    template<typename Operation>
    static auto AddIncrementalRepeater(std::shared_ptr<Operation> operation) {
        return std::make_shared<IncrementalRepeater<typename Operation::Response>>(std::move(operation));
    }
};
struct InternetReachabilityWaiterExtensions {
    template<typename Operation>
    static auto AddInternetReachabilityWaiter(std::shared_ptr<Operation> operation) {
        return std::make_shared<InternetReachabilityWaiter<typename Operation::Response>>(
            std::move(operation));
    }
};

}
