#pragma once

#include "engine/core/Type.h"
#include "engine/core/Vec3.h"

#include <string>

namespace GameFlow {

/// A piece of a level as it is written down.
struct ObstacleDescription {
    FIELDS(ObstacleDescription, void, templateName, position, rotation, uid, additionalInfo)

    std::string templateName;  ///< Its kind.
    engine::Vec2 position;
    engine::Vec3 rotation;  ///< Degrees about each axis. Only the last turns something here.
    std::string uid;
    std::string additionalInfo;  ///< What only its kind knows.
};

}
