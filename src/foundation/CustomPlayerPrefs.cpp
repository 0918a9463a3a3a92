#include "foundation/CustomPlayerPrefs.h"

#include "engine/device/Store.h"

#include <charconv>

namespace GameFlow {

using engine::Store;

namespace {

void Finish(bool isSaveImmediately) {
    if (isSaveImmediately)
        Store::Get().Commit();
}

/// Numbers in texts look the same in all countries.
template<typename Number>
Number Parse(const std::string& text, Number missing) {
    std::from_chars(text.data(), text.data() + text.size(), missing);
    return missing;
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

void CustomPlayerPrefs::SetDouble(std::string_view key, double value, bool isSaveImmediately) {
    char text[32];
    const auto end =
        std::to_chars(std::begin(text), std::end(text), value, std::chars_format::general, 17).ptr;
    SetString(key, {text, end}, isSaveImmediately);
}

void CustomPlayerPrefs::SetString(std::string_view key, std::string_view value, bool isSaveImmediately) {
    Store::Get().SetText(key, value);
    Finish(isSaveImmediately);
}

void CustomPlayerPrefs::SetDateTime(std::string_view key, const DateTime& value, bool isSaveImmediately) {
    SetString(key, std::to_string(value.ToBinary()), isSaveImmediately);
}

bool CustomPlayerPrefs::GetBool(std::string_view key, bool missing) {
    return GetInt(key, missing) == 1;
}

int CustomPlayerPrefs::GetInt(std::string_view key, int missing) {
    return Store::Get().GetInt(key, missing);
}

float CustomPlayerPrefs::GetFloat(std::string_view key, float missing) {
    return Store::Get().GetFloat(key, missing);
}

double CustomPlayerPrefs::GetDouble(std::string_view key, double missing) {
    return Parse(GetString(key), missing);
}

std::string CustomPlayerPrefs::GetString(std::string_view key, std::string_view missing) {
    return Store::Get().GetText(key, missing);
}

DateTime CustomPlayerPrefs::GetDateTime(std::string_view key, const DateTime& missing) {
    return DateTime::FromBinary(Parse(GetString(key), missing.ToBinary()));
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
