/*
 * Turns classes into the type-erased bindings that Container.cpp works with. Bind, BindSingle and
 * BindTransient fill a Binding, and Add gives it the functions that still know the class. When an
 * object is needed, MakerOf's function calls MakeFrom, which supplies the constructor and then
 * Construct with services. Find and Get go the other way, from a class to its name and a cast.
 */
#pragma once

// The C++ templates of Container.h, which are compiled for each bound class.

#include "engine/container/Container.h"
#include "engine/core/TypeName.h"

#include <concepts>
#include <type_traits>

namespace engine {

// Deduces the parameter types of Construct and fetches a service for each. For
// Construct(SignalBus&, UIManager*), it calls Get<SignalBus>(), which throws if there is none, and
// Find<UIManager>(), which may return null.
template<auto Construct>
void CallConstruct(void* object, const Container& container) {
    const auto call = [&]<typename Class, typename... Arguments>(void (Class::*construct)(Arguments...)) {
        const auto supply = [&]<typename Argument>(std::type_identity<Argument>) -> decltype(auto) {
            if constexpr (std::is_pointer_v<Argument>)
                return container.Find<std::remove_const_t<std::remove_pointer_t<Argument>>>();
            else
                return container.Get<std::remove_cvref_t<Argument>>();
        };
        (static_cast<Class*>(object)->*construct)(supply(std::type_identity<Arguments>())...);
    };
    call(Construct);
}

/// An argument for constructors that converts to a reference to any bound service. It doesn't convert to the
/// class that is created, because that would choose the copy constructor.
template<typename Made>
class AnyBound {
public:
    explicit AnyBound(const Container& container) : _container(container) {}
    template<typename T>
    requires(!std::same_as<std::remove_const_t<T>, Made>) operator T&() const {
        return _container.Get<std::remove_const_t<T>>();
    }

private:
    const Container& _container;
};

/// Creates an object with services from a container. Uses the constructor that has the fewest arguments.
template<typename T, typename... Arguments>
std::shared_ptr<T> MakeFrom(const Container& container) {
    // Tries no arguments first, then one more AnyBound in each step. A class with only the
    // constructor (A&, B&) fails with none and one, and is made with two. A class that has a
    // default constructor thus gets services only through Construct.
    if constexpr (std::constructible_from<T, Arguments...>) {
        const auto made = std::make_shared<T>(Arguments(container)...);
        if constexpr (requires { &T::Construct; })
            container.Inject(*made);
        return made;
    } else {
        static_assert(sizeof...(Arguments) < 12, "A bound class needs a constructor that takes references");
        return MakeFrom<T, Arguments..., AnyBound<T>>(container);
    }
}

// The arguments are captured by reference, so they must live until the last object is made from
// them.
template<typename T, typename... Arguments>
auto MakerOf(Arguments&... arguments) {
    return [&arguments...](const Container& container) -> std::shared_ptr<void> {
        // Holds just the arguments and has the real container as its parent. Since the nearest
        // container wins, the arguments take precedence over bound services.
        Container given(&container);
        (given.Bind(arguments), ...);
        return MakeFrom<T>(given);
    };
}

template<typename T>
void Container::Bind(T& object) {
    // Only engine objects can be tracked by an AnyRef, which lets FindBinding ignore them after
    // their end.
    if constexpr (std::derived_from<T, Object>)
        Add<T>({.object = &object, .life = AnyRef(&object)});
    else
        Add<T>({.object = &object});
}

template<typename T>
void Container::Bind(std::shared_ptr<T> object) {
    Add<T>({.object = object.get(), .owned = object});
}

template<typename T, typename... Arguments>
void Container::BindSingle(Arguments&... arguments) {
    Add<T>({.make = MakerOf<T>(arguments...)});
}

template<typename T, typename... Arguments>
void Container::BindTransient(Arguments&... arguments) {
    Add<T>({.make = MakerOf<T>(arguments...), .isTransient = true});
}

// Only catching a thrown pointer tells at run time whether it converts to another class.
template<typename T>
void Container::Add(Binding binding) {
    binding.type = FullNameOf<T>();
    // Restores the class that the void pointer has lost. Without captures, the lambda fits into a
    // plain function pointer.
    binding.throwPointer = [](void* object) { throw static_cast<T*>(object); };
    if constexpr (std::derived_from<T, Initializable>)
        binding.initialize = [](void* object) { static_cast<T*>(object)->Initialize(); };
    // Each binding has its own allocation, so references to it stay valid while the vector grows.
    _bindings.push_back(std::make_unique<Binding>(std::move(binding)));
}

// The catch matches if T is the bound class or an accessible, unambiguous base, and adjusts the
// address. A null object gives an optional that holds null, which still means yes; only an empty
// one means no.
template<typename T>
std::optional<void*> Container::CastTo(const Binding& binding, void* object) {
    try {
        binding.throwPointer(object);
    } catch (T* target) {
        return target;
    } catch (...) {
    }
    return {};
}

template<typename T>
T* Container::Find() const {
    return static_cast<T*>(Find(FullNameOf<T>(), &CastTo<T>));
}

template<typename T>
T& Container::Get() const {
    if (T* found = Find<T>())
        return *found;
    ThrowUnbound(FullNameOf<T>());
}

template<typename T>
void Container::Inject(T& object) const {
    CallConstruct<&T::Construct>(&object, *this);
}

template<typename T>
void Container::InjectLater(T& object) {
    // Keeps only a reference, so the object must live until the next Start.
    _injections.push_back([this, &object] { Inject(object); });
}

}
