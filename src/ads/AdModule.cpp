/*
 * Turns a kind of advertisement into its lowercase name, such as rewarded.
 */
#include "ads/AdModule.h"

#include "foundation/extensions/StringExtension.h"

namespace GameFlow {

std::string ToAnalyticsName(AdModule module) {
    return StringExtension::ToLower(engine::NameOf(module));
}

}
