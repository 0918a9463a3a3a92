/*
 * Plays one of two timed celebrations, for a weapon or for a tank, as a coroutine kept in
 * _sequence. Show and SetUpgradeLevelType both lead to Initialize, which stops a running sequence,
 * fills the matching objects and starts a new one. The sequence closes the popup at its end, while
 * Skip stops it and jumps straight to the end states. OnDisable drops the sequence, the effects
 * and the tank, so that the next Show finds _sequence empty and starts afresh.
 */
#include "ui/legacy/popups/weapons/UpgradeWeaponPopupOld.h"

#include "battle/EffectManager.h"
#include "battle/tanks/Tank.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/legacy/widgets/weapons/SkeletonColor.h"
#include "ui/menu/garage/GarageTank.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(UpgradeWeaponPopupOld)

void UpgradeWeaponPopupOld::OnCreate() {
    GUIPopup::OnCreate();
    backgroundButton->onClick.Add(this, &UpgradeWeaponPopupOld::Skip);
    // The arrows are started by an event inside the skeleton's animation, not by a delay in
    // PlayTankSequence, so they keep in step with the animation even while its speed is 0.
    upgradeTankAnimantion->OnNotice.Add(this, [this](const Notice& notice) {
        if (notice.event == "arrows_up")
            PlayEffect(EffectType::UpgradeWeaponArrows, upgradeTankAnimantion->GetOwner(), 1);
    });
}

void UpgradeWeaponPopupOld::OnDisable() {
    GUIPopup::OnDisable();
    if (_sequence)
        _sequence->Stop();
    _effects.clear();
    _sequence.reset();
    if (_garageTank)
        _garageTank->GetOwner().Destroy();
}

void UpgradeWeaponPopupOld::SetUpgradeLevelType(UpgradeLevelType type) {
    _upgradeLevelType = type;
    if (IsActive())
        Initialize();
}

void UpgradeWeaponPopupOld::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    GUIPopup::Show(std::move(onFinished), immediately, delay, callInvokes);
    // SetUpgradeLevelType may already have started a sequence on the active popup. A second
    // Initialize would restart it.
    if (!_sequence)
        Initialize();
}

void UpgradeWeaponPopupOld::Initialize() {
    if (_sequence)
        _sequence->Stop();
    const bool isTank = _upgradeLevelType == UpgradeLevelType::UpgradeTank;
    weaponUpgradeObject->SetActive(!isTank);
    tankUpgradeObject->SetActive(isTank);
    tankInfoObject->SetActive(isTank);
    if (isTank)
        AddTank();
    else
        InitializeWeapon();
    // The tank already has its new level here, so the sequence gets the level before it: at level
    // 5 it shows 4 and then 5. Level 0 stays 0, because the health list has no entry below that.
    _sequence = isTank ? PlayTankSequence(std::max(ProgressManager::Instance().GetTankLevel(TankType) - 1, 0))
                       : PlayWeaponSequence();
    Run(*_sequence);
}

float UpgradeWeaponPopupOld::GetNameScale(std::size_t letters) {
    // Up to 13 letters keep the full size, and each further letter takes off 0.045: 20 letters
    // give 1 - 7 * 0.045 = 0.685. The cast to int lets short names give a negative difference,
    // which the clamp turns into 1. From 36 letters on the result is 0.
    return std::clamp(1 - float(int(letters) - COUNT_LETTERS_WHEN_NON_DOWNSCALE) * ONE_LETTER_MULTIPLE, 0.0f,
                      1.0f);
}

