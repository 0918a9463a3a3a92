#include "engine/core/Scene.h"

#include <utility>

namespace engine {

Scene::Scene() : _root(std::make_shared<SceneObject>("Root")) {
    _root->_scene = this;
    _root->Refresh();
}

void Scene::Step() {
    StartNewComponents();
    CallAll(_withStep, &Component::OnStep, "OnStep");
}

void Scene::Frame() {
    StartNewComponents();
    CallAll(_withFrame, &Component::OnFrame, "OnFrame");
}

// New components get OnStart first, so that they are drawn in the right position.
void Scene::Animate() {
    StartNewComponents();
    CallAll(_withAnimate, &Component::OnAnimate, "OnAnimate");
}

void Scene::AfterFrame() {
    CallAll(_withAfterFrame, &Component::OnAfterFrame, "OnAfterFrame");
}

// OnDisable and OnDestroy may destroy further objects. Memory is only freed when all are destroyed.
void Scene::RemoveDestroyed() {
    if (_dying.empty())
        return;
    for (std::size_t i = 0; i < _dying.size(); ++i)
        if (const auto object = _dying[i]; !object->IsDestroyed())
            object->DestroyNow();
    for (auto* components : {&_starting, &_withStep, &_withFrame, &_withAnimate, &_withAfterFrame})
        std::erase_if(*components, [](const Component* component) { return component->IsDestroyed(); });
    for (const SceneObject* parent : std::exchange(_parentsOfDestroyed, {}))
        parent->GetChildren();
    _dying.clear();
}

void Scene::DestroyAll() {
    DestroyLater(*_root);
    RemoveDestroyed();
}

void Scene::Add(Component& component) {
    if (component._hasStep)
        _withStep.push_back(&component);
    if (component._hasFrame)
        _withFrame.push_back(&component);
    if (component._hasAnimate)
        _withAnimate.push_back(&component);
    if (component._hasAfterFrame)
        _withAfterFrame.push_back(&component);
}

// Skips components that were switched off meanwhile: they are added again when they are switched on.
void Scene::StartNewComponents() {
    for (std::size_t i = 0; i < _starting.size(); ++i) {
        Component& component = *_starting[i];
        if (component._isActive && !std::exchange(component._isStarted, true))
            component.Call(&Component::OnStart, "OnStart");
    }
    _starting.clear();
}

// Components that are added meanwhile get the callback from the next time on.
void Scene::CallAll(const Components& components, Component::Callback callback, const char* name) {
    const std::size_t count = components.size();
    for (std::size_t i = 0; i < count; ++i)
        if (components[i]->_isActive && components[i]->_isStarted)
            components[i]->Call(callback, name);
}

}
