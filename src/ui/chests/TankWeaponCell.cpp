/*
 * Shows one weapon of the tank and counts the cards that arrive for its next level. Initialize
 * sets both counts, UpdateProgressBar adds cards and tells whether they suffice, and ShowGreenBar
 * then gives the full look.
 */
#include "ui/chests/TankWeaponCell.h"

#include "engine/render/ParticleEffect.h"
#include "foundation/audio/SoundManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"
#include "progress/ProgressManager.h"
#include "progress/VibrationManager.h"
#include "ui/battle/WeaponSlot.h"

namespace GameFlow {

COMPONENT(TankWeaponCell)

// A weapon at its highest level has a full bar and no number.
void TankWeaponCell::Initialize(const GUIWeapon& weapon, bool isRewardWeapon, int cards) {
    tile->SetDrawing("button-" + WeaponSlot::GetLook(weapon.type) + "-normal");
    weaponIcon->SetDrawing(ContentManager::Instance().GetWeaponSpriteByType(weapon.type));
    lightImage->SetActive(isRewardWeapon);
    weaponProgressBarRoot->SetActive(isRewardWeapon);
    // Clears the full look, which a cell keeps from an earlier ShowGreenBar.
    ChangeProgressBarColor(false);
    HideCell();
    // The price belongs to the next level, so a weapon at level 3 reads the entry of level 4.
    _needCardsCount =
        weapon.GetWeaponUpgradeInfoByLevel(ProgressManager::Instance().GetWeaponLevel(weapon.type) + 1)
            .EnoughCardCount;
    _currentCardsCount = cards;
    // Adding 0 cards just draws the bar and text, so both counts must be set before.
    UpdateProgressBar(0);
}

bool TankWeaponCell::UpdateProgressBar(int addCards) {
    _currentCardsCount += addCards;
    weaponProgressBar->SetShare(GetCardsShare(_currentCardsCount, _needCardsCount));
    UpdateProgressBarText(_currentCardsCount, _needCardsCount);
    // With 8 of 10 cards, adding 1 returns false and adding 2 returns true. A need of 0 means that
    // there is nothing to reach, and never counts as enough.
    return _needCardsCount > 0 && _currentCardsCount >= _needCardsCount;
}

void TankWeaponCell::UpdateProgressBarText(int currentCard, int needCards) {
    weaponProgressText->SetText(
        needCards == 0 ? "" : std::to_string(currentCard) + " / " + std::to_string(needCards));
}

void TankWeaponCell::ChangeProgressBarColor(bool filled) {
    weaponProgressBar->SetDrawing(GetCardsBar(filled));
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
