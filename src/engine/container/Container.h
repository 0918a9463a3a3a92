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

/// A service whose Initialize is called once, after all services of its container are bound.
class Initializable {
public:
    virtual ~Initializable() = default;
    virtual void Initialize() = 0;
};

/// Holds the services of the game and passes them to the objects that need them:
///
///     container.Bind(settings);                       // An existing object, owned elsewhere.
///     container.BindSingle<AdsInitializer>();         // One object, created when first needed. Its
///                                                     // constructor gets other services by reference.
///     container.BindTransient<GameLoadingService>();  // A new object for each request.
///
/// A service is found by its class, its bases and its interfaces. Components get services through a function
/// Construct, which is called before OnCreate. If base classes have one too, each is called. A service that
/// is taken by reference must be bound; a pointer is null if there is none:
///
///     void Construct(SignalBus& signalBus, UIManager* uiManager);
class Container {
public:
    /// Creates a container. Services that are not bound here are looked up in the parent.
    explicit Container(const Container* parent = nullptr) : _parent(parent) {}
    Container(const Container&) = delete;

    template<typename T>
    void Bind(T& object);
    template<typename T>
    void Bind(std::shared_ptr<T> object);

    /// The arguments are passed to the constructor by reference, and take precedence over bound services.
    template<typename T, typename... Arguments>
    void BindSingle(Arguments&... arguments);
    template<typename T, typename... Arguments>
    void BindTransient(Arguments&... arguments);

    /// Return the service for a class or interface. If there is none, Get throws and Find returns null.
    template<typename T>
    T& Get() const;
    template<typename T>
    T* Find() const;

    /// Calls Construct of an object that isn't a component: Inject now, InjectLater at the next Start.
    template<typename T>
    void Inject(T& object) const;
    template<typename T>
    void InjectLater(T& object);  ///< Not called.

    /// Calls Construct for the objects given to InjectLater, and then Initialize of the bound services, in
    /// the order of binding. Later calls only do this for new objects and services.
    void Start();

private:
    struct Binding {
        std::string_view type = {};
        void* object = nullptr;
        AnyRef life = {};  // Refers to the service if it is a component or scene object.
        std::shared_ptr<void> owned = {};
        std::function<std::shared_ptr<void>(const Container&)> make = {};
        bool isTransient = false;
        bool isBeingMade = false;
        void (*throwPointer)(void* object) = nullptr;
        void (*initialize)(void* object) = nullptr;
    };

    /// Converts a service to another class. Returns nothing if the service doesn't have that class.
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
