#pragma once

#include "ads/mediation/IAdMediation.h"

namespace GameFlow {

class MaxUtils {
public:
    /// A JSON text with the advertisement's network, what it has earned, the player's country, and so on.
    static std::string GetRevenueInfo(AdModule module, const std::string& unitId, const IAdMediation::Ad& ad,
                                      const IAdMediation& mediation);
};

}
