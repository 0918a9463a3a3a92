#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

class EarthTombEmpty;

/// A projectile that calls heavy stones. They fall side by side around the place where it has landed, and
/// sink to a common depth. Then a giant stone falls on the middle, and all stones disappear.
class EarthTomb : public GeyserStrike {
    FIELDS(EarthTomb, GeyserStrike, indexesBetweenStones, lastStoneFallDelay, bigStoneTemplate)

public:
    static constexpr float START_DESTROY_TERRAIN_OFFSET = 50;
    static constexpr int BORDERS_INCREASE_COEFFICIENT = 2;

    int indexesBetweenStones = 6;  ///< Distance between two stones, in surface points.
    float lastStoneFallDelay = 0.5f;
    Template<EarthTombEmpty> bigStoneTemplate;

    /// Not called. Returns the depth of a pit at a surface point, if its floor is at this height.
    float CalculateTerrainDestroyRadius(int index, float height) const;

    void AirStrikeActivity() override;

private:
    Task<> EmissionRoutine();
    EarthTombEmpty* AddStone(const WeaponGeneral& stone, int index, int number, float floor);
    float GetBottomPoint() const;
    void EarthTombEmpty_OnLastStoneCollision();

    int _startIndex = 0;
    std::vector<Ref<EarthTombEmpty>> _stonesOnTerrain;
};

}
