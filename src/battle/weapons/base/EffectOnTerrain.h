#pragma once

#include "battle/WeaponOnTerrainInfo.h"
#include "battle/WeaponOnTerrainType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class Tank;

/// Fire, ice, acid or the like that is seen on the ground for some rounds. The EffectsOnTerrainManager deals
/// its damage to tanks.
class EffectOnTerrain : public Component {
    FIELDS(EffectOnTerrain, Component, weaponOnTerrainType, weaponType, roundActivationType, roundCount,
           indexLength, idleEffects, roundsCountEffectOnTank, periodicOnTankEffectDamage)

public:
    WeaponOnTerrainType weaponOnTerrainType = WeaponOnTerrainType::None;
    WeaponType weaponType{};  ///< The type of the effect, such as FlameOnTerrain, not that of the weapon.
    RoundActivationType roundActivationType = RoundActivationType::InEndRound;
    /// The number of rounds for which the effect stays. Each shot is a round, so two rounds are one turn for
    /// each team. The weapon's level may replace this number.
    int roundCount = 2;
    int indexLength = 2;  ///< Number of surface points that the effect covers to each side.
    /// Pictures of the effect, of which a random one is shown.
    std::vector<Template<SceneObject>> idleEffects;

    // These two fields are only for acid on the ground, which also sticks to tanks and damages them.
    int roundsCountEffectOnTank = 0;       ///< Number of rounds for which the acid sticks to a tank.
    float periodicOnTankEffectDamage = 0;  ///< Health points that the tank loses in each round.

    // Values that are set when a weapon leaves the effect on the ground.
    Ref<Tank> OwnerTank;
    std::string IconSpriteName;
    int StartRound = 0;
    int ID = 0;  ///< A number that no other effect in the match has.

    /// The level of the weapon that has left the effect. Not used.
    int GetEffectOnTerrainLevel() const { return _effectOnTerrainLevel; }
    void SetEffectOnTerrainLevel(int level);

    /// Puts the effect onto the ground at its current position. If the same effect is already shown nearby,
    /// that one stays longer instead, and this object returns to its pool. The owner is the tank that has
    /// fired.
    void AddWeaponsOnTerrain(const Ref<Tank>& owner);

    WeaponOnTerrainInfo GetWeaponOnTerrainInfo(const Ref<Tank>& owner) const;

    /// Removes the effect from the ground.
    virtual void DeactivateAction();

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
