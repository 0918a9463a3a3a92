#pragma once

#include "foundation/CustomDebug.h"
#include "foundation/pool/PoolableObjectInfo.h"

namespace GameFlow {

/// Refers to a component. Becomes null when the object returns to its pool, as it may then be reused.
template<typename T>
class PoolableReference {
public:
    PoolableReference() = default;
    explicit PoolableReference(T* component) { Set(component); }

    /// Logs an error if the object isn't from a pool, unless allowNonePoolable is true.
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
