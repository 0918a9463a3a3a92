#pragma once

#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

/// Reuses copies of one template. PoolManager creates a pool when it is needed. A pool that needs copies from
/// the start is written into the template of PoolManager.
class ObjectPool : public Component {
    FIELDS(ObjectPool, Component, templateObject, preInstantiateCount, autoExtend)

public:
    static constexpr Vec3 GO_POOL_POSITION = {0, 0, -1000};

    Template<SceneObject> templateObject;  ///< Only set if the pool is written into a template.
    int preInstantiateCount = 0;           ///< The number of copies that are made at the start.
    bool autoExtend = false;               ///< If true, the pool makes another copy when none is left.

    using Action = std::function<void(SceneObject&)>;

    /// Takes a copy out of the pool, activates it, and calls preAction. The caller moves it to its place. If
    /// no copy is left, makes a new one; if there are 25 already, takes the one that was made first away from
    /// its user. Returns null if no copy is left and autoExtend is false.
    virtual SceneObject* Pop(const Action& preAction = {});

    /// Whether the pool has reached its limit, so that Pop would take a copy away from its user.
    bool IsUsedUp() const;

    /// Returns a copy to the pool. ObjectPoolHelper::ReturnToPool does the same without knowing the pool.
    virtual void Push(SceneObject& instance);

    // The number of copies in the pool, without those in use.
    virtual int GetObjectsCount() const { return GetStackLength(); }
    int GetStackLength() const { return int(_stack.size()); }
    /// Removes an unused copy from the pool, without activating it. The pool must not be empty.
    SceneObject* PopObjectForUnload() { return PopObject(); }

    /// Forgets all copies, but doesn't destroy them.
    void Clear();

    /// Returns the template of the copies, or null if none is set.
    const SceneObject* GetTemplate() const { return _original ? _original.Get() : templateObject.Get(); }
    void SetTemplate(const SceneObject& original) { _original = original; }

    void OnStart() override;

protected:
    // Override these functions to store unused copies in another way.
    virtual void PushObject(SceneObject& instance) { _stack.emplace_back(instance); }
    virtual SceneObject* PopObject();
    virtual SceneObject& CreateNewObject();

private:
    SceneObject* Extend();  ///< What Pop does when no copy is left.

    static constexpr std::size_t MaxInstances = 25;

    Ref<const SceneObject> _original;
    Ref<SceneObject> _parent;  // The parent of unused copies. Null until OnStart.

    using Instances = std::vector<Ref<SceneObject>>;
    Instances _instantiatedObjects;  // All copies, including those in use.
    Instances _stack;
};

}
