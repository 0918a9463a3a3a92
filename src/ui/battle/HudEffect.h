#pragma once

#include "battle/UpperCornerEffectType.h"
#include "foundation/audio/SoundLoop.h"
#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(WeaponOnTerrainType)

struct HudEffects {
    FIELDS(HudEffects, void, buttomHudEffecTemplateLink, moveControlHudEffectTemplateLink)

    Template<SceneObject> buttomHudEffecTemplateLink;
    Template<SceneObject> moveControlHudEffectTemplateLink;  ///< On the stick that drives. Only for ice.
};

struct HudEffectInfo {
    FIELDS(HudEffectInfo, void, weaponOnTerrainType, hudEffectsTemplate)

    WeaponOnTerrainType weaponOnTerrainType{};
    HudEffects hudEffectsTemplate;
};

struct UpperCornerHudEffects {
    FIELDS(UpperCornerHudEffects, void, leftUpperCornerEffectTemplateLink, rightUpperCornerEffectTemplateLink)

    Template<SceneObject> leftUpperCornerEffectTemplateLink;
    Template<SceneObject> rightUpperCornerEffectTemplateLink;
};

struct UpperCornerHudEffectInfo {
    FIELDS(UpperCornerHudEffectInfo, void, upperCornerEffectType, upperCornerHudEffects)

    UpperCornerEffectType upperCornerEffectType = UpperCornerEffectType::None;
    UpperCornerHudEffects upperCornerHudEffects;
};

/// Lets the player feel what the tank stands in: flames along the lower edge of the screen, ice on the stick,
/// a shield in the upper corners.
class HudEffect : public Component {
    FIELDS(HudEffect, Component, buttomHudEffectPosition, moveControlEffectPositionHorizontal,
           leftUpperCornerEffectRoot, rightUpperCornerEffectRoot, hudEffectsTemplates,
           upperCornerHudEffectsTemplates)

public:
    Ref<SceneObject> buttomHudEffectPosition;
    Ref<SceneObject> moveControlEffectPositionHorizontal;
    Ref<SceneObject> leftUpperCornerEffectRoot;
    Ref<SceneObject> rightUpperCornerEffectRoot;
    std::vector<HudEffectInfo> hudEffectsTemplates;
    std::vector<UpperCornerHudEffectInfo> upperCornerHudEffectsTemplates;

    /// Ice hides flames, flames hide radiation, and that hides acid.
    void SetEffectForWeaponOnTerrainType(WeaponOnTerrainType type, bool isActive);

    /// What lies on a place and helps: a repair zone.
    void SetEffectForHillOnTerrainType(WeaponOnTerrainType type, bool isActive);
    void SetActiveUpperCornerEffectWithType(UpperCornerEffectType type, bool isActive);
    void SetActiveMoveControlEffectWithType(WeaponOnTerrainType type, bool isActive);

    /// Hides it while the stick is hidden.
    void SetActiveMoveControlEffect(bool isActive) const;

    void OnCreate() override;

private:
    Ref<SceneObject> Take(const Template<SceneObject>& effect, SceneObject& place) const;
    static void Return(Ref<SceneObject>& effect);

    std::map<WeaponOnTerrainType, HudEffects> _hudEffectForWeaponOnTerrainType;
    WeaponOnTerrainType _currentActiveHudEffectForWeaponOnTerrainType{};
    WeaponOnTerrainType _currentActiveHudEffectForHillOnTerrainType{};
    WeaponOnTerrainType _moveControlEffectType{};
    UpperCornerEffectType _currentUpperCornerEffectType = UpperCornerEffectType::None;
    Ref<SceneObject> _buttomEffect;
    SoundLoop _loop;  // That of this effect.
    Ref<SceneObject> _buttomHillEffect;
    Ref<SceneObject> _moveControlEffect;
    Ref<SceneObject> _leftUpperCornerEffect;
    Ref<SceneObject> _rightUpperCornerEffect;
};

}
