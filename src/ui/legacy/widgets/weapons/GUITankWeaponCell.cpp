/*
 * Shows a weapon and, if it is a reward, the progress of its cards. Initialize resets the tweens
 * and copies the level's card counts from ProgressManager, and ShowCell lets the cell appear.
 * UpdateProgressBar then adds to the cell's own count, and its result tells the caller when
 * ShowGreenBar is due. The added cards change only what is shown here; nothing is written back to
 * ProgressManager.
 */
#include "ui/legacy/widgets/weapons/GUITankWeaponCell.h"

#include "battle/EffectManager.h"
#include "foundation/audio/SoundManager.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/GUIWeapon.h"
#include "progress/ProgressManager.h"
#include "progress/VibrationManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUITankWeaponCell)

namespace {

constexpr float EffectSeconds = 5;

void PlayTo(Tweener& tween, float duration) {
    tween.duration = duration;
    tween.SetEndState();
}

}

void GUITankWeaponCell::Initialize(const GUIWeapon& weapon, const Vec3& startPosition, bool isRewardWeapon) {
    weaponIcon->SetDrawing(weapon.GetWeaponIconName());
    weaponProgressBarRoot->SetActive(isRewardWeapon);
    tweenMainPosition->beginPosition = startPosition;
    tweenMainPosition->SetBeginStateImmediately();
    tweenMainRotation->SetBeginStateImmediately();
    tweenMainScale->SetBeginStateImmediately();
    tweenMainColor->SetEndStateImmediately();

    const auto levels = ProgressManager::Instance().GetWeaponsLevels();
    const auto found = levels.find(weapon.type);
    // The main tweens are already reset at this point. A weapon that isn't a reward needs no more,
    // and one without an entry has no level to show.
    if (!isRewardWeapon || found == levels.end())
        return;
    const int level = found->second.level;
    // At the highest level there is no next one to ask for, so the counts and bars aren't updated.
    if (level < weapon.GetMaxAvailableLevel()) {
        _needCardsCount = weapon.GetWeaponUpgradeInfoByLevel(level + 1).EnoughCardCount;
        _currentCardsCount = found->second.cards;
        // Adding 0 cards just draws the stored count.
        UpdateProgressBar(0);
    }
    tweenProgressBarPosition->beginPosition = {};
    tweenProgressBarPosition->SetBeginStateImmediately();
    tweenProgressBarScale->SetEndStateImmediately();
    tweenProgressBarBlueScale->SetBeginStateImmediately();
    tweenProgressBarGreenScale->SetBeginStateImmediately();
    // Reverses the swap of the bars that ShowGreenBar makes, in case the cell is used again.
    weaponProgressBarBlue->SetActive(true);
    weaponProgressBarGreen->SetActive(false);
}

void GUITankWeaponCell::ShowCell(float duration) {
    PlayTo(*tweenMainRotation, duration);
    PlayTo(*tweenMainScale, duration);
    tweenProgressBarPosition->endPosition = progressBarDefaultPosition;
    PlayTo(*tweenProgressBarPosition, duration);
}

bool GUITankWeaponCell::UpdateProgressBar(int addedCards) {
    _currentCardsCount += addedCards;
    // 15 of 20 cards fill 0.75 of the bar. 30 of 20 fill it completely, though the text still
    // reads "30 / 20". If no cards are needed, the divisor is 1 instead of 0.
    const float fill =
        std::clamp(float(_currentCardsCount) / float(std::max(_needCardsCount, 1)), 0.0f, 1.0f);
    for (const auto& bar : weaponProgressBars)
        bar->SetFillAmount(fill);
    for (const auto& text : weaponProgressTexts)
        text->SetText(std::to_string(_currentCardsCount) + " / " + std::to_string(_needCardsCount));
    // The exact comparison works, since the clamp returns exactly 1 as soon as the count reaches
    // the need.
    return fill == 1;
}

void GUITankWeaponCell::ShowGreenBar(float duration) {
    EffectManager::Instance().CreateEffect(*openWeaponEffect, weaponIcon->GetOwner(), {}, EffectSeconds);
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    SoundManager::Instance().PlayAudioWithKey("ROULETTE_CARD_READY_TO_UP");
    tweenIconScale->SetEnabled(true);
    weaponProgressBarGreen->SetActive(true);
    PlayTo(*tweenProgressBarBlueScale, duration);
    PlayTo(*tweenProgressBarGreenScale, duration);
    // The blue bar stays active until its scale tween has had its time, and only then does the
    // arrow start. The cell may be gone by then, hence the check.
    After(duration, [this] {
        if (IsDestroyed())
            return;
        weaponProgressBarBlue->SetActive(false);
        tweenBarGreenArrowScale->SetEnabled(true);
    });
}

void GUITankWeaponCell::PlayIdleEffect() {
    EffectManager::Instance().CreateEffect(*idleWeaponEffect, weaponIcon->GetOwner(), {}, EffectSeconds);
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
}

}
