#pragma once

#include "ads/mediation/IAdMediation.h"

namespace GameFlow {

/// What is known of an advertisement that has earned something.
class MaxUtils {
public:
    /// A JSON text, for example with "network_name" and "country_code".
    static std::string GetRevenueInfo(AdModule module, const std::string& unitId, const IAdMediation::Ad& ad,
                                      const IAdMediation& mediation);
};

}
