#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Base of a pool that returns an unused object whenever one is needed.
template<typename T>
class ISingleTemplatePool {
public:
    virtual ~ISingleTemplatePool() = default;
    virtual T& Get() = 0;
};

/// Reuses copies of one template, such as the cells of a bar. All copies have the same parent. T is a
/// component of the template:
///
///     class WeaponSlotPool : public SingleTemplatePool<WeaponSlot> {
///         FIELDS(WeaponSlotPool, Component, parent, templateObject)
///
/// Get returns a copy that is inactive. The caller activates it, and returns it by making it inactive again.
template<typename T>
class SingleTemplatePool : public Component, public ISingleTemplatePool<T> {
    friend const Type& TypeOf(const SingleTemplatePool*) { return Type::Of<Component>(); }

public:
    Ref<SceneObject> parent;
    Template<T> templateObject;

    T& Get() override {
        for (const auto& object : _cachedObjects)
            if (object && !object->GetOwner().IsActiveSelf())
                return *object;
        return *_cachedObjects.emplace_back(Instance());
    }

    /// Creates another copy that isn't part of the pool: Get never returns it.
    T& Instance() const { return Instantiate(*templateObject, *parent); }

protected:
    std::vector<Ref<T>> _cachedObjects;
};

}
