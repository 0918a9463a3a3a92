/*
 * Chooses the container for a scene object: that of the LocalInstaller found in its parents,
 * otherwise the scene's. Local containers are created on first use and linked to the container
 * that applies to the parent object.
 */
#include "engine/container/Installer.h"

#include "engine/core/Scene.h"

namespace engine {

COMPONENT(Installer)
COMPONENT(LocalInstaller)

// Calls OnCreate of a LocalInstaller first, because its bindings are needed now.
Container& Installer::GetContainerFor(const SceneObject& object) {
    if (const auto installer = object.FindInParents<LocalInstaller>()) {
        installer->EnsureCreated();
        return installer->GetContainer();
    }
    return object.GetScene().GetContainer();
}

Container& Installer::GetContainer() {
    return GetScene().GetContainer();
}

Container& LocalInstaller::GetContainer() {
    if (!_container) {
        // The search starts at the parent, so that a container doesn't become its own parent.
        const SceneObject* parent = GetOwner().GetParent();
        _container = std::make_unique<Container>(parent ? &GetContainerFor(*parent) : nullptr);
    }
    return *_container;
}

}
