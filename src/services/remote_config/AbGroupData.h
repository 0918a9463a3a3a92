#pragma once

#include "engine/core/Dictionary.h"
#include "engine/core/Type.h"

#include <optional>
#include <string>
#include <vector>

namespace GameFlow {

/// A remote setting and its value.
struct RemoteConfigTableElement {
    FIELDS(RemoteConfigTableElement, void, key, value)
    std::string key;
    std::string value;
};

struct RemoteConfigTable {
    FIELDS(RemoteConfigTable, void, elements)

    std::vector<RemoteConfigTableElement> elements;

    void Add(const std::string& key, const std::string& value) { elements.push_back({key, value}); }

    // Returns the value of a key. If a key occurs several times, the first one counts.
    std::optional<std::string> Contains(const std::string& key) const;
    void Remove(const std::string& key);
    engine::Dictionary<std::string, std::string> ToMap() const;

    /// Returns all settings as a text like "battleCountUnlockOnlineMode_3/minutesBetweenFreeChest_10".
    std::string ConvertElementToString() const;
};

/// The player's group in an A/B test: each group plays with other settings.
struct AbGroupData {
    FIELDS(AbGroupData, void, abGroupName, abTestName, configs)

    std::string abGroupName;
    std::string abTestName;
    RemoteConfigTable configs;

    bool IsSameGroup(const AbGroupData& other) const {
        return abGroupName == other.abGroupName && abTestName == other.abTestName;
    }
    std::string GetFullName() const { return abTestName + ":" + abGroupName; }
};

}
