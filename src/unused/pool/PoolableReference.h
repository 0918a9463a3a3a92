#pragma once

#include "foundation/CustomDebug.h"
#include "foundation/pool/PoolableObjectInfo.h"

namespace GameFlow {

/// A reference to a component of an object from a pool. The reference becomes null when the object returns to
/// its pool, because the object may then be reused for something else.
template<typename T>
class PoolableReference {
public:
    PoolableReference() = default;
    explicit PoolableReference(T* component) { Set(component); }

    /// Sets the component to refer to. Logs an error if its object isn't from a pool, unless
    /// allowNonePoolable is true.
    void Set(T* component, bool allowNonePoolable = false) {
        Reset();
        if (!component)
            return;
        _objComponent = component;
        _pooledObj = component->GetOwner().template Find<PoolableObjectInfo>();
        if (_pooledObj)
            _initialUsageCount = _pooledObj->usageCount;
        else if (!allowNonePoolable)
            CustomDebug::LogError("Object for PoolableReference must be poolable");
    }

    /// Returns the component, or null if its object has been returned to the pool or destroyed.
    T* Get() {
        if (_pooledObj && (_pooledObj->inPool || _pooledObj->usageCount != _initialUsageCount))
            Reset();
        return _objComponent.Get();
    }

    void Reset() { *this = {}; }

private:
    Ref<PoolableObjectInfo> _pooledObj;
    Ref<T> _objComponent;
    int _initialUsageCount = 0;
};

}
