/*
 * Builds a ground from two lines: the body is filled along the given spline, while groundTop
 * shapes the strip of the base class. Both are saved in one JSON text, with the state of the base
 * class nested inside.
 */
#include "unused/battle/BezierGround.h"

#include "battle/terrain/BezierPlatformInfo.h"
#include "engine/core/Json.h"

namespace GameFlow {

COMPONENT(BezierGround)

void BezierGround::ConstructPlatform(const BezierSpline& spline) {
    body->SetLine(GetLine(spline));
    ConstructGroundTop();
    // Comes last, because the base class has just been given groundTop instead of this spline.
    SetSpline(spline);
}

std::string BezierGround::Serialize() const {
    BezierGroundTopInfo info;
    info.platformInfo = BezierPlatform::Serialize();
    info.groundTopTextureName = texture;
    info.groundTopBasePoints = groundTop.GetPoints();
    info.groundTopModes = groundTop.GetModes();
    return Json::Serialize(info);
}

void BezierGround::Deserialize(const std::string& json) {
    const auto info = Json::Deserialize<BezierGroundTopInfo>(json);
    // The top and its texture are in place before the base class restores its own state.
    groundTop.SetPoints(info.groundTopBasePoints, info.groundTopModes);
    texture = info.groundTopTextureName;
    BezierPlatform::Deserialize(info.platformInfo);
}

}
