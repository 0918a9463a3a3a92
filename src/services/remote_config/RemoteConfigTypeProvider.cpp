/*
 * Parses the texts of settings, and accepts a number only if the text holds nothing after it. The
 * int and float versions let the double version parse the text and then check the range of their
 * own type. A value is assigned only after the checks have passed, so a failure leaves the field
 * untouched.
 */
#include "services/remote_config/RemoteConfigTypeProvider.h"

#include "foundation/extensions/StringExtension.h"

#include <cmath>
#include <cstdlib>
#include <limits>

namespace GameFlow {

bool RemoteConfigTypeProvider::CastValueToTargetType(const std::string& text, double& value) {
    char* end = nullptr;
    const double number = std::strtod(text.c_str(), &end);
    // strtod stops at the first character that it can't use, so "12px" leaves end at the p and
    // fails. An empty text needs its own check, because end then also points to the terminator.
    // isfinite rejects "inf", "nan" and "1e999".
    const bool isNumber = !text.empty() && !*end && std::isfinite(number);
    if (isNumber)
        value = number;
    return isNumber;
}

// Also takes "3.7", as 3: some sources write all numbers with a point.
bool RemoteConfigTypeProvider::CastValueToTargetType(const std::string& text, int& value) {
    double number = value;
    using Limits = std::numeric_limits<int>;
    // The fraction is dropped before comparing: 2147483647.9 still fits, but 2147483648 fails.
    // Converting a number outside the range of int would be undefined.
    if (!CastValueToTargetType(text, number) || std::trunc(number) < Limits::min() ||
        std::trunc(number) > Limits::max())
        return false;
    value = int(number);
    return true;
}

bool RemoteConfigTypeProvider::CastValueToTargetType(const std::string& text, float& value) {
    double number = value;
    // 1e39 is a valid double, but too large for a float.
    if (!CastValueToTargetType(text, number) || std::abs(number) > std::numeric_limits<float>::max())
        return false;
    value = float(number);
    return true;
}

bool RemoteConfigTypeProvider::CastValueToTargetType(const std::string& text, bool& value) {
    const std::string answer = StringExtension::ToLower(text);
    if (answer != "true" && answer != "false")
        return false;
    value = answer == "true";
    return true;
}

bool RemoteConfigTypeProvider::CastValueToTargetType(const std::string& text, std::string& value) {
    value = text;
    return true;
}

}
