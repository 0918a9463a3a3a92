#pragma once

#include "battle/WeaponOnTerrainInfo.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;
class WeaponGeneral;

/// Fire, ice, slime or the like that lies on the ground for some rounds. What it does to tanks is told to the
/// EffectsOnTerrainManager; this shows it. Whatever is laid last replaces what lay there.
class EffectOnTerrain : public Component {
    FIELDS(EffectOnTerrain, Component, weaponOnTerrainType, weaponType, roundActivationType, roundCount,
           moreRoundsByLevel, indexLength, idleEffects, roundsCountEffectOnTank, periodicOnTankEffectDamage)

public:
    WeaponOnTerrainType weaponOnTerrainType = WeaponOnTerrainType::None;
    WeaponType weaponType = WeaponType::None;  ///< Its own kind, such as FlameOnTerrain.
    RoundActivationType roundActivationType = RoundActivationType::InEndRound;
    int roundCount = 2;                  ///< Two rounds are one turn of each side.
    std::vector<int> moreRoundsByLevel;  ///< From weapon level 1 on; the last one holds for all above.
    int indexLength = 2;                 ///< So many points of the surface to each side.
    std::vector<Template<SceneObject>> idleEffects;  ///< One of these is seen.

    // What a tank carries away.
    int roundsCountEffectOnTank = 0;
    float periodicOnTankEffectDamage = 0;  ///< Health points.

    Ref<Tank> OwnerTank;
    int StartRound = 0;
    int ID = 0;  ///< Counted through the match.

    /// A weapon lays it where it is, for so many rounds or for roundCount.
    void AddWeaponsOnTerrain(const WeaponGeneral& weapon, int rounds = 0);

    /// What it does to a tank. The weapon's owner is its owner.
    WeaponOnTerrainInfo GetWeaponOnTerrainInfo(const WeaponGeneral& weapon) const;

    /// Its time is over.
    virtual void DeactivateAction();

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void FallingEffect_OnAfterFall();
    void Level_OnRoundChanged(int round);
    bool ReplaceOthers();
    void Show();
    int GetRoundCount(int weaponLevel) const;

    int _endRound = 0;
    Ref<SceneObject> _idleEffect;
};

}
