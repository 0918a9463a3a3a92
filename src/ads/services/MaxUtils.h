#pragma once

#include "ads/mediation/IAdMediation.h"

namespace GameFlow {

/// Describes, for reports, an advertisement that has earned something.
class MaxUtils {
public:
    /// Returns a JSON text with "network_name", "country_code" and other details.
    static std::string GetRevenueInfo(AdModule module, const std::string& unitId, const IAdMediation::Ad& ad,
                                      const IAdMediation& mediation);
};

}
