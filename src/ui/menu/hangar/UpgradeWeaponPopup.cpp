/*
 * Plays the celebration of an upgrade as one of two coroutines, for a weapon or for a tank. The
 * caller sets the public fields for the type and level, then calls Show, which rewinds the
 * animations, prepares the panel and starts the coroutine kept in _currentRoutine. The coroutine
 * moves through timed steps and closes the popup itself. A tap on the background stops it and
 * takes a shorter way to the end. The tank's new medal and health arrive through the Scheduler,
 * beside the coroutine.
 */
#include "ui/menu/hangar/UpgradeWeaponPopup.h"

#include "battle/tanks/Tank.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/Scheduler.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(UpgradeWeaponPopup)

void StarRefs::PlayEffect() const {
    vfx->Play();
}

void UpgradeWeaponPopup::OnCreate() {
    Popup::OnCreate();
    backgroundButton->onClick.Add(this, &UpgradeWeaponPopup::BackgroundButton_OnClick);
}

void UpgradeWeaponPopup::OnDestroy() {
    // Delayed calls capture this, so they must be dropped before the popup is destroyed. The
    // scheduler itself may already be gone, hence the null test.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
    Popup::OnDestroy();
}

void UpgradeWeaponPopup::Show() {
    // Rewinding comes before Popup::Show, so that the popup does not open in the state where its
    // last run ended.
    CleanUp();
    Popup::Show();
    Initialize();
}

void UpgradeWeaponPopup::CleanUp() {
    cardInnerAnimation->SetBeginStateImmediately();
    upgradeWeaponAnimationColor->SetBeginStateImmediately();
    tankIconSpriteScale->SetBeginStateImmediately();
    garageTankObjectColor->SetBeginStateImmediately();
    cardSizeAnimation->SetBeginStateImmediately();
    cardMovementAnimation->SetBeginStateImmediately();
    upgradeTankAnimation->GetOwner().SetActive(false);
    upgradeWeaponAnimation->GetOwner().SetActive(false);
}

void UpgradeWeaponPopup::Initialize() {
    const bool isTank = UpgradeLevelType == GameFlow::UpgradeLevelType::UpgradeTank;
    weaponPanel->SetActive(!isTank);
    tankPanel->SetActive(isTank);
    tankInfoObject->SetActive(isTank);
    garageTankAnimation->GetOwner().SetActive(false);
    if (isTank) {
        AddTankAnimation();
        descriptionLabel->SetText(
            ContentManager::Instance().GetTankByType(TankType)->GetTankDescriptionLocalization());
        // The tank's level has already been raised, so the old one is one less. For a tank that is
        // now level 4, the sequence gets 3 and counts from health entry 3 to entry 4.
        _currentRoutine = PlayTankSequense(ProgressManager::Instance().GetTankLevel(TankType) - 1);
    } else {
        DescribeWeapon();
        _currentRoutine = PlayWeaponSequense();
    }
    // The task is kept in the field as well as run, so that BackgroundButton_OnClick can stop it.
    Run(*_currentRoutine);
    // Each effect starts later, at its time in the animation.
    engine::ParticleEffect::StopAll(GetOwner());
    engine::ParticleEffect::ClearAll(GetOwner());
}

void UpgradeWeaponPopup::DescribeWeapon() {
    const ContentManager& content = ContentManager::Instance();
    const GUIWeapon& weapon = *content.GetWeaponByType(WeaponType);
    weaponNameLabel->SetText(weapon.GetWeaponNameLocalization());
    weaponIconSprite->SetDrawing(content.GetWeaponSpriteByType(WeaponType));
    descriptionLabel->SetText(weapon.GetWeaponDescriptionLocalization());
}

void UpgradeWeaponPopup::AddTankAnimation() {
    garageTankAnimation->SetSkeleton(
        ContentManager::Instance().GetTankRefsByType(TankType).animationDataAsset);
    garageTankAnimation->GetOwner().SetActive(true);
    garageTankAnimation->GetSkeleton().Play("tank_in");
    // The queued loop follows once the entrance has played, and keeps the tank moving until the
    // popup closes.
    garageTankAnimation->GetSkeleton().Queue("idle", {.loop = true});
}