void UpgradeWeaponPopupOld::InitializeWeapon() {
    const GUIWeapon& weapon = *ContentManager::Instance().GetWeaponByType(WeaponType);
    const std::string name = weapon.GetWeaponNameLocalization();
    weaponNameLabel->SetText(name);
    // Counts letters and not bytes: in UTF-8 the continuation bytes have the form 10xxxxxx and are
    // left out, so a letter of two bytes counts once.
    const float scale = GetNameScale(
        std::size_t(std::ranges::count_if(name, [](char byte) { return (byte & 0xC0) != 0x80; })));
    weaponNameLabel->GetTransform().SetScale({scale, scale, 1});
    weaponIconSprite->SetDrawing(weapon.GetWeaponIconName());
    upgradeWeaponAnimantionColor->Restart();
    upgradeWeaponAnimantion->GetSkeleton().Play(appearAnimation);
    if (_garageTank)
        _garageTank->GetOwner().SetActive(false);
}

void UpgradeWeaponPopupOld::AddTank() {
    // Initialize can run again while the popup is visible, and then the tank of the previous run
    // is still there.
    if (_garageTank)
        _garageTank->GetOwner().Destroy();
    GarageTank& tank = Instantiate(
        ContentManager::Instance().GetTankByType(TankType)->GetGarageTankTemplate().Get<GarageTank>(),
        *garageTankObject);
    tank.InitTankOnGetWeaponPopup(TankType);
    tank.GetOwner().Add<SkeletonColor>();
    // The tween must follow the new tank, since its former target may just have been destroyed.
    garageTankObjectColor->target = tank.GetOwner();
    _garageTank = tank;
}

// With the default delays, the disappear animation is queued at 0.7 seconds, the star lights up at
// 2, the weapon starts to hide at 2.5 and the popup at 4.5.
Task<> UpgradeWeaponPopupOld::PlayWeaponSequence() {
    showWeaponControl->Show();
    for (int i = 0; i < std::ssize(starsSprites); ++i) {
        getStarControls[std::size_t(i)]->HideImmediately();
        // Only the stars won earlier are lit here. At level 3 the limit is 3 - 2 = 1, so star 0 is
        // lit and star 1 is left for LightStar.
        starsSprites[std::size_t(i)]->color =
            i < UpgradeLevel - WEAPON_LEVEL_OFFSET ? enableColor : disableColor;
    }
    SoundManager::Instance().PlayAudioWithKey("WEAPON_UPGRADE_SEQUENCE");
    co_await Seconds(delayBetweenAnimations);
    upgradeWeaponAnimantion->GetSkeleton().Queue(disappearAnimation);
    // delayForStarEffect counts from the start of the sequence, so the time already waited is
    // taken off.
    co_await Seconds(std::max(delayForStarEffect - delayBetweenAnimations, 0.0f));
    // The clamp keeps the index in the list: level 1 would give -1 and uses star 0, and levels
    // beyond the last star use the last one.
    LightStar(std::size_t(std::clamp(UpgradeLevel - WEAPON_LEVEL_OFFSET, 0, int(starsSprites.size()) - 1)));
    co_await Seconds(effectEnableDelay);
    PlayEffect(EffectType::UpgradeWeaponArrows, *effectParentTransform, delayForHide + delayForClose);
    co_await Seconds(delayForHide);
    showWeaponControl->Hide();
    co_await Seconds(delayForClose);
    Hide();
}

void UpgradeWeaponPopupOld::LightStar(std::size_t star) {
    PlayEffect(EffectType::UpgradeWeaponStar, starsSprites[star]->GetOwner(), timeToDestroyStarEffect);
    getStarControls[star]->Show();
    SoundManager::Instance().PlayAudioWithKey("STAR_THREE");
}

