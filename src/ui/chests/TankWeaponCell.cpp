#include "ui/chests/TankWeaponCell.h"

#include "engine/render/ParticleEffect.h"
#include "foundation/audio/SoundManager.h"
#include "progress/GUIWeapon.h"
#include "progress/ProgressManager.h"
#include "progress/VibrationManager.h"
#include "ui/battle/WeaponSlot.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TankWeaponCell)

// A weapon at its highest level has a full bar and no number.
void TankWeaponCell::Initialize(const GUIWeapon& weapon, bool isRewardWeapon, int cards) {
    tile->SetDrawing("button-" + WeaponSlot::GetLook(weapon.type) + "-normal");
    weaponIcon->SetDrawing(weapon.GetWeaponIconName());
    lightImage->SetActive(isRewardWeapon);
    weaponProgressBarRoot->SetActive(isRewardWeapon);
    ChangeProgressBarColor(false);
    HideCell();
    _needCardsCount =
        weapon.GetWeaponUpgradeInfoByLevel(ProgressManager::Instance().GetWeaponLevel(weapon.type) + 1)
            .EnoughCardCount;
    _currentCardsCount = cards;
    UpdateProgressBar(0);
}

bool TankWeaponCell::UpdateProgressBar(int addCards) {
    _currentCardsCount += addCards;
    const bool isFull = _currentCardsCount >= _needCardsCount;
    weaponProgressBar->SetShare(isFull ? 1 : float(_currentCardsCount) / float(_needCardsCount));
    UpdateProgressBarText(_currentCardsCount, _needCardsCount);
    return isFull && _needCardsCount > 0;
}

void TankWeaponCell::UpdateProgressBarText(int currentCard, int needCards) {
    weaponProgressText->SetText(
        needCards == 0 ? "" : std::to_string(currentCard) + " / " + std::to_string(needCards));
}

void TankWeaponCell::ChangeProgressBarColor(bool filled) {
    weaponProgressBar->SetDrawing(filled ? filledBar : defaultBar);
    filledArrow->SetActive(filled);
}

void TankWeaponCell::PlayIdleEffect() {
    idleWeaponEffect->Play();
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
}

void TankWeaponCell::ShowGreenBar() {
    openWeaponEffect->Play();
    ChangeProgressBarColor(true);
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    SoundManager::Instance().PlayAudioWithKey("ROULETTE_CARD_READY_TO_UP");
}

}
