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

/// Shows with effects on the screen what the tank stands in or is protected by: flames along the lower edge,
/// ice on the stick that drives the tank, a shield in the upper corners.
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

    /// Shows or ends the effect of a dangerous patch. Only that of the strongest one is shown.
    void SetEffectForWeaponOnTerrainType(WeaponOnTerrainType type, bool isActive);

    /// Shows or ends an effect at the lower edge of the screen, but only for RepairZone, a patch that heals.
    void SetEffectForHillOnTerrainType(WeaponOnTerrainType type, bool isActive);
    void SetActiveUpperCornerEffectWithType(UpperCornerEffectType type, bool isActive);
    void SetActiveMoveControlEffectWithType(WeaponOnTerrainType type, bool isActive);

    /// Shows or hides the effect on the stick that drives, together with the stick.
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
    SoundLoop _loop;  // Plays while the player's tank stands on fire, acid or radioactive ground.
    Ref<SceneObject> _buttomHillEffect;
    Ref<SceneObject> _moveControlEffect;
    Ref<SceneObject> _leftUpperCornerEffect;
    Ref<SceneObject> _rightUpperCornerEffect;
};

}
