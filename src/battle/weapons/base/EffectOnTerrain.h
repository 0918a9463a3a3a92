#pragma once

#include "battle/WeaponOnTerrainInfo.h"
#include "battle/WeaponOnTerrainType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class Tank;

/// A patch as it is seen on the ground. The EffectsOnTerrainManager deals its damage to tanks.
class EffectOnTerrain : public Component {
    FIELDS(EffectOnTerrain, Component, weaponOnTerrainType, weaponType, roundActivationType, roundCount,
           indexLength, idleEffects, roundsCountEffectOnTank, periodicOnTankEffectDamage)

public:
    WeaponOnTerrainType weaponOnTerrainType = WeaponOnTerrainType::None;
    WeaponType weaponType{};  ///< The type of the patch, such as FlameOnTerrain, not that of the weapon.
    RoundActivationType roundActivationType = RoundActivationType::InEndRound;
    /// Turns for which the patch stays: 2 are one for each team. The weapon's level may replace this number.
    int roundCount = 2;
    int indexLength = 2;  ///< Number of surface points that the patch covers to each side.
    std::vector<Template<SceneObject>> idleEffects;  ///< One of them is shown, chosen at random.

    // Only for acid, which also sticks to tanks.
    int roundsCountEffectOnTank = 0;       ///< Turns for which the acid sticks to a tank.
    float periodicOnTankEffectDamage = 0;  ///< Health points that the tank loses in each turn of its team.

    // Set when a weapon leaves the patch.
    Ref<Tank> OwnerTank;
    std::string IconSpriteName;
    int StartRound = 0;
    int ID = 0;  ///< A number that no other patch in the match has.

    /// Not called. The level of the weapon that has left the patch.
    int GetEffectOnTerrainLevel() const { return _effectOnTerrainLevel; }
    void SetEffectOnTerrainLevel(int level);

    /// Puts the patch onto the ground. If the same patch is already shown nearby, that one stays longer
    /// instead, and this object returns to its pool. The owner is the tank that has fired.
    void AddWeaponsOnTerrain(const Ref<Tank>& owner);

    WeaponOnTerrainInfo GetWeaponOnTerrainInfo(const Ref<Tank>& owner) const;

    virtual void DeactivateAction();  ///< Removes the patch.

    void OnCreate() override;
    void OnEnable() override;

private:
    void FallingEffect_OnAfterFall();
    void Level_OnRoundChanged(int round);
    bool IsNeedShow() const;
    void Show();
    void ExtendNeighbours() const;

    int _effectOnTerrainLevel = 1;
    int _endRound = 0;
    Ref<SceneObject> _idleEffect;
};

}
