/*
 * Plays the animation that reveals a weapon won from a chest. Show takes the weapon from the
 * current reward, resets what an earlier run left behind, and starts two tasks side by side: one
 * shows the grid of weapons, the other shows the stars and then sends the icon to its cell. The
 * end of that flight starts PlayArrival, which leads to Finish. The tasks are collected in
 * _reveal, so that StopReveal can cancel them together, and Hide may go on to the next prize.
 */
#include "ui/legacy/popups/weapons/OpenWeaponPopup.h"

#include "battle/EffectManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"
#include "ui/chests/RoulettePopup.h"
#include "ui/legacy/widgets/weapons/ArsenaMatrixlWeaponCell.h"
#include "ui/legacy/widgets/weapons/MatrixWeapon.h"

namespace GameFlow {

COMPONENT(OpenWeaponPopup)

namespace {

constexpr Color Nothing = {0, 0, 0, 0};

// Sets both ends of the tween before restarting it. The end colour stays in the tween, and
// HideStars reads it later.
void Fade(TweenColor& tween, Color from, Color to, float duration) {
    tween.beginColor = from;
    tween.endColor = to;
    tween.duration = duration;
    tween.Restart();
}

}

void OpenWeaponPopup::OnCreate() {
    GUIPopup::OnCreate();
    // The grid is created once and used again by each Show.
    _matrixWeapon = Instantiate(*matrixWeaponTemplate, *matrixWeaponRoot);
}

// Returns the icon to the start of its flight and turns that tween off, so an interrupted flight
// does not continue.
void OpenWeaponPopup::InitPopup() {
    spriteTween->SetBeginStateImmediately();
    tweenTransform->SetBeginStateImmediately();
    tweenTransform->SetEnabled(false);
}

void OpenWeaponPopup::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    const RouletteReward* reward = RouletteManager::Instance().GetCurrentReward();
    // Checked before anything changes, so a failed call leaves the popup as it was.
    if (!reward || !reward->weapon)
        throw std::logic_error("OpenWeaponPopup can only show a weapon, but the last prize isn't one");
    // SetStars takes the reward later, so the steps after it use this weapon and not the current
    // reward.
    _currentWeapon = reward->weapon;
    // Comes before the base class shows the popup, so that no remains of the last animation are
    // visible.
    Reset();
    GUIPopup::Show(std::move(onFinished), immediately, delay, callInvokes);
    if (IsShowStartTween)
        spriteTween->SetEndState();
    else
        spriteTween->SetEndStateImmediately();
    Play(After(1, [this] { ShowGrid(); }));
    Play(PlayReveal());
}

// The tasks of the animation must start here. One that is run directly would go on after
// StopReveal.
void OpenWeaponPopup::Play(const Task<>& task) {
    Run(_reveal.Add(task));
}

void OpenWeaponPopup::StopReveal() {
    // Puts a fresh group in place before the old one is cancelled, so tasks played afterwards are
    // not affected.
    std::exchange(_reveal, {}).Cancel();
    InitPopup();
}

// The popup may have been hidden in the middle of the previous animation.
void OpenWeaponPopup::Reset() {
    StopReveal();
    _matrixWeapon->HideImmediatelyWeapons();
    if (_fxGo)
        _fxGo->Destroy();
    for (const auto& object : hidedObjects)
        object->SetActive(true);
    weaponSprite->SetDrawing(_currentWeapon->GetWeaponIconName());
    weaponNameLabel->SetText(_currentWeapon->GetWeaponNameLocalization());
    // The grid may have no cell for this weapon. The reference then stays empty, and the flight to
    // the cell is left out.
    _cell = {};
    if (auto* cell = _matrixWeapon->GetWeapon(_currentWeapon->type))
        _cell = *cell;
    for (Tweener* tween :
         std::initializer_list<Tweener*>{tweenScale.Get(), tweenAddScale.Get(), weaponNameTweenColor.Get()}) {
        tween->SetEnabled(false);
        tween->SetBeginStateImmediately();
    }
    upgradeStarsRoot->SetActive(true);
    // Uses one index for both lists, so there must be a scale tween for each star.
    for (std::size_t i = 0; i < upgradeStars.size(); ++i) {
        upgradeStars[i]->SetCurrentColor(Nothing);
        upgredeStarsTweenScale[i]->SetBeginStateImmediately();
    }
}

void OpenWeaponPopup::ShowGrid() {
    _matrixWeapon->SetupWeapons();
    _matrixWeapon->ShowWeapons();
    // The cell of the new weapon stays hidden until the icon has arrived there.
    if (_cell)
        _cell->HideImmediately();
}

Task<> OpenWeaponPopup::PlayReveal() {
    weaponNameTweenColor->SetEndState();
    SetStars();
    // At level 0 the first star is already drawn as lit by SetStars, so no further star lights up.
    if (_currentLevel != 0) {
        co_await Seconds(delayForUpgdadeStars);
        // The level is also the index of the next star: at level 2, stars 0 and 1 are lit and star
        // 2 follows. At the highest level there is no next star.
        if (_currentLevel < std::ssize(upgradeStars))
            LightNewStar(std::size_t(_currentLevel));
    }
    co_await Seconds(delayBeforStartArriveIcon);
    HideStars();
    weaponNameTweenColor->SetBeginState();
    if (_cell)
        FlyToCell();
}

