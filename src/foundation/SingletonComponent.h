#pragma once

#include "foundation/SingletonRegistry.h"

namespace GameFlow {

/// Base of a manager that exists once in the whole game and can be used from everywhere:
///
///     class GiftManager : public SingletonComponent<GiftManager> {
///         FIELDS(GiftManager, SingletonComponent<GiftManager>, everydayGifts)
///
///     GiftManager::Instance().Claim();
///
/// The first call of Instance creates the manager: from the template with its name, such as GiftManager.yaml,
/// or else as an object without settings. The manager may have another base class than Component.
template<typename T, typename Base = Component>
class SingletonComponent : public Base {
    friend const Type& TypeOf(const SingletonComponent*) { return Type::Of<Base>(); }

public:
    /// Returns the manager. Throws if it was destroyed, so use InstanceIfExist in OnDisable and OnDestroy.
    static T& Instance() { return static_cast<T&>(GetRegistry().Get()); }

    /// Returns the manager, or null if there is none. Never creates one.
    static T* InstanceIfExist() { return static_cast<T*>(GetRegistry().GetSingleton(false)); }
    static bool HasFoundInstance() { return InstanceIfExist(); }

    /// Registers the manager, so that Instance finds it. An override must call this function first.
    void OnCreate() override {
        Base::OnCreate();
        if (IsSingletonObject())
            Register();
    }

    /// Whether Instance finds this object. An override can return false for a second object of the class.
    virtual bool IsSingletonObject() const { return true; }

protected:
    /// Registers the object as the manager of class T. Needed if the base class is itself a singleton: its
    /// OnCreate only registers the object as that base class.
    void Register() { GetRegistry().InternalRegister(*this); }

private:
    static SingletonRegistry& GetRegistry() {
        static SingletonRegistry registry(Type::Of<T>());
        return registry;
    }
};

}
