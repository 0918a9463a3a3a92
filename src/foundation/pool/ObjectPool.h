#pragma once

#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

/// Keeps the copies of one template that nobody needs at the moment. PoolManager makes the pools; one that a
/// designer puts below the PoolManager may have copies ready from the start.
class ObjectPool : public Component {
    FIELDS(ObjectPool, Component, templateObject, preInstantiateCount, autoExtend)

public:
    static constexpr Vec3 GO_POOL_POSITION = {0, 0, -1000};

    Template<SceneObject> templateObject;  ///< Only for pools that a designer made.
    int preInstantiateCount = 0;
    bool autoExtend = false;  ///< Whether it makes a copy when none is left.

    using Action = std::function<void(SceneObject&)>;

    /// Switches a copy on and hands it out, after an action. Whoever gets it puts it where it belongs. When
    /// all copies that there may be are in use, the oldest one is taken away from its user. Null if none is
    /// left and the pool does not extend.
    virtual SceneObject* Pop(const Action& preAction = {});

    /// Whether the next copy would be taken away from somebody.
    bool IsUsedUp() const;

    /// Takes a copy back. ObjectPoolHelper::ReturnToPool finds the pool by itself.
    virtual void Push(SceneObject& instance);

    // Those that are not in use.
    virtual int GetObjectsCount() const { return GetStackLength(); }
    int GetStackLength() const { return int(_stack.size()); }
    SceneObject* PopObjectForUnload() { return PopObject(); }  ///< There must be one. It stays switched off.

    /// Forgets all copies without destroying them.
    void Clear();

    /// What it copies, or null.
    const SceneObject* GetTemplate() const { return _original ? _original.Get() : templateObject.Get(); }
    void SetTemplate(const SceneObject& original) { _original = original; }

    void OnStart() override;

protected:
    // What becomes of copies that nobody uses.
    virtual void PushObject(SceneObject& instance) { _stack.emplace_back(instance); }
    virtual SceneObject* PopObject();
    virtual SceneObject& CreateNewObject();

private:
    SceneObject* Extend();  ///< One more, or null.

    static constexpr std::size_t MaxInstances = 25;

    Ref<const SceneObject> _original;
    Ref<SceneObject> _parent;  // Of copies that are not in use, once the pool has started.

    using Instances = std::vector<Ref<SceneObject>>;
    Instances _instantiatedObjects;  // Also those in use.
    Instances _stack;
};

}
