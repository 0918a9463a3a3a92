#pragma once

#include "ads/AdActionResultType.h"
#include "engine/core/Enum.h"

#include <map>
#include <string>

namespace GameFlow {

DECLARE_ENUM(AdModule)

/// What a service tells of an advertisement.
struct AdReport {
    AdActionResultType result = AdActionResultType::Watched;
    int delay = 0;  ///< Milliseconds since it was asked for or, once it is shown, since it was ready.
    std::string error = {};
    std::string adIdentifier = {};
    std::map<std::string, std::string> data = {};  ///< Who pays for it, as "network", and its "creo_id".

    // Known to the game, not to the service.
    AdModule module{};
    std::string placement = {};
};

}
