#pragma once

#include <string>

namespace GameFlow {

/// Converts the text of a remote setting to the type of its field. If the text doesn't fit, returns false and
/// leaves the value as it is.
class RemoteConfigTypeProvider {
public:
    static bool CastValueToTargetType(const std::string& text, int& value);
    static bool CastValueToTargetType(const std::string& text, float& value);
    static bool CastValueToTargetType(const std::string& text, double& value);
    static bool CastValueToTargetType(const std::string& text, bool& value);
    static bool CastValueToTargetType(const std::string& text, std::string& value);
};

}
