/*
 * Shows effects on the HUD in separate slots for the ground, the hill, the upper corners and the
 * move control. Each slot remembers its type, so that a repeated request doesn't start the effect
 * again, and holds objects that Take gets from a pool and Return gives up. Only the ground slot
 * ranks its types and plays sounds. OnCreate fills the map of templates, so it has to run before
 * an effect is requested.
 */
#include "ui/battle/HudEffect.h"

#include "battle/AutoReturnToPoolEffect.h"
#include "battle/WeaponOnTerrainType.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "foundation/pool/PoolManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(HudEffect)

namespace {

using enum WeaponOnTerrainType;

/// Dangerous patches, from the strongest to the weakest. An effect hides all weaker ones.
const std::vector<WeaponOnTerrainType> Strongest = {Ice, Flame, Radiation, Acid};

/// Returns the sound that plays until the tank leaves the patch, or null if there is none.
const char* GetLoop(WeaponOnTerrainType type) {
    return type == Flame       ? "TankMove_FIRE_LOOP"
           : type == Acid      ? "TankMove_ACID_GROUND"
           : type == Radiation ? "TankMove_GEIGER"
                               : nullptr;
}

}

void HudEffect::OnCreate() {
    // If a type is listed twice, emplace keeps the first entry.
    for (const HudEffectInfo& info : hudEffectsTemplates)
        _hudEffectForWeaponOnTerrainType.emplace(info.weaponOnTerrainType, info.hudEffectsTemplate);
}

Ref<SceneObject> HudEffect::Take(const Template<SceneObject>& effect, SceneObject& place) const {
    // An unset template gives an empty reference, which Return accepts later.
    if (!effect)
        return {};
    SceneObject& object = *PoolManager::Instance().PoolForObject(*effect).Pop();
    object.SetParent(place);
    // An object from the pool may still hold particles of its last use, so they are cleared before
    // it plays.
    ParticleEffect::ClearAll(object);
    ParticleEffect::PlayAll(object);
    return object;
}

void HudEffect::Return(Ref<SceneObject>& effect) {
    if (!effect)
        return;
    if (auto* ending = effect->Find<AutoReturnToPoolEffect>())
        ending->StartMoveToPool();
    else
        ObjectPoolHelper::ReturnToPool(*effect);
    // The parameter refers to the caller's slot, so this empties the slot, and a second Return
    // does nothing.
    effect = nullptr;
}

void HudEffect::SetEffectForWeaponOnTerrainType(WeaponOnTerrainType type, bool isActive) {
    WeaponOnTerrainType& current = _currentActiveHudEffectForWeaponOnTerrainType;
    if (!isActive) {
        // The end of a patch that isn't shown changes nothing: while Flame is shown, the end of
        // Acid is ignored. None clears any type.
        if (type == current || type == None) {
            current = None;
            Return(_buttomEffect);
            _loop = {};
        }
        return;
    }
    const auto rank = std::ranges::find(Strongest, type);
    // A smaller index is stronger. While Flame (1) is shown, Ice (0) replaces it, but Radiation
    // (2) and Flame itself don't. If None is current, the second search gives the end, which lies
    // behind every rank.
    if (rank == Strongest.end() || rank >= std::ranges::find(Strongest, current))
        return;
    Return(_buttomEffect);
    current = type;
    _buttomEffect =
        Take(_hudEffectForWeaponOnTerrainType[type].buttomHudEffecTemplateLink, *buttomHudEffectPosition);
    if (type == Flame)
        SoundManager::Instance().PlayAudioWithKey("tank_burning");
    const char* loop = GetLoop(type);
    // Assigned even if the type has no loop, as with Ice, so that the loop of the previous patch
    // doesn't stay.
    _loop = loop ? SoundLoop(loop) : SoundLoop();
}

void HudEffect::SetEffectForHillOnTerrainType(WeaponOnTerrainType type, bool isActive) {
    if (!isActive) {
        _currentActiveHudEffectForHillOnTerrainType = None;
        Return(_buttomHillEffect);
    } else if (type == RepairZone && _currentActiveHudEffectForHillOnTerrainType != type) {
        _currentActiveHudEffectForHillOnTerrainType = type;
        _buttomHillEffect =
            Take(_hudEffectForWeaponOnTerrainType[type].buttomHudEffecTemplateLink, *buttomHudEffectPosition);
    }
}

void HudEffect::SetActiveUpperCornerEffectWithType(UpperCornerEffectType type, bool isActive) {
    if (!isActive) {
        _currentUpperCornerEffectType = UpperCornerEffectType::None;
        Return(_leftUpperCornerEffect);
        Return(_rightUpperCornerEffect);
        return;
    }
    const auto info = std::ranges::find(upperCornerHudEffectsTemplates, type,
                                        &UpperCornerHudEffectInfo::upperCornerEffectType);
    // The search result is tested first, so a type without an entry isn't remembered as current.
    if (info == upperCornerHudEffectsTemplates.end() ||
        std::exchange(_currentUpperCornerEffectType, type) == type)
        return;
    const UpperCornerHudEffects& effects = info->upperCornerHudEffects;
    _leftUpperCornerEffect = Take(effects.leftUpperCornerEffectTemplateLink, *leftUpperCornerEffectRoot);
    _rightUpperCornerEffect = Take(effects.rightUpperCornerEffectTemplateLink, *rightUpperCornerEffectRoot);
}

void HudEffect::SetActiveMoveControlEffectWithType(WeaponOnTerrainType type, bool isActive) {
    // Switching on passes only for Ice that isn't active yet, and switching off only for the type
    // that is current.
    if (isActive ? type != Ice || _moveControlEffectType == type : type != _moveControlEffectType)
        return;
    Return(_moveControlEffect);
    _moveControlEffectType = isActive ? type : None;
    if (isActive)
        _moveControlEffect = Take(_hudEffectForWeaponOnTerrainType[type].moveControlHudEffectTemplateLink,
                                  *moveControlEffectPositionHorizontal);
}

void HudEffect::SetActiveMoveControlEffect(bool isActive) const {
    if (_moveControlEffect && _moveControlEffect->IsActiveSelf() != isActive)
        _moveControlEffect->SetActive(isActive);
}

}
