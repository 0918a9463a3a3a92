/*
 * Runs a component's life from creation to destruction. EnsureCreated adds the component to its
 * scene, injects services and then calls OnCreate. RefreshActive compares the wanted state with
 * the last one and calls OnEnable or OnDisable only on a change. Callbacks go through Call, which
 * logs an exception, so the steps after a failed callback still happen.
 */
#include "engine/core/Component.h"

#include "engine/container/Installer.h"
#include "engine/core/Log.h"
#include "engine/core/Scene.h"
#include "engine/core/SceneObject.h"
#include "engine/core/Wait.h"

#include <algorithm>
#include <utility>

namespace engine {

COMPONENT(Component)

Component::Component() = default;
Component::~Component() = default;

SceneObject& Component::GetOwner() const {
    return *_owner;
}

Transform& Component::GetTransform() const {
    return _owner->transform;
}

Scene& Component::GetScene() const {
    return _owner->GetScene();
}

std::string Component::GetDescription() const {
    return std::string(_type->GetName()) + " of " + (_owner ? _owner->name : "a destroyed object");
}

void Component::SetEnabled(bool enabled) {
    _enabled = enabled;
    // Before creation only the flag is stored. Refreshing here would call OnEnable ahead of
    // OnCreate.
    if (_isCreated)
        RefreshActive();
}

// Doesn't simply return the task of Wait.h: only member coroutines keep their component in memory.
Task<> Component::Until(std::function<bool()> condition) {
    co_await engine::Until(std::move(condition));
}

Task<> Component::After(double seconds, std::function<void()> action) {
    co_await Seconds(seconds);
    action();
}

Task<> Component::Every(double seconds, std::function<void()> action) {
    for (co_await Seconds(seconds); !IsDestroyed(); co_await Seconds(seconds))
        action();
}

std::ptrdiff_t& CastTable::Grow(const Type& type) {
    // Leaves room for 255 types after this one, so that the table rarely grows. The new entries
    // start as Unknown, which makes As compute them on first use.
    const std::size_t count = type.GetIndex() + 256;
    auto* const offsets = new std::ptrdiff_t[count];
    std::fill(std::copy_n(_offsets, _count, offsets), offsets + count, Unknown);
    delete[] std::exchange(_offsets, offsets);
    _count = count;
    return _offsets[type.GetIndex()];
}

void Component::Destroy() {
    if (!IsDestroyed())
        GetScene().DestroyLater(*this);
}

void Component::EnsureCreated() {
    // The exchange comes last, so a template or destroyed component isn't marked as created. The
    // flag is set before the callbacks run, so a nested call returns at once.
    if (IsDestroyed() || _owner->IsTemplate() || std::exchange(_isCreated, true))
        return;
    GetScene().Add(*this);
    if (!_type->GetConstructs().empty())
        Call(&Component::Inject, "Construct");
    Call(&Component::OnCreate, "OnCreate");
}

void Component::Inject() {
    const Container& container = Installer::GetContainerFor(*_owner);
    for (const ConstructFunction construct : _type->GetConstructs())
        construct(this, container);
}

void Component::RefreshActive() {
    const bool isObjectActive = !IsDestroyed() && _owner->IsActiveInHierarchy();
    const bool isActive = isObjectActive && _enabled;
    // The new state is stored before the callback runs, so a callback that calls SetEnabled is
    // compared with the current state.
    if (std::exchange(_isActive, isActive) != isActive) {
        ++Scene::_treeVersion;
        if (isActive && !_isStarted)
            GetScene().StartLater(*this);
        isActive ? Call(&Component::OnEnable, "OnEnable") : Call(&Component::OnDisable, "OnDisable");
        if (!isActive)
            _listenLifetime.reset();
    }
    if (!isObjectActive)
        StopTasks();
}

void Component::DestroyNow() {
    // Switching off first lets an active component get OnDisable before OnDestroy.
    SetEnabled(false);
    Finish();
    EndLife();
    _owner->Remove(*this);
}

void Component::Finish() {
    if (_isCreated)
        Call(&Component::OnDestroy, "OnDestroy");
    StopTasks();
}

void Component::StopTasks() {
    // Moving the token out first leaves _tasks null while the tasks are cancelled, so a nested
    // call finds nothing to cancel.
    if (const auto tasks = std::move(_tasks))
        tasks->Cancel();
}

void Component::Call(Callback callback, const char* name) {
    try {
        (this->*callback)();
    } catch (...) {
        Log::CurrentException(GetDescription() + ", " + name);
    }
}

}
