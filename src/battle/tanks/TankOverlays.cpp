/*
 * Creates what hangs over one tank when it is first needed, and then shows, updates or hides it.
 * The private references tell what exists already, and most getters share GetOrMake(), which needs
 * the battle window. Calls from outside bring aims, damage and weapon names, while two events
 * bring health and the state of the level. Both events also concern other tanks, so the handlers
 * first check whether this tank is meant. Damage numbers and weapon names are the exception: each
 * call makes a new one.
 */
#include "battle/tanks/TankOverlays.h"

#include "battle/BattleWindow.h"
#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/overlays/AimCircle.h"
#include "battle/overlays/EmojiSkeletonAnimation.h"
#include "battle/overlays/GUIDamageInfo.h"
#include "battle/overlays/GUIWeaponShootInfo.h"
#include "battle/overlays/TankInfo.h"
#include "battle/overlays/TankPointer.h"
#include "battle/overlays/TargetInfo.h"
#include "battle/overlays/WaitAnimation.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankSkeletonAnimation.h"
#include "battle/TrajectoryDrawer.h"
#include "engine/core/Random.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/LocalizationManager.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(TankOverlays)

namespace {

constexpr float FlagHeight = 50;            // A flag lifts the text about the aim by this much.
constexpr Vec2 DamageSpread = {110, 55};    // Farthest distance of damage numbers from the tank's middle.
constexpr float OthersDamageScale = 0.65f;  // Size of damage numbers that don't concern the player.

// Fire hurts a tank six times at once, by a point or two. The numbers of such small hits are small and stand
// above the tank, because otherwise they would hide the tank.
constexpr float SmallestDamageScale = 0.4f;
// From this damage on, a number has its full size, or OthersDamageScale if it doesn't concern the
// player.
constexpr float LargeDamage = 10;
constexpr float HeightOfSmallDamage = 200;

// Accepts an empty reference, so callers needn't know whether the overlay was ever created.
void Hide(const auto& overlay) {
    if (overlay)
        overlay->GetOwner().SetActive(false);
}

}

Tank& TankOverlays::GetTank() const {
    return GetOwner().Get<Tank>();
}

// Without a window or a template the reference stays empty, so a later call tries again. A new
// overlay is inactive, and the caller must activate or show it.
template<typename T>
T* TankOverlays::GetOrMake(Ref<T>& overlay, const Template<T>& original) {
    BattleWindow* window = BattleWindow::Find();
    if (!overlay && window && original) {
        overlay = Instantiate(*original, window->GetParentForTankUI());
        overlay->Initialize(GetOwner());
        overlay->GetOwner().SetActive(false);
    }
    return overlay.Get();
}

TankInfo* TankOverlays::GetTankInfo() {
    // Must be read before GetOrMake(), which fills _tankInfo.
    const bool isNew = !_tankInfo;
    TankInfo* info = GetOrMake(_tankInfo, tankInfoTemplate);
    // Only a new overlay is activated here. Later calls, such as those for a change of health,
    // don't bring back one that HideAll() has hidden.
    if (info && isNew) {
        info->GetOwner().SetActive(true);
        info->SetNickName(GetTank().GetNickname());
        info->SetHealthBarColor(GetTank().IsPlayerTank());
    }
    return info;
}

TargetInfo* TankOverlays::GetTargetInfo() {
    return GetOrMake(_targetInfo, targetInfo);
}

// Doesn't use GetOrMake(), because the emoji gets its tank through a field instead of
// Initialize(), and isn't deactivated after its creation.
EmojiSkeletonAnimation* TankOverlays::GetTankEmoji() {
    BattleWindow* window = BattleWindow::Find();
    if (!_tankEmoji && window && tankEmojiTemplate) {
        _tankEmoji = Instantiate(*tankEmojiTemplate, window->GetParentForTankUI());
        _tankEmoji->Tank = GetTank();
    }
    return _tankEmoji.Get();
}

// The aim circle appears and disappears with the dots of the trajectory. It is hidden for bots.
AimCircle& TankOverlays::GetAimCircle() {
    if (!_aimCircle) {
        _aimCircle = Instantiate(*aimCircleTemplate, *GetTank().GetTrajectoryDrawer().forTurnOffSceneObject);
        _aimCircle->GetOwner().SetActive(!GetTank().IsAI());
    }
    return *_aimCircle;
}

void TankOverlays::OnEnable() {
    Listen(Level::OnLevelStateChanged, &TankOverlays::Level_OnLevelStateChanged);
    Listen(Tank::OnHealthChanged, &TankOverlays::Tank_OnHealthChanged);
}

// Only now the match knows which tank is the player's.
void TankOverlays::OnStart() {
    if (TankInfo* info = GetTankInfo())
        info->SetHealthBarColor(GetTank().IsPlayerTank());
    RaiseFlag();
}

void TankOverlays::RaiseFlag() {
    const Tank& tank = GetTank();
    const Level* match = LevelManager::Instance().GetLevel();
    // A twin is a tank of the same type on the other side. Two equal tanks on one side raise no
    // flag.
    const bool hasTwin =
        match && std::ranges::any_of(match->tanks, [&](const Ref<Tank>& other) {
            return other->tankType == tank.tankType && other->IsRightTank != tank.IsRightTank;
        });
    if (!hasTwin || !flagTemplate)
        return;
    // If the player starts on the left, a left tank gives false != true, so it is the player's own
    // and gets the blue flag. A right tank gives true != true and gets the red one. The match
    // can't be null here, because hasTwin needs it.
    const bool isOwn = tank.IsRightTank != match->IsPlayerStartLeftSide();
    Instantiate(*flagTemplate, GetOwner().GetInChildren<TankSkeletonAnimation>().GetOwner())
        .GetInChildren<Sprite>()
        .SetDrawing(isOwn ? "side-flag-blue" : "side-flag-red");
    // This creates the target info if there is none yet, so that the offset is in place before the
    // first aim. Each call would add the height again, so RaiseFlag() must run once per tank.
    if (TargetInfo* info = GetTargetInfo())
        info->offset.y += FlagHeight;
}

