#pragma once

#include "engine/core/Component.h"

namespace engine {

/// Binds the services of the game when its object is made. Once its whole tree is created, the container
/// starts.
class Installer : public Component {
    FIELDS(Installer, Component)

public:
    /// Where components of that object find their services.
    static Container& GetContainerFor(const SceneObject& object);

    void OnCreate() final { InstallBindings(GetContainer()); }
    void OnEnable() final { GetContainer().Start(); }

protected:
    virtual void InstallBindings(Container& container) = 0;
    virtual Container& GetContainer();
};

/// Binds what only the objects of its own template shall find.
class LocalInstaller : public Installer {
    FIELDS(LocalInstaller, Installer)

private:
    friend class Installer;
    Container& GetContainer() override;

    std::unique_ptr<Container> _container;
};

}
