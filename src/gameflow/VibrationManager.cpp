/*
 * Keeps the vibration setting in memory and in the Store, and writes haptics to the journal only
 * while it is on.
 */
#include "gameflow/VibrationManager.h"

#include "engine/device/Journal.h"
#include "engine/device/Store.h"

namespace GameFlow {

COMPONENT(VibrationManager)

void VibrationManager::OnCreate() {
    SingletonComponent::OnCreate();
    // Without a saved value, the default of 1 turns vibration on.
    _vibrationEnabled = Store::Get().GetInt("vibration_enabled", 1) == 1;
}

void VibrationManager::SetIsEnabledVibration(bool isEnabled) {
    _vibrationEnabled = isEnabled;
    Store::Get().SetInt("vibration_enabled", isEnabled);
}

void VibrationManager::PlayVibration(Haptic kind) const {
    if (_vibrationEnabled)
        Journal::Write("haptics", NameOf(kind));
}

}
