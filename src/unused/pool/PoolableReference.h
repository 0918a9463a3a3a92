#pragma once

#include "foundation/CustomDebug.h"
#include "foundation/pool/PoolableObjectInfo.h"

namespace GameFlow {

/// Refers to a component of an object from a pool, until the object goes back there: whoever gets the object
/// next is not the one that was meant.
template<typename T>
class PoolableReference {
public:
    PoolableReference() = default;
    explicit PoolableReference(T* component) { Set(component); }

    /// An object that comes from no pool is reported, unless that is fine.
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

    /// Null once the object was given back, or is gone.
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
