#pragma once

#include "engine/core/Event.h"
#include "engine/core/Object.h"
#include "engine/core/Ref.h"
#include "engine/core/Task.h"
#include "engine/core/Type.h"

#include <functional>
#include <memory>
#include <stdexcept>

namespace engine {

class Scene;
class SceneObject;
class Transform;

/// A piece of behaviour on a scene object. Derive from it, list in FIELDS the fields that templates can set,
/// write COMPONENT(YourClass) into the .cpp and override the callbacks you need. An exception in a callback
/// is logged and the game goes on. To get services, write a function Construct; see container/Container.h.
class Component : public Object {
    FIELDS(Component, void, _enabled)

public:
    Component();
    ~Component() override;

    // The callbacks of the component, in the order in which they are called.

    /// Called once, when the scene object is first active. All fields are set by then.
    virtual void OnCreate() {}
    /// Called whenever the component becomes active, after OnCreate of all that become active with it.
    virtual void OnEnable() {}
    virtual void OnStart() {}  ///< Called once, before the first OnStep or OnFrame.
    virtual void OnStep() {}   ///< Called every 0.02 seconds of game time, for physics.
    virtual void OnFrame() {}
    /// Called in every frame after OnFrame, tasks and tweens. Skeletons change their pose here.
    virtual void OnAnimate() {}
    /// Called in every frame after everything has moved. For components that follow other objects.
    virtual void OnAfterFrame() {}
    virtual void OnDisable() {}  ///< Called whenever the component stops being active.
    /// Called once, at the end of the frame or physics step in which the component is destroyed, unless
    /// OnCreate was never called.
    virtual void OnDestroy() {}

    /// Called when SetParent has added, removed or moved a child of this component's scene object.
    virtual void OnChildrenChange() {}

    /// The scene object that has this component.
    SceneObject& GetOwner() const;
    Transform& GetTransform() const;
    Scene& GetScene() const;

    const Type& GetType() const { return *_type; }

    /// Like dynamic_cast to another class or interface, but quicker.
    template<typename T>
    T* As();
    std::string GetDescription() const override;

    bool IsEnabled() const { return _enabled; }
    void SetEnabled(bool enabled);

    /// Whether the component is enabled and its object is active. Only then are OnStep and OnFrame called.
    bool IsActive() const { return _isActive; }

    /// Calls OnCreate now unless it has been called. For components whose scene object was never active.
    void EnsureCreated();

    /// Makes a task end when the scene object of this component is switched off or the component is
    /// destroyed. Disabling only the component doesn't stop the task.
    template<typename T>
    void Run(const Task<T>& task);

    /// Subscribes a method or function object until this component becomes inactive. Call this in OnEnable.
    template<typename... Arguments, typename Class, typename Result, typename... Parameters>
    void Listen(Event<Arguments...>& event, Result (Class::*method)(Parameters...)) {
        event.Add(static_cast<Class*>(this), method, GetListenLifetime());
    }
    template<typename... Arguments, typename Class, typename Result, typename... Parameters>
    void Listen(Event<Arguments...>& event, Result (Class::*method)(Parameters...) const) {
        event.Add(static_cast<Class*>(this), method, GetListenLifetime());
    }
    template<typename... Arguments, std::invocable<Arguments...> Action>
    void Listen(Event<Arguments...>& event, Action action) {
        event.Add(this, std::move(action), GetListenLifetime());
    }

    /// Ends all tasks that were passed to Run.
    void StopTasks();

    /// Like the functions in Wait.h, but this component stays in memory until the task ends. After() calls
    /// its action even if the component has been destroyed; Every() doesn't.
    Task<> Until(std::function<bool()> condition);
    Task<> After(double seconds, std::function<void()> action);
    Task<> Every(double seconds, std::function<void()> action);

    /// Removes this component from its scene object at the end of the frame or physics step.
    void Destroy();

private:
    friend class Scene;
    friend class SceneObject;
    friend class Type;

    using Callback = void (Component::*)();

    const std::shared_ptr<char>& GetListenLifetime() {
        return _listenLifetime ? _listenLifetime : _listenLifetime = std::make_shared<char>();
    }
    void Inject();
    void RefreshActive();
    void Finish();
    void DestroyNow() override;
    void Call(Callback callback, const char* name);

    Ref<SceneObject> _owner;
    const Type* _type = nullptr;
    std::unique_ptr<CancelToken> _tasks;    // Ends the tasks passed to Run. Null until Run is called.
    std::shared_ptr<char> _listenLifetime;  // Subscriptions made with Listen end when this is reset.
    bool _enabled = true;
    bool _isActive = false;
    bool _isCreated = false;
    bool _isStarted = false;
    bool _hasStep = false;
    bool _hasFrame = false;
    bool _hasAnimate = false;
    bool _hasAfterFrame = false;
};

/// The offset in bytes of one base class or interface inside of each component class, for Component::As.
class CastTable {
public:
    static constexpr std::ptrdiff_t Unknown = -1;  // Not computed yet.
    static constexpr std::ptrdiff_t None = -2;     // The component class doesn't have that base.

    std::ptrdiff_t& operator[](const Type& type) {
        return type.GetIndex() < _count ? _offsets[type.GetIndex()] : Grow(type);
    }

private:
    std::ptrdiff_t& Grow(const Type& type);

    // Never freed, because components may still use the table at the very end of the program.
    std::ptrdiff_t* _offsets = nullptr;
    std::size_t _count = 0;
};

template<typename T>
T* Component::As() {
    static constinit CastTable table;
    std::ptrdiff_t& offset = table[*_type];
    std::byte* const start = reinterpret_cast<std::byte*>(this);
    if (offset == CastTable::Unknown) {
        T* const found = dynamic_cast<T*>(this);
        offset = found ? reinterpret_cast<std::byte*>(found) - start : CastTable::None;
    }
    return offset == CastTable::None ? nullptr : reinterpret_cast<T*>(start + offset);
}

template<typename T>
void Component::Run(const Task<T>& task) {
    if (IsDestroyed())
        return task.Stop();
    if (!_tasks)
        _tasks = std::make_unique<CancelToken>();
    _tasks->Add(task);
}

template<typename T>
Component* NewComponent() {
    T* const component = new T();
    Component* const base = component;
    if (static_cast<void*>(component) != base)
        throw std::logic_error("Component must be the first base of a component class");
    return component;
}

template<typename T>
constexpr ValueFunctions ComponentFunctions = [] {
    using Inherited = void (Component::*)();
    ValueFunctions functions;
    if constexpr (!std::is_abstract_v<T>)
        functions.create = &NewComponent<T>;
    functions.hasStep = !requires {
        requires std::same_as<decltype(&T::OnStep), Inherited>;
    };
    functions.hasFrame = !requires {
        requires std::same_as<decltype(&T::OnFrame), Inherited>;
    };
    functions.hasAnimate = !requires {
        requires std::same_as<decltype(&T::OnAnimate), Inherited>;
    };
    functions.hasAfterFrame = !requires {
        requires std::same_as<decltype(&T::OnAfterFrame), Inherited>;
    };
    return functions;
}();

}
