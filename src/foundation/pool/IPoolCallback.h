#pragma once

namespace GameFlow {

/// Notifies a component when its object leaves a pool or returns to it. OnCreateFromPool and OnReturnToPool
/// are called for components of the object and its active children, OnPop and OnPush only for those of the
/// object itself.
class IPoolCallback {
public:
    virtual ~IPoolCallback() = default;

    virtual void OnCreateFromPool() {}
    virtual void OnPop() {}
    virtual void OnReturnToPool() {}
    virtual void OnPush() {}
};

}
