#pragma once

#include "battle/LevelState.h"
#include "battle/weapons/base/WeaponType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;
struct AchivementInfo;

/// Who has hurt somebody in the last round: with what, and how much. It stays until the next shot.
class SharingDamageInfo : public Component {
    FIELDS(SharingDamageInfo, Component, rows)

public:
    Ref<List> rows;

    /// Shows the round that ends, if anybody was hit in it.
    void HandleRoundDamageInfo();

    void OnEnable() override;
    void OnDisable() override;

private:
    struct PlayersDamageInfo {
        Ref<Tank> tank;
        std::string name;
        WeaponType weapon = WeaponType::None;
        int damages = 0;
    };

    void Level_OnApplyHit(const AchivementInfo& hit);
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);

    std::vector<PlayersDamageInfo> _playersRoundInfoDamage;
    bool _wasHit = false;
};

}
