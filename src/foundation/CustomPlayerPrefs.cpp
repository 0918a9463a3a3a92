/*
 * Turns typed values into the ints, floats and texts that engine::Store holds. Bools are stored
 * through SetInt, and doubles, times and objects as text through SetString. Setters change the
 * Store first and then let Finish decide about the commit, while the getters undo the same
 * conversions, so both sides of a type must be changed together.
 */
#include "foundation/CustomPlayerPrefs.h"

#include "engine/core/FromChars.h"
#include "engine/core/Json.h"
#include "engine/device/Store.h"

#include <charconv>
#include <stdexcept>

namespace GameFlow {

using engine::Json;
using engine::Store;
using engine::Yaml;

namespace {

void Finish(bool isSaveImmediately) {
    if (isSaveImmediately)
        Store::Get().Commit();
}

}

void CustomPlayerPrefs::SetBool(std::string_view key, bool value, bool isSaveImmediately) {
    SetInt(key, value, isSaveImmediately);
}

void CustomPlayerPrefs::SetInt(std::string_view key, int value, bool isSaveImmediately) {
    Store::Get().SetInt(key, value);
    Finish(isSaveImmediately);
}

void CustomPlayerPrefs::SetFloat(std::string_view key, float value, bool isSaveImmediately) {
    Store::Get().SetFloat(key, value);
    Finish(isSaveImmediately);
}

// The text has 17 significant digits, enough for GetDouble to get back exactly the same double:
// 0.1 becomes "0.10000000000000001".
void CustomPlayerPrefs::SetDouble(std::string_view key, double value, bool isSaveImmediately) {
    char text[32];
    const auto end =
        std::to_chars(std::begin(text), std::end(text), value, std::chars_format::general, 17).ptr;
    // std::to_chars writes no terminating zero, so the text must be bounded by end.
    SetString(key, {text, end}, isSaveImmediately);
}

void CustomPlayerPrefs::SetString(std::string_view key, std::string_view value, bool isSaveImmediately) {
    Store::Get().SetText(key, value);
    Finish(isSaveImmediately);
}

// The number needs 64 bits, so it is stored as decimal text. For local times ToBinary sets the
// highest bit, which makes the number negative.
void CustomPlayerPrefs::SetDateTime(std::string_view key, const DateTime& value, bool isSaveImmediately) {
    SetString(key, std::to_string(value.ToBinary()), isSaveImmediately);
}

bool CustomPlayerPrefs::GetBool(std::string_view key, bool defaultValue) {
    // Only 1 counts as true, so a stored 2 reads as false. A default of true is passed on as 1 and
    // passes the comparison.
    return GetInt(key, defaultValue) == 1;
}

int CustomPlayerPrefs::GetInt(std::string_view key, int defaultValue) {
    return Store::Get().GetInt(key, defaultValue);
}

float CustomPlayerPrefs::GetFloat(std::string_view key, float defaultValue) {
    return Store::Get().GetFloat(key, defaultValue);
}

double CustomPlayerPrefs::GetDouble(std::string_view key, double defaultValue) {
    const std::string text = GetString(key);
    double number = 0;
    const auto [end, error] = engine::FromChars(text.data(), text.data() + text.size(), number);
    // The number must fill the whole text: "1.5x" gives the default value, not 1.5.
    return error == std::errc() && end == text.data() + text.size() ? number : defaultValue;
}

std::string CustomPlayerPrefs::GetString(std::string_view key, std::string_view defaultValue) {
    return Store::Get().GetText(key, defaultValue);
}

DateTime CustomPlayerPrefs::GetDateTime(std::string_view key, const DateTime& defaultValue) {
    // Reads the stored text without copying it, because some saved times are read in each frame.
    const std::string_view text = Store::Get().ViewText(key);
    // Unlike GetDouble, this doesn't fall back to the default for a malformed text:
    // ParseWholeNumber throws.
    return text.empty() ? defaultValue : DateTime::FromBinary(ParseWholeNumber(text));
}

long long CustomPlayerPrefs::ParseWholeNumber(std::string_view text) {
    long long number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // A number too large for long long sets error, and "12x" leaves end before the x.
    // std::from_chars skips no spaces, so " 12" throws too.
    if (error != std::errc() || end != text.data() + text.size())
        throw std::invalid_argument("Unexpected value: " + std::string(text));
    return number;
}

void CustomPlayerPrefs::SetObject(std::string_view key, const void* value, const engine::Type& type,
                                  bool saveImmediately) {
    const Yaml written = type.Write(value);
    SetString(key, written.kind == Yaml::Kind::Nothing ? "" : Json::ToText(written), saveImmediately);
}

// Returns false and leaves the value untouched if the text is empty. GetObjectValue then returns
// its default.
bool CustomPlayerPrefs::GetObject(std::string_view key, void* value, const engine::Type& type) {
    const std::string text = GetString(key);
    if (!text.empty())
        engine::Settings::Get().ReadMessage(value, type, Json::Parse(text));
    return !text.empty();
}

bool CustomPlayerPrefs::HasKey(std::string_view key) {
    return Store::Get().Has(key);
}

void CustomPlayerPrefs::DeleteKey(std::string_view key) {
    Store::Get().Delete(key);
    Save();
}

void CustomPlayerPrefs::DeleteAll() {
    Store::Get().DeleteAll();
    Save();
}

void CustomPlayerPrefs::Save() {
    Store::Get().Save();
}

}
