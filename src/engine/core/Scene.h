#pragma once

#include "engine/core/SceneObject.h"

#include <memory>
#include <vector>

namespace engine {

/// Owns all objects of the running game and calls their components.
class Scene {
public:
    Scene();

    /// The top object of the scene. Put new objects under it or under one of its children.
    SceneObject& GetRoot() const { return *_root; }

    /// Changes whenever an object or an active component is added, removed, moved in the tree, or switched on
    /// or off. While the number stays the same, code needn't search for components again.
    static unsigned GetTreeVersion() { return _treeVersion; }

    Container& GetContainer() { return _container; }

private:
    friend class Component;
    friend class Loop;
    friend class SceneObject;

    // Called by Loop.
    void Step();
    void Frame();
    void Animate();
    void AfterFrame();
    void RemoveDestroyed();
    void DestroyAll();

    // Called by objects and components.
    void Add(Component& component);
    void StartLater(Component& component) { _starting.push_back(&component); }
    void DestroyLater(Object& object) { _dying.push_back(object.shared_from_this()); }

    void StartNewComponents();
    using Components = std::vector<Component*>;
    void CallAll(const Components& components, Component::Callback callback, const char* name);

    inline static unsigned _treeVersion = 0;  // Shared, so that a new scene doesn't repeat a number.

    Container _container;
    std::shared_ptr<SceneObject> _root;
    Components _starting;
    Components _withStep;
    Components _withFrame;
    Components _withAnimate;
    Components _withAfterFrame;
    std::vector<std::shared_ptr<Object>> _dying;
    std::vector<SceneObject*> _parentsOfDestroyed;
};

}