// Lights the stars that the weapon had before this upgrade. With an offset of 2 and a new level of
// 4, these are stars 0 and 1; star 2 stays dark until PlayUpgradeWeaponLevelOnStar.
void UpgradeWeaponPopup::InitializeStars() {
    for (int i = 0; i < int(stars.size()); ++i)
        stars[i].SetColor(i < UpgradeLevel - weaponLevelOffset ? enableColor : disableColor);
}

void UpgradeWeaponPopup::PlayUpgradeWeaponLevelOnStar() {
    if (stars.empty())
        return;
    // Uses the same offset as InitializeStars, so level 4 gives star 2. The clamp keeps other
    // levels inside the list: with 5 stars, level 8 gives star 4 and level 1 gives star 0. It
    // needs a list that is not empty, which the test above ensures.
    const StarRefs& star = stars[std::clamp(UpgradeLevel - weaponLevelOffset, 0, int(stars.size()) - 1)];
    star.PlayAnimation();
    star.PlayEffect();
    star.SetColor(enableColor);
    SoundManager::Instance().PlayAudioWithKey("STAR_THREE");
}

// Each wait counts from the step before it, so the delays add up: with the default fields the
// popup closes after 0.1 + 2.17 + 2 + 0 + 0.5 = 4.77 seconds.
Task<> UpgradeWeaponPopup::PlayWeaponSequense() {
    InitializeStars();
    // This wait must stay ahead of the effects, because Initialize stops and clears the popup's
    // effects right after it starts the coroutine.
    co_await Seconds(0.1);

    upgradeWeaponAnimation->GetOwner().SetActive(true);
    upgradeWeaponAnimation->GetSkeleton().Play(WEAPON_APPEAR_ANIMATION);
    PlayUpgradeWeaponLevelOnStar();
    upgradeWeaponAnimationColor->PlayAnimationAsync();
    cardInnerAnimation->PlayAnimationAsync();
    SoundManager::Instance().PlayAudioWithKey("WEAPON_UPGRADE_SEQUENCE");
    co_await Seconds(delayForMainFlyCard);

    cardMovementAnimation->PlayAnimationAsync();
    cardSizeAnimation->PlayAnimationAsync();
    co_await Seconds(delayForStarEffect);

    PlayWeaponArrowsEffect();
    co_await Seconds(effectEnableDelay);

    upgradeWeaponAnimation->GetSkeleton().Play(WEAPON_DISAPPEAR_ANIMATION);
    co_await Seconds(delayForHide);

    weaponPanel->SetActive(false);
    tankArrowsEffect->Stop();
    Hide("get");
}

