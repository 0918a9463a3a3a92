#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

class EarthTombEmpty;

/// Stones slam in side by side and sink to a common floor. Then a giant one lands on the middle, and ends
/// them all.
class EarthTomb : public GeyserStrike {
    FIELDS(EarthTomb, GeyserStrike, indexesBetweenStones, lastStoneFallDelay, bigStoneTemplate)

public:
    static constexpr float START_DESTROY_TERRAIN_OFFSET = 50;
    static constexpr int BORDERS_INCREASE_COEFFICIENT = 2;

    int indexesBetweenStones = 6;  ///< Points of the surface.
    float lastStoneFallDelay = 0.5f;
    Template<EarthTombEmpty> bigStoneTemplate;

    /// How deep a pit is there that reaches down to such a height.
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
