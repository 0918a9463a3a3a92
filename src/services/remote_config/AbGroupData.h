#pragma once

#include "engine/core/Type.h"

#include <map>
#include <optional>
#include <string>
#include <vector>

namespace GameFlow {

/// One value that came with a group.
struct RemoteConfigTableElement {
    FIELDS(RemoteConfigTableElement, void, key, value)
    std::string key;
    std::string value;
};

struct RemoteConfigTable {
    FIELDS(RemoteConfigTable, void, elements)

    std::vector<RemoteConfigTableElement> elements;

    void Add(const std::string& key, const std::string& value) { elements.push_back({key, value}); }

    // The first value of that name counts.
    std::optional<std::string> Contains(const std::string& key) const;
    void Remove(const std::string& key);
    std::map<std::string, std::string> ToMap() const;

    /// Like "battleCountUnlockOnlineMode_3/minutesBetweenFreeChest_10".
    std::string ConvertElementToString() const;
};

/// The people who run the game try two ways at once: each player belongs to a group of a test.
struct AbGroupData {
    FIELDS(AbGroupData, void, abGroupName, abTestName, configs)

    std::string abGroupName;
    std::string abTestName;
    RemoteConfigTable configs;  ///< How the group plays.

    bool IsSameGroup(const AbGroupData& other) const {
        return abGroupName == other.abGroupName && abTestName == other.abTestName;
    }
    std::string GetFullName() const { return abTestName + ":" + abGroupName; }
};

}