Task<> UpgradeWeaponPopup::PlayTankSequense(int currentLevel) {
    co_await Seconds(0.1);

    // Both the old and the new level need an entry in this list, as at() throws for an index
    // outside it.
    const auto& health = CharacterManager::Instance().TankByType(TankType)->healthPointsByLevel;
    tankIconSprite->SetDrawing(
        ContentManager::Instance().GetRankIconByLevel(ProgressManager::Instance().GetTankLevel(TankType)));
    hpLabel->SetText(std::to_string(health.at(currentLevel)));
    hpLabelScale->SetBeginStateImmediately();
    tankPanel->SetActive(true);
    // A tap may have stopped the last run while the speed was 0, so it is set again here.
    upgradeTankAnimation->speed = 1;
    upgradeTankAnimation->GetOwner().SetActive(true);
    upgradeTankAnimation->GetSkeleton().Play("idle", {.loop = true});
    upgradeTankAnimationColor->PlayAnimationAsync();
    garageTankObjectColor->PlayAnimationAsync();
    SoundManager::Instance().PlayAudioWithKey("TANK_UPGRADE_SEQUENCE");
    co_await Seconds(delayTankUpgradeAppear);

    PlayTankArrowsEffect();
    // Freezes the light while the arrows and the medal play; it moves again with the new health.
    upgradeTankAnimation->speed = 0;
    co_await Seconds(delayForStarEffect);

    Scheduler& scheduler = Scheduler::Instance();
    tankIconSpriteScale->PlayAnimationAsync();
    // The delay is a share of the animation's length: 0.36 of a 0.5 second animation is 0.18
    // seconds. The coroutine does not wait for this call.
    scheduler.CallMethodWithDelay(
        this, [this, currentLevel] { ShowNewMedal(currentLevel + 1); },
        tankLevelIconUpdateDelay * tankIconSpriteScale->AnimationLenght());
    co_await Seconds(delayBetweenTweens);

    upgradeTankAnimation->speed = 1;
    hpLabelScale->PlayAnimationAsync();
    // The new value is copied into the call, so it does not depend on the coroutine's local
    // reference. It has to appear before delayForHide runs out: with a 1 second animation it comes
    // after 0.36 seconds, 0.14 before the panel is hidden.
    scheduler.CallMethodWithDelay(
        this, [this, next = health.at(currentLevel + 1)] { ShowNewHealth(next); },
        tankHpUpdateDelay * hpLabelScale->AnimationLenght());
    co_await Seconds(delayForHide);

    tankPanel->SetActive(false);
    Hide("get");
}

void UpgradeWeaponPopup::ShowNewMedal(int level) {
    tankIconSprite->SetDrawing(ContentManager::Instance().GetRankIconByLevel(level));
    upgradeTankIconEffect->Play();
}

void UpgradeWeaponPopup::ShowNewHealth(int health) {
    SoundManager::Instance().StopAudioWithKey("STAR_THREE");
    hpLabel->SetText(std::to_string(health));
    tankHpUpdateEffect->Play();
}

void UpgradeWeaponPopup::PlayTankArrowsEffect() const {
    tankArrowsEffect->Play();
}

void UpgradeWeaponPopup::PlayWeaponArrowsEffect() const {
    weaponArrowsEffect->Play();
}

void UpgradeWeaponPopup::BackgroundButton_OnClick() {
    // Without this the coroutine would go on behind the skipped sequence and call Hide itself
    // later.
    if (_currentRoutine)
        _currentRoutine->Stop();
    if (UpgradeLevelType == GameFlow::UpgradeLevelType::UpgradeTank)
        SkipTankSequence();
    else
        SkipWeaponSequence();
}

// The part of skipping that tanks and weapons share. The effects may be unset, but the two
// animations at the end are used without a test, so a popup needs both even for a weapon.
void UpgradeWeaponPopup::SkipSequence() {
    for (const auto& effect :
         {upgradeTankIconEffect, tankHpUpdateEffect, tankArrowsEffect, weaponArrowsEffect})
        if (effect)
            effect->Stop();
    garageTankObjectColor->SetEndStateImmediately();
    hpLabelScale->SetEndStateImmediately();
}

void UpgradeWeaponPopup::SkipTankSequence() {
    SoundManager::Instance().StopAudioWithKey("TANK_UPGRADE_SEQUENCE");
    SkipSequence();
    upgradeTankAnimationColor->SetEndStateImmediately();
    tankPanel->SetActive(false);
    HideWidgetAfterAnimation();
}

void UpgradeWeaponPopup::SkipWeaponSequence() {
    SoundManager::Instance().StopAudioWithKey("WEAPON_UPGRADE_SEQUENCE");
    // PlayUpgradeWeaponLevelOnStar starts this sound separately from the sequence's own, so both
    // have to be stopped.
    SoundManager::Instance().StopAudioWithKey("STAR_THREE");
    SkipSequence();
    upgradeWeaponAnimationColor->SetEndStateImmediately();
    weaponPanel->SetActive(false);
    HideWidgetAfterAnimation();
}

}
