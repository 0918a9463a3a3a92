#pragma once

#include "foundation/GameFlow.h"
#include "foundation/kinds/LevelState.h"

namespace GameFlow {

struct AchivementInfo;

/// What one player has done to others in a round.
struct PlayersDamageInfo {
    std::string driverID;
    std::string weaponIconName;  ///< Of what struck first.
    float damages = 0;
};

/// Who has hurt somebody in the last round: with what, and how much. It stays until the player aims.
class SharingDamageInfo : public Component {
    FIELDS(SharingDamageInfo, Component, playersDamageInfoCells)

public:
    Ref<List> playersDamageInfoCells;

    /// Shows the round that ends, if anybody was hit in it.
    virtual void HandleRoundDamageInfo();

    void OnEnable() override;
    void OnDisable() override;

private:
    void Level_OnApplyHit(const AchivementInfo& hit);
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);

    std::vector<PlayersDamageInfo> _playersRoundInfoDamage;
    bool _wasHit = false;
};

}
