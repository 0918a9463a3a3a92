/*
 * Activates the social network at creation and after each pause, initializing it first if needed.
 */
#include "services/analytics/FacebookManager.h"

#include "engine/device/Device.h"
#include "services/platform/ISocialNetwork.h"

namespace GameFlow {

COMPONENT(FacebookManager)

void FacebookManager::OnCreate() {
    SingletonComponent::OnCreate();
    // Without a network no pause listener is added, so Init can rely on the pointer.
    if (!_socialNetwork)
        return;
    Init();
    Device::Get().OnPause.Add(this, [this](bool isPaused) {
        if (!isPaused)
            Init();
    });
}

void FacebookManager::Init() const {
    if (_socialNetwork->IsInitialized())
        return _socialNetwork->ActivateApp();
    // Activation waits for the callback, which holds a copy of the pointer and doesn't use this
    // component.
    _socialNetwork->Initialize([network = _socialNetwork] { network->ActivateApp(); });
}

}
