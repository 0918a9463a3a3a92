#pragma once

#include "engine/core/Type.h"

namespace GameFlow {

/// How the service that asks who led players here knows this game.
struct QJAppsFlyerSettings {
    FIELDS(QJAppsFlyerSettings, void, appID, devKey)

    std::string appID;
    std::string devKey;
};

}
