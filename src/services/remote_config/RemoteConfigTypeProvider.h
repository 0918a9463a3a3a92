#pragma once

#include <string>

namespace GameFlow {

/// Reads the values of settings from texts, as they come from afar. What makes no sense changes nothing and
/// answers false.
class RemoteConfigTypeProvider {
public:
    static bool CastValueToTargetType(const std::string& text, int& value);
    static bool CastValueToTargetType(const std::string& text, float& value);
    static bool CastValueToTargetType(const std::string& text, double& value);
    static bool CastValueToTargetType(const std::string& text, bool& value);
    static bool CastValueToTargetType(const std::string& text, std::string& value);
};

}
