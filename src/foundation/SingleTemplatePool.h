#pragma once

#include "engine/core/Instantiate.h"
#include "engine/core/Template.h"

namespace GameFlow {

/// Hands out copies of one template below one parent, such as the cells of a bar. T is a component:
///
///     class WeaponSlotPool : public SingleTemplatePool<WeaponSlot> {
///         FIELDS(WeaponSlotPool, Component, parent, templateObject)
///
/// Who gets a copy switches its object on, and gives it back by switching it off.
template<typename T>
class SingleTemplatePool : public engine::Component {
    friend const engine::Type& TypeOf(const SingleTemplatePool*) {
        return engine::Type::Of<engine::Component>();
    }

public:
    engine::Ref<engine::SceneObject> parent;
    engine::Template<T> templateObject;

    T& Get() {
        for (const auto& object : _cachedObjects)
            if (object && !object->GetOwner().IsActiveSelf())
                return *object;
        return *_cachedObjects.emplace_back(engine::Instantiate(*templateObject, *parent));
    }

private:
    std::vector<engine::Ref<T>> _cachedObjects;
};

}
