#pragma once

#include "battle/WeaponOnTerrainInfo.h"
#include "battle/WeaponOnTerrainType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class Tank;

/// Fire, ice, slime or the like that lies on the ground for some rounds. What it does to tanks is told to the
/// EffectsOnTerrainManager; this shows it.
class EffectOnTerrain : public Component {
    FIELDS(EffectOnTerrain, Component, weaponOnTerrainType, weaponType, roundActivationType, roundCount,
           indexLength, idleEffects, roundsCountEffectOnTank, periodicOnTankEffectDamage)

public:
    WeaponOnTerrainType weaponOnTerrainType = WeaponOnTerrainType::None;
    WeaponType weaponType{};  ///< Its own kind, such as FlameOnTerrain.
    RoundActivationType roundActivationType = RoundActivationType::InEndRound;
    int roundCount = 2;   ///< Two rounds are one turn of each side. Its levels may say another number.
    int indexLength = 2;  ///< So many points of the surface to each side.
    std::vector<Template<SceneObject>> idleEffects;  ///< One of these is seen.

    // What a tank carries away.
    int roundsCountEffectOnTank = 0;
    float periodicOnTankEffectDamage = 0;  ///< Health points.

    // Who has laid it, and when.
    Ref<Tank> OwnerTank;
    std::string IconSpriteName;
    int StartRound = 0;
    int ID = 0;  ///< Counted through the match.

    /// That of the weapon that lays it.
    int GetEffectOnTerrainLevel() const { return _effectOnTerrainLevel; }
    void SetEffectOnTerrainLevel(int level);

    /// A tank's shot lays it where it is now.
    void AddWeaponsOnTerrain(const Ref<Tank>& owner);

    /// What it does to a tank.
    WeaponOnTerrainInfo GetWeaponOnTerrainInfo(const Ref<Tank>& owner) const;

    /// Its time is over.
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