void TankOverlays::ShowName() {
    if (_tankInfo)
        _tankInfo->SetNickName(GetTank().GetNickname());
}

void TankOverlays::OnDisable() {
    // Checks each reference by itself, since any of these overlays may never have been created.
    // They are children of the battle window and not of the tank, so they must be destroyed here
    // explicitly.
    const auto destroy = [](const auto&... overlays) {
        (..., (overlays ? overlays->GetOwner().Destroy() : void()));
    };
    destroy(_tankInfo, _targetInfo, _tankPointer, _waitAnimation, _tankEmoji);
}

void TankOverlays::HideAll() {
    Hide(_tankInfo);
    Hide(_targetInfo);
    Hide(_tankPointer);
    if (_waitAnimation)
        _waitAnimation->Hide();
    GetTank().GetTrajectoryDrawer().GetOwner().SetActive(false);
}

void TankOverlays::ShowAim(float angle, float dragRatio) {
    // The aim circle doesn't need the battle window, so it is set even where the target info is
    // null.
    GetAimCircle().SetAim(angle, dragRatio);
    if (TargetInfo* info = GetTargetInfo())
        info->SetTargetInfo(angle, dragRatio);
}

void TankOverlays::ShowDamage(int damage, bool isDecreaseDamage, bool concernsPlayer) {
    BattleWindow* window = BattleWindow::Find();
    if (!window)
        return;
    // Every hit gets its own number, so several can be visible at once. The random offset keeps
    // them from covering each other.
    GUIDamageInfo& info = Instantiate(*damageInfoTemplate, window->GetParentForTankUI());
    info.Initialize(GetTank().GetTransform().GetWorldPosition().GetFlat());
    const float share = std::min(float(damage) / LargeDamage, 1.0f);
    // Damage 2 of the player's tank gives a share of 0.2 and a scale of 0.4 + 0.2 * 0.6 = 0.52.
    // For others, OthersDamageScale is only an upper limit, so the same hit also gets 0.52, but a
    // hit of 10 gets 0.65.
    const float scale =
        std::min(concernsPlayer ? 1 : OthersDamageScale, std::lerp(SmallestDamageScale, 1.0f, share));
    // The smaller the number, the higher it stands: a scale of 0.52 lifts it by 0.48 * 200 = 96,
    // and full size by nothing.
    const float up = Random::Range(-DamageSpread.y, DamageSpread.y) + (1 - scale) * HeightOfSmallDamage;
    info.offset += Vec2{Random::Range(-DamageSpread.x, DamageSpread.x), up};
    info.GetTransform().SetScale({scale, scale, 1});
    info.ShowDamage(float(damage), isDecreaseDamage);
}

void TankOverlays::ShowWeaponName(const std::string& nameKey) {
    BattleWindow* window = BattleWindow::Find();
    if (!window)
        return;
    // A bot shows its weapon's name before its drive and again before its shot.
    if (_weaponName)
        _weaponName->GetOwner().Destroy();
    _weaponName = Instantiate(*weaponShootInfo, window->GetParentForTankUI());
    _weaponName->Initialize(GetOwner());
    _weaponName->Show(LocalizationManager::LocalizedStringOrSource(nameKey));
}

void TankOverlays::Tank_OnHealthChanged(Tank& tank, bool, float ratio) {
    if (&tank != &GetTank())
        return;
    if (TankInfo* info = GetTankInfo())
        info->SetHealthRatio(ratio);
}

// Shows targets over the opponents when the player aims, and thinking bubbles when the opponents aim.
void TankOverlays::Level_OnLevelStateChanged(LevelState state, LevelState) {
    // Both are hidden at every change of state, before any return below, so neither outlasts the
    // state it belongs to.
    Hide(_tankPointer);
    if (_waitAnimation)
        _waitAnimation->Hide();
    const Level& match = *LevelManager::Instance().GetLevel();
    const Tank* player = match.GetPlayerTank();
    // Goes on only for living tanks on the side opposite to the player's.
    if (!GetTank().IsAlive() || !player || player->IsRightTank == GetTank().IsRightTank)
        return;
    if (state == match.GetPlayerTargetingState()) {
        if (TankPointer* pointer = GetOrMake(_tankPointer, tankPointerTemplate)) {
            pointer->Tank = GetTank();
            pointer->GetOwner().SetActive(true);
        }
    } else if (state == match.GetEnemyTargetingState()) {
        if (WaitAnimation* wait = GetOrMake(_waitAnimation, waitAnimationTemplate))
            wait->ShowWithDelay(CameraController::Instance().tweenOnFlyToCurrentTeamTargeting);
    }
}

void TankOverlays::HideWaitAnimation() {
    Hide(_waitAnimation);
}

// Never creates the bubble; it only acts on one that the opponents' targeting state has made. When
// the tank stops but is still the one aiming, the bubble returns without the delay.
void TankOverlays::ShowMoving(bool isMoving) {
    if (!_waitAnimation || GetTank().IsPlayerTank())
        return;
    _waitAnimation->Hide();
    if (!isMoving && GetTank().IsTargetingTank())
        _waitAnimation->ShowWithDelay(0);
}

}
