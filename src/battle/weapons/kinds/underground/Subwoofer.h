#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

class SubwooferBorder;

/// Two speakers drop beside it. As soon as both stand, it sends its waves from one to the other, in turn from
/// each side.
class Subwoofer : public GeyserStrike {
    FIELDS(Subwoofer, GeyserStrike, levelSettings, borderTemplate, effectHeight, borderSpawnHeight,
           borderVelocityRatio)

public:
    static constexpr int BORDERS_COUNT = 2;

    struct LevelSettings {
        FIELDS(LevelSettings, void, borderOffset)
        int borderOffset = 13;
    };

    std::vector<LevelSettings> levelSettings = {{}};  ///< From it to each speaker, in points of the surface.
    Template<SubwooferBorder> borderTemplate;
    float effectHeight = 200;  ///< Of the waves above the ground.
    float borderSpawnHeight = 1500;
    float borderVelocityRatio = 0.5f;  ///< The wind in which they fall, in units a second.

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
