/*
 * Looks services up and creates them when first needed. Find searches this container and then its
 * parents, FindBinding picks the binding, and GetObject returns its object or makes one.
 */
#include "engine/container/Container.h"

#include <stdexcept>

namespace engine {

void Container::ThrowUnbound(std::string_view type) {
    throw std::logic_error("Nothing is bound for " + std::string(type));
}

void* Container::Find(std::string_view type, Cast cast) const {
    for (const Container* container = this; container; container = container->_parent)
        if (Binding* binding = container->FindBinding(type, cast)) {
            void* object = container->GetObject(*binding);
            // A base class can lie at another address than the object, so the pointer is converted
            // unless the class is the bound one itself.
            return binding->type == type ? object : *cast(*binding, object);
        }
    return nullptr;
}

// Doesn't create services: if cast gets null instead of a service, it only checks the class.
Container::Binding* Container::FindBinding(std::string_view type, Cast cast) const {
    const auto isThere = [](const Binding& binding) {
        // A binding whose component or scene object has been destroyed is skipped.
        return !binding.life.GetId() || binding.life.GetTarget();
    };
    // The exact class comes first, so it is never ambiguous with classes derived from it.
    for (const auto& binding : _bindings)
        if (binding->type == type && isThere(*binding))
            return binding.get();
    Binding* found = nullptr;
    for (const auto& binding : _bindings) {
        if (!isThere(*binding) || !cast(*binding, nullptr))
            continue;
        if (found)
            throw std::logic_error("Both " + std::string(found->type) + " and " + std::string(binding->type) +
                                   " are bound for " + std::string(type));
        found = binding.get();
    }
    return found;
}

void* Container::GetObject(Binding& binding) const {
    if (binding.object)
        return binding.object;
    if (binding.isBeingMade)
        throw std::logic_error(std::string(binding.type) + " cannot be created, because it needs itself");
    // Clears the flag even if make throws, so that a later request can try again.
    struct Mark {
        explicit Mark(bool& flag) : flag(flag) { flag = true; }
        ~Mark() { flag = false; }
        bool& flag;
    } mark(binding.isBeingMade);
    const std::shared_ptr<void> made = binding.make(*this);
    if (binding.isTransient) {
        // The container keeps each transient object until its own end, because callers only get a
        // plain pointer.
        _transients.push_back(made);
        return made.get();
    }
    binding.owned = made;
    return binding.object = made.get();
}

void Container::Start() {
    for (const auto& inject : std::exchange(_injections, {}))
        inject();
    // Initialize may bind more services, so this counts instead of using iterators. Counting up
    // before the call keeps a nested Start from initialising the same service twice.
    while (_initializedCount < _bindings.size())
        if (Binding& binding = *_bindings[_initializedCount++]; binding.initialize && !binding.isTransient)
            binding.initialize(GetObject(binding));
}

}
