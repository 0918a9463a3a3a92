/*
 * Follows the states of the level and repeats the shot's sound after a delay. Turns are counted
 * when a targeting state begins, and in turn earlyTurn ComeEarly plays the echo ahead. It then
 * sets _isAhead, which makes the next shooting state skip its own echo.
 */
#include "battle/terrain/Echo.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "battle/weapons/base/WeaponSound.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/LevelState.h"
#include "gameflow/LevelManager.h"

namespace GameFlow {

COMPONENT(Echo)

void Echo::Level_OnLevelStateChanged(LevelState state, LevelState) {
    const Level& level = *LevelManager::Instance().GetLevel();
    if (IsTargetingState(state) && ++_turns == earlyTurn)
        Run(After(earlyDelay, [this] { ComeEarly(); }));
    // The exchange clears the flag, so just one echo is skipped.
    if (IsShootingState(state) && !std::exchange(_isAhead, false) && !level.GetWeapons().empty())
        Repeat(*level.GetWeapons().front());
}

void Echo::ComeEarly() {
    const Level& level = *LevelManager::Instance().GetLevel();
    const Tank& shooter = *level.GetCurrentTeam()->front();
    // The tank may have fired during earlyDelay. Then _isAhead stays false, and no later echo is
    // lost.
    if (!level.IsTargeting() || shooter.weapons.empty())
        return;
    _isAhead = true;
    Repeat(*shooter.weapons.front());
}

void Echo::Repeat(const WeaponGeneral& weapon) {
    Play();
    const auto* sound = weapon.GetOwner().Find<WeaponSound>();
    const std::string key =
        sound ? sound->SoundKeyForWeaponSoundType(WeaponSoundType::OnShoot, weapon.weaponType) : "";
    if (key.empty())
        return;
    // Captures the key and not the weapon, which may be gone when the delay is over.
    Run(After(delay, [this, key] {
        AudioSourceWrapper* player = SoundManager::Instance().PlayAudioWithKey(key);
        if (!player)
            return;
        player->SetVolume(player->GetVolume() * softness);
        player->GetSource().spatialBlend = 0;  // The echo is equally loud in both speakers.
    }));
}

}
