/*
 * Converts settings between text and typed fields. An attribute holds a pointer to a field, and
 * std::visit picks the Read or Write overload for its type.
 */
#include "services/remote_config/RemoteConfigAttribute.h"

#include "foundation/extensions/StringExtension.h"

#include <cmath>
#include <cstdlib>

namespace GameFlow {

namespace {

// Where others have only one kind of numbers, a whole one may read "3.0" or "3.7".
bool ReadNumber(const std::string& text, double& number) {
    char* end = nullptr;
    number = std::strtod(text.c_str(), &end);
    // strtod stops at the first character it can't use, so "3 days" leaves end at the space and is
    // refused. Empty text needs its own check, because end is then already at the final zero.
    // "nan" fails the comparisons.
    return !text.empty() && !*end && number >= 0 && number <= RemoteConfigAttribute::LargestNumber;
}

bool Read(const std::string& text, int& value) {
    double number = 0;
    if (!ReadNumber(text, number))
        return false;
    // The cast cuts off the fraction, so "3.7" gives 3.
    value = int(number);
    return true;
}

bool Read(const std::string& text, float& value) {
    double number = 0;
    if (!ReadNumber(text, number))
        return false;
    value = float(number);
    return true;
}

bool Read(const std::string& text, bool& value) {
    // "True" and "FALSE" count too, but "1" is refused.
    const std::string answer = StringExtension::ToLower(text);
    if (answer != "true" && answer != "false")
        return false;
    value = answer == "true";
    return true;
}

bool Read(const std::string& text, std::string& value) {
    value = text;
    return true;
}

std::string Write(int value) {
    return std::to_string(value);
}
std::string Write(float value) {
    return StringExtension::FormatNumber(value);
}
std::string Write(bool value) {
    return value ? "true" : "false";
}
std::string Write(const std::string& value) {
    return value;
}

}

std::string RemoteConfigAttribute::GetText() const {
    return std::visit([](const auto* member) { return Write(*member); }, _member);
}

bool RemoteConfigAttribute::SetText(const std::string& text) const {
    // On false, the field keeps its old value, since the Read functions assign only after the text
    // has passed. The method is const because it changes the field, not the attribute.
    return std::visit([&](auto* member) { return Read(text, *member); }, _member);
}

}
