#pragma once

#include "engine/core/AnyRef.h"

#include <functional>
#include <memory>
#include <optional>
#include <string_view>
#include <utility>
#include <vector>

namespace engine {

class Component;

/// Something that wants to be called once, when all bindings are there.
class Initializable {
public:
    virtual ~Initializable() = default;
    virtual void Initialize() = 0;
};

/// Knows the services of the game and hands them to whoever needs them:
///
///     container.Bind(settings);                       // This object, which lives elsewhere.
///     container.BindSingle<AdsInitializer>();         // One object, made when it is needed first. Its
///                                                     // constructor gets what it asks for, by reference.
///     container.BindTransient<GameLoadingService>();  // A new one for everyone who asks.
///
/// What is bound is found by its class, its bases and its interfaces. Components ask like this, and get the
/// answer before OnCreate, each class of a family for itself. A reference must be bound; a pointer is null
/// if nothing is:
///
///     void Construct(SignalBus& signalBus, UIManager* uiManager);
class Container {
public:
    /// What is not bound here is looked up in the parent.
    explicit Container(const Container* parent = nullptr) : _parent(parent) {}
    Container(const Container&) = delete;

    template<typename T>
    void Bind(T& object);
    template<typename T>
    void Bind(std::shared_ptr<T> object);

    /// Arguments given here come before what is bound. They must stay where they are.
    template<typename T, typename... Arguments>
    void BindSingle(Arguments&... arguments);
    template<typename T, typename... Arguments>
    void BindTransient(Arguments&... arguments);

    /// What is bound for a class or interface. Get throws if there is nothing, Find gives null.
    template<typename T>
    T& Get() const;
    template<typename T>
    T* Find() const;

    /// Calls Construct of an object that is no component: now, or at the next Start.
    template<typename T>
    void Inject(T& object) const;
    template<typename T>
    void InjectLater(T& object);

    /// Serves who waits for Construct and then initialises what wants it, in the order of binding. Later
    /// calls do the same for what is new.
    void Start();

private:
    struct Binding {
        std::string_view type = {};
        void* object = nullptr;
        AnyRef life = {};  // Of a component or scene object.
        std::shared_ptr<void> owned = {};
        std::function<std::shared_ptr<void>(const Container&)> make = {};
        bool isTransient = false;
        bool isBeingMade = false;
        void (*throwPointer)(void* object) = nullptr;
        void (*initialize)(void* object) = nullptr;
    };

    /// The object as another class, or nothing if it is no such thing.
    using Cast = std::optional<void*> (*)(const Binding& binding, void* object);
    template<typename T>
    static std::optional<void*> CastTo(const Binding& binding, void* object);

    template<typename T>
    void Add(Binding binding);
    void* Find(std::string_view type, Cast cast) const;
    Binding* FindBinding(std::string_view type, Cast cast) const;
    void* GetObject(Binding& binding) const;
    [[noreturn]] static void ThrowUnbound(std::string_view type);

    const Container* _parent;
    std::vector<std::unique_ptr<Binding>> _bindings;
    mutable std::vector<std::shared_ptr<void>> _transients;
    std::vector<std::function<void()>> _injections;
    std::size_t _initializedCount = 0;
};

}

#include "engine/container/Resolve.h"
