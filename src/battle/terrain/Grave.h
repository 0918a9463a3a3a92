#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// Which tombstone a tank gets: the better the tank, the finer the stone.
struct GraveInfo {
    FIELDS(GraveInfo, void, spriteTranform, levels)

    Ref<SceneObject> spriteTranform;
    std::vector<int> levels;  ///< Of the tank.
};

/// The tombstone of a tank: drops from the sky, leans to one side and stays where the tank died, until
/// another one or a blast takes its place.
class Grave : public Component {
    FIELDS(Grave, Component, stone, stoneTweenEndY, dropHeight, dropSeconds, grass, grassTweenEndY,
           effectTemplate, slideYOnStart, graveInfos, targetRotationAngles)

public:
    Ref<SceneObject> stone;
    float dropHeight = 3000;
    float dropSeconds = 0.45;
    float stoneTweenEndY = 50;   ///< Where the stone comes to rest.
    Ref<SceneObject> grass;      ///< A tuft at its foot, pushed up by it,
    float grassTweenEndY = -31;  ///< up to here.
    Template<SceneObject> effectTemplate;
    float slideYOnStart = -200;
    std::vector<GraveInfo> graveInfos;
    std::vector<int> targetRotationAngles;  ///< Degrees; one is drawn for each tombstone.

    void StartGrave(bool isPlayerTank, const Tank& tank);

private:
    void ShowModel(int tankLevel);
    void SnapToGround();
    void Land(float angle);
    void ReplaceOthers();
    void FrameCamera(bool isPlayerTank);
};

}