// Shows the stars of the weapon, and gives the weapon to the player.
void OpenWeaponPopup::SetStars() {
    _fxGo =
        EffectManager::Instance().PlayEffectWith(EffectType::ChooseWeaponRoulette, weaponSprite->GetOwner());
    // Must be read before GetReward below, so that it is the level from before this prize.
    _currentLevel = ProgressManager::Instance().GetWeaponLevel(_currentWeapon->type);
    for (int i = 0; i < std::ssize(upgradeStars); ++i) {
        // The first star is lit even at level 0. At level 3, stars 0 to 2 are lit and the rest get
        // the disabled colour.
        const Color color = i == 0 || i < _currentLevel ? enableStarColor : disableStarColor;
        Fade(*upgradeStars[std::size_t(i)], color.WithAlpha(0), color, showStarsDelay);
    }
    if (!IsShowStartTween && _currentLevel < std::ssize(upgradeStars))
        upgradeStars[std::size_t(_currentLevel)]->SetEndStateImmediately();
    if (RouletteManager::Instance().HasMoreRewards())
        RouletteManager::Instance().GetReward();
}

void OpenWeaponPopup::LightNewStar(std::size_t star) {
    TweenScale& scale = *upgredeStarsTweenScale[star];
    scale.SetEndState();
    // The colour changes for as long as the star scales, so both end together.
    Fade(*upgradeStars[star], disableStarColor, enableStarColor, scale.duration);
    EffectManager::Instance().PlayEffectWith(EffectType::UpgradeWeaponStar, upgradeStars[star]->GetOwner(),
                                             {}, 1);
}

void OpenWeaponPopup::HideStars() {
    // Starts from the colour in which the last fade ended, so lit and unlit stars both disappear
    // without a jump in colour.
    for (const auto& star : upgradeStars)
        Fade(*star, star->endColor, star->endColor.WithAlpha(0), hideStarsDelay);
}

void OpenWeaponPopup::FlyToCell() {
    constexpr float CellScale = 0.35f;
    // The icon shrinks for exactly as long as it flies, so it reaches its small size at the cell.
    tweenScale->duration = tweenTransform->duration;
    tweenScale->endScale = {CellScale, CellScale};
    tweenScale->SetEndState();
    tweenTransform->endTransform = _cell->GetOwner();
    // The arrival is started through Play, so StopReveal can cancel it too.
    tweenTransform->SetEndState(0, {this, [this](ITweener&) { Play(PlayArrival()); }});
    SoundManager::Instance().PlayAudioWithKey("doorButtonAppear");
}

Task<> OpenWeaponPopup::PlayArrival() {
    SceneObject& icon = tweenTransform->GetOwner();
    _matrixWeapon->OpenWeapon(*_cell);
    tweenAddScale->SetEndState();
    EffectManager::Instance().PlayEffectWith(EffectType::SelectWeapon, icon, {}, 1);
    co_await Seconds(0.4);
    // The real cell appears before the flying picture is hidden, so the place does not look empty
    // in between.
    _cell->ShowCell();
    // Moves the effect out of the weapon's picture, which is hidden next.
    if (_fxGo)
        _fxGo->SetParent(icon);
    weaponSprite->GetOwner().SetActive(false);
    co_await Seconds(delayForClosePopup);
    // The popup may be gone when the callback runs, so it holds a reference that can be tested.
    GUIManager::SwitchAnimation([popup = Ref(*this)] {
        if (popup)
            popup->Finish();
    });
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
}

void OpenWeaponPopup::Finish() {
    _matrixWeapon->HideImmediatelyWeapons();
    // Reset turns these objects on again the next time the popup is shown.
    for (const auto& object : hidedObjects)
        object->SetActive(false);
    if (_fxGo)
        _fxGo->Destroy();
}

// Hides the popup. If the player has opened several chests at once, the next prize follows.
void OpenWeaponPopup::Hide(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    // Skipping the first tween applies to one showing only, so the default returns here.
    IsShowStartTween = true;
    StopReveal();
    RouletteManager& roulette = RouletteManager::Instance();
    // Takes the callback out of the manager before calling it, so it runs once even if it leads to
    // another Hide.
    if (const auto callback = std::exchange(roulette.CallBackAfterScrollEnd, {}))
        callback();
    // Decided before the popup hides. Three collected rewards with one left go on, while a single
    // reward does not.
    const bool goesOn = roulette.CurrentForGetRewards.size() >= 2 && roulette.HasMoreRewards();
    GUIPopup::Hide(
        [this, goesOn, onFinished = std::move(onFinished)](GUIControl& control) {
            // PlayArrival has turned off the picture of the weapon, so it is turned on for the
            // next showing.
            weaponSprite->GetOwner().SetActive(true);
            // The next prize is requested before the caller learns that the popup is hidden.
            if (goesOn)
                UiManager::Instance().Get<RoulettePopup>().ClaimMultipleRewards();
            if (onFinished)
                onFinished(control);
        },
        immediately, delay, callInvokes);
}

}
