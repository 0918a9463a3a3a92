#pragma once

namespace GameFlow {

/// A component that is told when its object leaves a pool or returns to it. OnCreateFromPool and
/// OnReturnToPool also reach the components of active children.
class IPoolCallback {
public:
    virtual ~IPoolCallback() = default;

    virtual void OnCreateFromPool() {}
    virtual void OnPop() {}
    virtual void OnReturnToPool() {}
    virtual void OnPush() {}
};

}
