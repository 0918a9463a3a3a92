/*
 * Splits the package name at its second dot: "example.tanksfortea.game" gives
 * "example.tanksfortea" and "game".
 */
#include "legacy/toolkit/data/BundlePrefix.h"

namespace GameFlow {

std::size_t BundlePrefix::FindSecondDot() {
    const std::size_t first = BundleID().find('.');
    // A name that begins with a dot counts as having no second one.
    return first == 0 || first == std::string::npos ? std::string::npos : BundleID().find('.', first + 1);
}

std::string BundlePrefix::BundleCompanyID() {
    const std::size_t dot = FindSecondDot();
    return dot == std::string::npos ? "" : BundleID().substr(0, dot);
}

std::string BundlePrefix::BundleAppID() {
    const std::size_t dot = FindSecondDot();
    return dot == std::string::npos ? "" : BundleID().substr(dot + 1);
}

}
