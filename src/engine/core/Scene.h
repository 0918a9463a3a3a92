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

    /// A number that changes whenever an object or component is added, removed, moved in the tree, or
    /// switched on or off. Code that searches for components in every frame can skip the search while this
    /// number is the same.
    static unsigned GetTreeVersion() { return _treeVersion; }

    /// The services that components can ask for.
    Container& GetContainer() { return _container; }

private:
    friend class Component;
    friend class Loop;
    friend class SceneObject;

    // The functions that the game loop calls.
    void Step();
    void Frame();
    void Animate();
    void AfterFrame();
    void RemoveDestroyed();
    void DestroyAll();

    // The functions that objects and components call.
    void Add(Component& component);
    void StartLater(Component& component) { _starting.push_back(&component); }
    void DestroyLater(Object& object) { _dying.push_back(object.shared_from_this()); }

    void StartNewComponents();
    using Components = std::vector<Component*>;
    void CallAll(const Components& components, Component::Callback callback, const char* name);

    // The number that GetTreeVersion returns. Shared by all scenes, so that a new scene doesn't repeat a
    // number.
    inline static unsigned _treeVersion = 0;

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
