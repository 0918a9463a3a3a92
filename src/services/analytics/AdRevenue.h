#pragma once

#include <string>

namespace GameFlow {

/// What an advertisement has earned.
struct AdRevenue {
    double revenue = 0;  ///< In US dollars.
    std::string networkName;
    std::string adUnitIdentifier;
    std::string adFormat;
};

}
