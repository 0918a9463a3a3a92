#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

class SubwooferBorder;

/// A projectile next to which two speakers fall down. When both have landed, sound waves run between them,
/// starting from each side in turn.
class Subwoofer : public GeyserStrike {
    FIELDS(Subwoofer, GeyserStrike, levelSettings, borderTemplate, effectHeight, borderSpawnHeight,
           borderVelocityRatio)

public:
    static constexpr int BORDERS_COUNT = 2;

    struct LevelSettings {
        FIELDS(LevelSettings, void, borderOffset)
        int borderOffset = 13;
    };

    /// Distance from the projectile to each speaker, in surface points.
    std::vector<LevelSettings> levelSettings = {{}};
    Template<SubwooferBorder> borderTemplate;
    float effectHeight = 200;  ///< Height of the sound waves above the ground.
    float borderSpawnHeight = 1500;
    /// Despite its name, the speed of the wind that moves the falling speakers sideways, in units a second.
    float borderVelocityRatio = 0.5f;

    void CollisionActivity(const CollisionInfo& collision) override;
    void AirStrikeActivity() override { RestUntilEnd(); }
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    SubwooferBorder& CreateBorder(int index, int number);
    void SubwooferBorder_OnCollision();

    int _leftBorderIndex = 0;
    int _rightBorderIndex = 0;
    int _fallenBordersCount = 0;
    Ref<SubwooferBorder> _leftBorder;
    Ref<SubwooferBorder> _rightBorder;
};

}
