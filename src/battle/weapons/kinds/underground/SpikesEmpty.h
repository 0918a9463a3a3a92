#pragma once

#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(BackgroundType)

/// A spike that comes out of the ground at a slant. Each of its prongs hurts the tanks in its way.
class SpikesEmpty : public WeaponGeneral {
    FIELDS(SpikesEmpty, WeaponGeneral, spikesTerrainSettings, pathLength, movingSpeed, explosionDelay,
           rayCastRoots, rayCastCenterPoint, rayLength, terrainRelativeAngle, destroyDelay)

public:
    static constexpr float SPEED_MULTIPLIER = 100;
    static constexpr float CAMERA_SHAKE_DURATION = 10;  ///< Despite its name, a strength.

    struct SpikesTerrainSettings {
        FIELDS(SpikesTerrainSettings, void, backgroundType, leftSpikeName, rightSpikeName)
        BackgroundType backgroundType{};
        std::string leftSpikeName;  ///< Name of the drawing of a spike that leans to the left.
        std::string rightSpikeName;
    };

    /// Other drawings of the spike for some kinds of ground.
    std::vector<SpikesTerrainSettings> spikesTerrainSettings;
    float pathLength = 200;
    float movingSpeed = 1.5f;         ///< Speed of the spike in hundreds of units a second.
    float explosionDelay = 1.5f;      ///< Seconds from the strike until OnSpikeFinished is raised.
    float destroyDelay = 0.2f;        ///< Seconds from OnSpikeFinished until the spike disappears.
    float terrainRelativeAngle = 30;  ///< Degrees between the spike and a right angle to the ground.

    /// Positions of the spike's prongs, relative to the middle of the spike and with x in its direction. For
    /// a spike that leans to the right, y is mirrored.
    std::vector<Vec2> rayCastRoots = {Vec2{}};
    Vec2 rayCastCenterPoint = {400, 0};  ///< All prongs point to this point, in the same coordinates.
    float rayLength = 400;               ///< Each prong hurts tanks up to this distance.

    Event<> OnSpikeFinished;
    bool IsRotatedLeft = false;

    void StartMovingAction() override;

private:
    void ChooseLook() const;
    Task<> Push();
    void Strike();
};

}
