#pragma once

#include "foundation/SingletonRegistry.h"

namespace GameFlow {

/// A manager of which there is one for the whole game, reachable from everywhere:
///
///     class GiftManager : public SingletonComponent<GiftManager> {
///         FIELDS(GiftManager, SingletonComponent<GiftManager>, everydayGifts)
///
///     GiftManager::Instance().Claim();
///
/// Whoever asks first makes it: from the template GiftManager.yaml with its designer data, or without one if
/// there is no such template. When it was destroyed it does not come back by itself. It can have another base
/// than Component.
template<typename T, typename Base = Component>
class SingletonComponent : public Base {
    friend const Type& TypeOf(const SingletonComponent*) { return Type::Of<Base>(); }

public:
    /// Throws if it was destroyed. In OnDisable and OnDestroy use InstanceIfExist.
    static T& Instance() { return static_cast<T&>(GetRegistry().Get()); }

    /// Null if there is none; never makes one.
    static T* InstanceIfExist() { return static_cast<T*>(GetRegistry().GetSingleton(false)); }
    static bool HasFoundInstance() { return InstanceIfExist(); }

    /// Who overrides this calls it first.
    void OnCreate() override {
        Base::OnCreate();
        if (IsSingletonObject())
            Register();
    }

    /// False for one that nobody shall find by Instance.
    virtual bool IsSingletonObject() const { return true; }

protected:
    /// For a manager whose base is one too: OnCreate would also register it as that one.
    void Register() { GetRegistry().InternalRegister(*this); }

private:
    static SingletonRegistry& GetRegistry() {
        static SingletonRegistry registry(Type::Of<T>());
        return registry;
    }
};

}
