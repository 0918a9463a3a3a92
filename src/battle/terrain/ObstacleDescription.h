#pragma once

#include "engine/core/Type.h"
#include "engine/core/Vec3.h"

#include <string>

namespace GameFlow {

/// A saved obstacle.
struct ObstacleDescription {
    FIELDS(ObstacleDescription, void, templateName, position, rotation, uid, additionalInfo)

    std::string templateName;
    engine::Vec2 position;
    engine::Vec3 rotation;  ///< Rotation in degrees around each axis. Only z is used.
    std::string uid;
    std::string additionalInfo;  ///< Data that only this kind of obstacle has, as JSON.
};

}
