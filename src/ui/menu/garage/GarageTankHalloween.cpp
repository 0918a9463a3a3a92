/*
 * Adds an eye effect and a delayed steam sound to the common events.
 */
#include "ui/menu/garage/GarageTankHalloween.h"

#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(GarageTankHalloween)

void GarageTankHalloween::TankAnimation_State_Event(const std::string& event) {
    GarageTank::TankAnimation_State_Event(event);
    if (event == EYE_ANIMATION_NAME)
        PlayEffects(fxEyeBlinkType, fxEyesTransforms, 5);
    else if (event == STEAM_ANIMATION_NAME)
        Run(After(DELAY_BEFORE_STEAM_SOUND, [] {
            // Checked after the delay, so the sound stays off if it was disabled in the meantime.
            if (AudioManager::Instance().IsEnableAudioByType(AudioType::HangarTank))
                SoundManager::Instance().PlayAudioWithKey("WeaponShoot_ACID_STREAM");
        }));
}

}
