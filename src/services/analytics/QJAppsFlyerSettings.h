#pragma once

#include "engine/core/Type.h"

namespace GameFlow {

/// The id and key of this game at the attribution service.
struct QJAppsFlyerSettings {
    FIELDS(QJAppsFlyerSettings, void, appID, devKey)

    std::string appID;
    std::string devKey;
};

}
