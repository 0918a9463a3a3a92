/*
 * Plays a garage tank's skeleton animations and ties sound, effects and vibration to them. Play
 * stores the settings and starts the animation; the skeleton's notices come back to
 * TankAnimation_State, which starts the sound, hands events on to the effects and picks the next
 * idle animation. Effects without an end are kept in _tankEffects, which ShowTank fills if it is
 * empty and HideTank empties. _isNeedIdle decides whether the tank goes on idling or stops after
 * the current animation. InitTank sets the type that EnableIdleAnimation and the lantern check
 * depend on, so it has to run before them.
 */
#include "ui/menu/garage/GarageTank.h"

#include "battle/EffectManager.h"
#include "battle/tanks/TankEffectsSettings.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/kinds/GameState.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "gameflow/GameManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/VibrationManager.h"
#include "ui/menu/garage/GarageBackground.h"

#include <utility>

namespace GameFlow {

COMPONENT(GarageTank)

void GarageTank::OnCreate() {
    if (!tankAnimation)
        tankAnimation = GetOwner().Find<SkeletonAnimation>();
    if (!fxDustTransform)
        fxDustTransform = GetOwner().FindChild("Dust");
    if (fxFireTransforms.empty())
        fxFireTransforms = {GetOwner().FindChild("Gun/Muzzle")};
    // The fallback above has to come first, as this listener is added to the animation it finds.
    tankAnimation->OnNotice.Add(this, &GarageTank::TankAnimation_State);
    AudioManager::Instance().OnPause.Add(this, &GarageTank::ChangeStateAudio);
    GarageBackground::OnSelectedTankChanged.Add(this, &GarageTank::GarageBackground_OnSelectedTankChanged);
    EventsDispatcher& events = EventsDispatcher::Instance();
    events.OnProposalOpen.Add(this, &GarageTank::StopAudio);
    events.TankColliderClick.Add(this, [this] {
        // A touch does nothing while _isNeedIdle is false, for example on a tank that the player
        // doesn't own.
        if (IsActive() && _isNeedIdle)
            Play(attackAnimationSetting);
    });
}

void GarageTank::InitTank(TankType type) {
    // OnCreate may not have run yet, and without it tankAnimation can still be unset.
    EnsureCreated();
    _cachedTankType = type;
    tankAnimation->SetSkeleton(ContentManager::Instance().GetTankByType(type)->drawing);
}

void GarageTank::InitTankOnGetWeaponPopup(TankType type) {
    InitTank(type);
    Play(inAnimationSetting);
    _isNeedIdle = false;
    // Clears the animation that Play has just set, so the tank stands still until
    // StartAnimationGetWeapon plays it again.
    StopAnimation();
}

void GarageTank::StartAnimationGetWeapon() {
    tankAnimation->GetSkeleton().Reset();
    SetIsTankAnimationStopped(false);
    _isNeedIdle = true;
    Play(inAnimationSetting);
}

void GarageTank::SetAnimationLayer(const Layer& layer) {
    tankAnimation->GetOwner().layer = layer;
    SetAnimationOrder(0);
}

void GarageTank::ShowTank() {
    GetOwner().SetActive(true);
    if (_tankEffects.empty())
        CreateStaticEffects();
    SetIsTankAnimationStopped(false);
    _isNeedIdle = true;
    // After StopAnimation the tank has no animation, so a new one has to start.
    if (!tankAnimation->GetSkeleton().GetTrack(0).GetAnimation())
        PlayIdle();
}

void GarageTank::HideTank() {
    // This also empties _tankEffects, which is what makes the next ShowTank create the effects
    // again.
    StopEffects(_tankEffects);
    GetOwner().SetActive(false);
}

void GarageTank::EnableIdleAnimation(TankType type) {
    _isNeedIdle = type == _cachedTankType && ContentManager::Instance().IsAvailableTankForPlay(type);
    // The speed stays as it is here. The current animation runs to its end, and its Completed
    // notice then stops the tank, because _isNeedIdle is false.
    if (!_isNeedIdle)
        return StopEffects(_tankEffects);
    SetIsTankAnimationStopped(false);
    if (_tankEffects.empty())
        CreateStaticEffects();
}

void GarageTank::CreateStaticEffects() {
    // The spawned effects are added to _tankEffects, so StopEffects can find them later. The
    // lanterns get there through PlayEffects, as they are played without a time.
    if (tankDefaultEffectsSettings)
        tankDefaultEffectsSettings->SpawnEffects(tankAnimation->GetOwner().layer, tankAnimation->order, false,
                                                 &_tankEffects);
    if (ContentManager::Instance().IsAvailableTankForPlay(_cachedTankType))
        PlayEffects(fxLanternType, fxLanternTransform);
}

void GarageTank::OnEnable() {
    PlayIdle();
}

void GarageTank::OnDisable() {
    StopAudio();
}

void GarageTank::Attack() {
    const Animation* present = tankAnimation->GetSkeleton().GetTrack(0).GetAnimation();
    if (!present || present->name != attackAnimationSetting.animationName)
        Play(attackAnimationSetting);
}

void GarageTank::Battle() {
    Play(outAnimationSetting);
    PlayEffect(EffectType::TankDust, fxDustTransform, 1);
}

void GarageTank::Choose(bool isChoose) {
    ShowTank();
    GrayTank(true);
    // Comes after ShowTank, which may have started an idle animation that this one replaces.
    Play(chooseAnimationSetting);
    PlayEffect(isChoose ? EffectType::TankChoose : EffectType::TankBuy, tankAnimation->GetOwner(), 1);
}

void GarageTank::PlayBuyEffect() {
    PlayEffect(EffectType::TankBuy, tankAnimation->GetOwner(), 1);
}

void GarageTank::GrayTank(bool isEnable) {
    tankAnimation->GetSkeleton().color = isEnable ? Color() : lockColor;
    // A speed of 0 also keeps the tank silent, since PlayAudio refuses to start a sound for a
    // stopped tank.
    SetIsTankAnimationStopped(!isEnable);
}

void GarageTank::StopAnimation() {
    tankAnimation->GetSkeleton().Clear(0);
    SetIsTankAnimationStopped(true);
}

void GarageTank::Play(const SoundAnimationSettings& settings) {
    // Stored before the animation starts, because TankAnimation_State compares the Started notice
    // with these settings.
    _currentSoundSettings = settings;
    tankAnimation->GetSkeleton().Play(settings.animationName);
}

void GarageTank::PlayIdle() {
    // An entry that is listed twice comes up more often: with the default list of idle, idle and
    // joke, an even draw gives the joke one time in three.
    if (!idleAnimationSettings.empty())
        Play(ArrayExtension::RandomObject(idleAnimationSettings));
}

void GarageTank::PlayAudio(const SoundAnimationSettings& settings) {
    // The old sound ends even if the checks below refuse the new one, so it can't run on into the
    // next animation.
    StopAudio();
    const GameState state = GameManager::Instance().GetCurrentGameState();
    if (settings.audioKey.empty() || IsTankAnimationStopped() ||
        (state != GameState::Menu && state != GameState::Result) ||
        !AudioManager::Instance().IsEnableAudioByType(AudioType::HangarTank))
        return;
    SoundManager::Instance().PlayAudioWithKey(settings.audioKey);
    _playingSound = settings.audioKey;
}

void GarageTank::StopAudio() {
    // The key is cleared as it is read, so a second call finds it empty and does nothing.
    // OnDisable gets here too, and without an AudioManager instance the key is just forgotten.
    if (const std::string key = std::exchange(_playingSound, {});
        !key.empty() && AudioManager::HasFoundInstance())
        SoundManager::Instance().StopAudioWithKey(key);
}

void GarageTank::ChangeStateAudio(AudioType type, bool isPaused) {
    // The end of a pause starts nothing. Sound returns with the next animation that starts.
    if (type == AudioType::HangarTank && isPaused)
        StopAudio();
}

void GarageTank::GarageBackground_OnSelectedTankChanged(TankType type) {
    if (type != _cachedTankType)
        StopAudio();
}

// The sound begins only here, so that an animation that was replaced before its start stays silent.
void GarageTank::TankAnimation_State(const Notice& notice) {
    const bool hasArrived =
        notice.kind == Notice::Completed && notice.animation == inAnimationSetting.animationName;
    // The flag is read and cleared only once the tank has arrived, so other notices leave it set,
    // and a later arrival doesn't create the effects twice.
    if (hasArrived && std::exchange(IsNeedEnableEffectsOnUpgrade, false))
        CreateStaticEffects();
    // If tank_in is replaced by attack before it starts, a late notice for tank_in doesn't match
    // the stored name and plays nothing.
    if (notice.kind == Notice::Started && notice.animation == _currentSoundSettings.animationName)
        PlayAudio(_currentSoundSettings);
    else if (notice.kind == Notice::Event)
        TankAnimation_State_Event(notice.event);
    else if (notice.kind == Notice::Completed && _isNeedIdle)
        PlayIdle();
    else if (notice.kind == Notice::Completed)
        SetIsTankAnimationStopped(true);
}

void GarageTank::TankAnimation_State_Event(const std::string& event) {
    if (event == "Dust")
        PlayEffect(EffectType::TankDustFinish, fxDustTransform, 1);
    else if (event == "Fire") {
        PlayEffects(fxFireType, fxFireTransforms, 3);
        VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    } else if (event == "Steam")
        PlayEffects(fxSteamType, fxSteamTransforms, 5);
    else if (event == "Steam_additional")
        PlayEffects(fxAdditionalSteamType, fxAdditionalSteamTransforms, 5);
}

GarageTank::Effects GarageTank::PlayEffects(EffectType type, const Effects& places, float seconds) {
    Effects effects;
    for (const Ref<SceneObject>& place : places)
        if (type != EffectType::None && place)
            effects.emplace_back(EffectManager::Instance().PlayEffectWith(type, *place, {}, seconds));
    // Only effects without a time are remembered. A shot of 3 seconds from two muzzles returns two
    // effects but leaves _tankEffects as it was, so StopEffects won't touch them.
    if (seconds == 0)
        _tankEffects.insert(_tankEffects.end(), effects.begin(), effects.end());
    return effects;
}

void GarageTank::PlayEffect(EffectType type, const Ref<SceneObject>& place, float seconds) {
    PlayEffects(type, {place}, seconds);
}

// Effects that are no longer in _tankEffects aren't touched, since the pool may have given them to another
// object. The list is a copy, because the caller may pass _tankEffects itself, which gets shorter here.
void GarageTank::StopEffects(Effects effects) {
    for (const Ref<SceneObject>& effect : effects)
        if (std::erase(_tankEffects, effect) && effect)
            ObjectPoolHelper::ReturnToPool(*effect);
}

}
