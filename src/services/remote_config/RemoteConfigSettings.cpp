/*
 * Merges the four typed tables of default values into one table of texts, so that defaults and
 * fetched settings can be looked up and converted in the same way.
 */
#include "services/remote_config/RemoteConfigSettings.h"

#include "foundation/extensions/StringExtension.h"

#include <stdexcept>

namespace GameFlow {

engine::Dictionary<std::string, std::string> RemoteConfigSettings::GetDefaultValues() const {
    engine::Dictionary<std::string, std::string> values;
    const auto add = [&](const auto& table, auto toText) {
        for (const auto& [key, value] : table) {
            // All four tables fill the same result, so a key in intValues also clashes with the
            // same key in stringTable.
            if (values.contains(key))
                throw std::invalid_argument("RemoteConfigSettings.yaml has two values for " + key);
            values[key] = toText(value);
        }
    };
    add(
        stringTable, [](const std::string& value) { return value; });
    add(
        intValues, [](int value) { return std::to_string(value); });
    add(
        floatValues, [](float value) { return StringExtension::FormatNumber(value); });
    add(boolValues, [](bool value) { return value ? "true" : "false"; });
    return values;
}

}
