#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Has one more of something whenever it is needed.
template<typename T>
class ISingleTemplatePool {
public:
    virtual ~ISingleTemplatePool() = default;
    virtual T& Get() = 0;
};

/// Hands out copies of one template below one parent, such as the cells of a bar. T is a component:
///
///     class WeaponSlotPool : public SingleTemplatePool<WeaponSlot> {
///         FIELDS(WeaponSlotPool, Component, parent, templateObject)
///
/// Who gets a copy switches its object on, and gives it back by switching it off.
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

    /// One more copy, which Get does not know.
    T& Instance() const { return Instantiate(*templateObject, *parent); }

protected:
    std::vector<Ref<T>> _cachedObjects;
};

}
