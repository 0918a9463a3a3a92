#pragma once

#include "ads/AdActionResultType.h"
#include "engine/core/Enum.h"

#include <map>
#include <string>

namespace GameFlow {

DECLARE_ENUM(AdModule)

/// The details of an event of an advertisement, such as OnAdShow.
struct AdReport {
    AdActionResultType result = AdActionResultType::Watched;
    /// Milliseconds: in OnAdRespond from the request to the answer, in OnAdStarted and OnAdShow since that
    /// answer.
    int delay = 0;
    std::string error = {};
    std::string adIdentifier = {};
    /// Details: the advertiser as "network", and the advertisement's id as "creo_id".
    std::map<std::string, std::string> data = {};

    // The kind of advertisement and the placement. The game adds them, not the service.
    AdModule module{};
    std::string placement = {};
};

}
