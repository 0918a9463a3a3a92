#pragma once

#include "engine/core/SceneObject.h"

namespace Modules::General::Pool {

enum class PoolUnitStateType { None = 0, Idle = 1, Work = 2 };

class UnitGroup;

/// The pool's record of one object: a copy of a template, or an object that isn't part of a scene.
class PoolUnit {
public:
    PoolUnit(UnitGroup& parentList, engine::SceneObject& target)
        : _parentList(&parentList), _object(target) {}
    PoolUnit(UnitGroup& parentList, std::shared_ptr<void> target)
        : _parentList(&parentList), _target(std::move(target)) {}

    /// Null if the object was destroyed.
    void* GetTarget() const { return _target ? _target.get() : _object.Get(); }
    engine::SceneObject* GetSceneObject() const { return _object.Get(); }

    PoolUnitStateType GetState() const { return _state; }
    void SetState(PoolUnitStateType state) { _state = state; }

    /// Returns false if the object has been returned already, or if the pool was cleared.
    bool Restore();
    void LeaveGroup() { _parentList = nullptr; }

private:
    UnitGroup* _parentList;
    engine::Ref<engine::SceneObject> _object;
    std::shared_ptr<void> _target;
    PoolUnitStateType _state = PoolUnitStateType::Idle;
};

}