// Takes the level before the upgrade. The health list needs entries for this level and the next
// one.
Task<> UpgradeWeaponPopupOld::PlayTankSequence(int level) {
    _garageTank->IsNeedEnableEffectsOnUpgrade = true;
    _garageTank->StartAnimationGetWeapon();
    ShowTankLevel(level);
    // An earlier run or Skip may have left these tweens in their end state, from which they would
    // have nowhere to move.
    for (Tweener* tween :
         std::initializer_list<Tweener*>{tankIconSpriteScale.Get(), garageTankObjectColor.Get(),
                                         hpLabelScale.Get(), upgradeTankAnimantionColor.Get()})
        tween->SetBeginStateImmediately();
    showTankControl->Show();
    upgradeTankAnimantion->GetSkeleton().Play("idle");
    upgradeTankAnimantion->speed = 1;
    SoundManager::Instance().PlayAudioWithKey("TANK_UPGRADE_SEQUENCE");
    co_await Seconds(delayTankUpgradeAppear);

    // Freezes the skeleton in its pose while the medal changes. It goes on when the health label
    // starts to grow.
    upgradeTankAnimantion->speed = 0;
    co_await Seconds(delayForStarEffect);

    tankIconSpriteScale->SetEndState();
    // The medal is swapped 36% of the way through its tween. This wait is taken off the next one,
    // so both together last delayBetweenTweens: a tween of 0.5 seconds gives 0.18 and then 0.82.
    const float iconWait = TANK_LEVEL_ICON_UPDATE_DELAY * tankIconSpriteScale->duration;
    co_await Seconds(iconWait);
    tankIconSprite->SetDrawing(ContentManager::Instance().GetRankIconByLevel(level + 1));
    PlayEffect(EffectType::UpgradeTankIcon, tankIconSprite->GetOwner(), 1);
    co_await Seconds(std::max(delayBetweenTweens - iconWait, 0.0f));

    upgradeTankAnimantion->speed = 1;
    hpLabelScale->SetEndState();
    const float healthWait = TANK_HP_UPDATE_DELAY * hpLabelScale->duration;
    co_await Seconds(healthWait);
    SoundManager::Instance().StopAudioWithKey("STAR_THREE");
    ShowTankLevel(level + 1);
    PlayEffect(EffectType::TankHpUpdate, hpLabel->GetOwner(), hpEffectDelay + healthWait);
    showTankControl->Hide();
    co_await Seconds(std::max(1 - healthWait, 0.0f));

    garageTankObjectColor->SetEndState();
    _garageTank->ClearTankEffects();
    Hide();
}

void UpgradeWeaponPopupOld::ShowTankLevel(int level) {
    const auto& health = CharacterManager::Instance().TankByType(TankType)->healthPointsByLevel;
    // The level is a direct index, and at() throws if the list has no entry for it.
    hpLabel->SetText(std::to_string(health.at(std::size_t(level))));
    tankIconSprite->SetDrawing(ContentManager::Instance().GetRankIconByLevel(level));
}

void UpgradeWeaponPopupOld::PlayEffect(EffectType type, SceneObject& parent, float seconds) {
    // Effects are remembered so that Skip can remove them before their time is over. There may be
    // no effect to remember.
    if (SceneObject* effect = EffectManager::Instance().PlayEffectWith(type, parent, {}, seconds))
        _effects.emplace_back(*effect);
}

void UpgradeWeaponPopupOld::Skip() {
    const bool isTank = _upgradeLevelType == UpgradeLevelType::UpgradeTank;
    // Stopped first, so that no later step can start sounds or effects after they are removed
    // below.
    if (_sequence)
        _sequence->Stop();
    SoundManager& sounds = SoundManager::Instance();
    sounds.StopAudioWithKey(isTank ? "TANK_UPGRADE_SEQUENCE" : "WEAPON_UPGRADE_SEQUENCE");
    if (!isTank)
        sounds.StopAudioWithKey("STAR_THREE");
    // Effects have a limited life, so some may be gone already. The list is emptied before the
    // first one is destroyed.
    for (const auto& effect : std::exchange(_effects, {}))
        if (effect)
            effect->Destroy();
    (isTank ? upgradeTankAnimantionColor : upgradeWeaponAnimantionColor)->SetEndStateImmediately();
    garageTankObjectColor->SetEndStateImmediately();
    hpLabelScale->SetEndStateImmediately();
    (isTank ? showTankControl : showWeaponControl)->HideImmediately();
    HideImmediately();
}

}
