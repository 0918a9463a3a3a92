#pragma once

namespace GameFlow {

/// A component that wants to know when its object leaves a pool and comes back. OnPop and OnPush are only for
/// the object itself, the others also for what is below it.
class IPoolCallback {
public:
    virtual ~IPoolCallback() = default;

    virtual void OnCreateFromPool() {}
    virtual void OnPop() {}
    virtual void OnReturnToPool() {}
    virtual void OnPush() {}
};

}
