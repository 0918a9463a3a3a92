#pragma once

#include "engine/core/Component.h"

namespace engine {

/// Binds services in OnCreate, and initialises them in OnEnable, when its child objects have been created.
class Installer : public Component {
    FIELDS(Installer, Component)

public:
    /// Returns the container with the services for components of a scene object.
    static Container& GetContainerFor(const SceneObject& object);

    void OnCreate() final { InstallBindings(GetContainer()); }
    void OnEnable() final { GetContainer().Start(); }

protected:
    virtual void InstallBindings(Container& container) = 0;
    virtual Container& GetContainer();
};

/// Binds services that only its own scene object and the child objects can find.
class LocalInstaller : public Installer {
    FIELDS(LocalInstaller, Installer)

private:
    friend class Installer;
    Container& GetContainer() override;

    std::unique_ptr<Container> _container;
};

}
