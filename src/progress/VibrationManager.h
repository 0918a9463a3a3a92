#pragma once

#include "engine/device/Haptics.h"
#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

/// Makes the device vibrate, unless the player has switched that off.
class VibrationManager : public SingletonComponent<VibrationManager> {
    FIELDS(VibrationManager, SingletonComponent<VibrationManager>)

public:
    void OnCreate() override;

    bool IsEnabledVibration() const { return _vibrationEnabled; }
    void SetIsEnabledVibration(bool isEnabled);

    void PlayVibration(Haptic kind) const;

private:
    bool _vibrationEnabled = true;
};

}
