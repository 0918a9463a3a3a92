#pragma once

#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(BackgroundType)

/// Pushes itself out of the ground at a slant, and each of its prongs hurts whom it reaches.
class SpikesEmpty : public WeaponGeneral {
    FIELDS(SpikesEmpty, WeaponGeneral, spikesTerrainSettings, pathLength, movingSpeed, explosionDelay,
           rayCastRoots, rayCastCenterPoint, rayLength, terrainRelativeAngle, destroyDelay)

public:
    static constexpr float SPEED_MULTIPLIER = 100;
    static constexpr float CAMERA_SHAKE_DURATION = 10;  ///< How far it shakes; that takes as long as its push.

    struct SpikesTerrainSettings {
        FIELDS(SpikesTerrainSettings, void, backgroundType, leftSpikeName, rightSpikeName)
        BackgroundType backgroundType{};
        std::string leftSpikeName;  ///< For one that leans to the left,
        std::string rightSpikeName;
    };

    std::vector<SpikesTerrainSettings> spikesTerrainSettings;  ///< Another drawing on some grounds.
    float pathLength = 200;
    float movingSpeed = 1.5f;         ///< Hundreds of units a second.
    float explosionDelay = 1.5f;      ///< From its strike to the end of its part,
    float destroyDelay = 0.2f;        ///< and so much longer it is seen.
    float terrainRelativeAngle = 30;  ///< Leans so far away from upright.

    // Seen from its middle, with x along its way, for one that leans to the left.
    std::vector<Vec2> rayCastRoots = {Vec2{}};  ///< Where its prongs are,
    Vec2 rayCastCenterPoint = {400, 0};         ///< what they all point at,
    float rayLength = 400;                      ///< and how far they reach.

    Event<> OnSpikeFinished;
    bool IsRotatedLeft = false;

    void StartMovingAction() override;

private:
    void ChooseLook() const;
    Task<> Push();
    void Strike();
};

}
