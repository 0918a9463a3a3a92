#pragma once

#include "engine/core/Type.h"
#include "foundation/DateTime.h"

#include <string>
#include <string_view>

namespace GameFlow {

/// The values that are saved on the player's device, by key. Changes are written to the disk at the end of
/// the frame, or at once with isSaveImmediately. A missing key reads as the default value.
class CustomPlayerPrefs {
public:
    static constexpr std::string_view DEFAULT_STRING = "";
    static constexpr DateTime DEFAULT_DATE_TIME = DateTime();

    static void SetBool(std::string_view key, bool value, bool isSaveImmediately = false);
    static void SetInt(std::string_view key, int value, bool isSaveImmediately = false);
    static void SetFloat(std::string_view key, float value, bool isSaveImmediately = false);
    static void SetDouble(std::string_view key, double value, bool isSaveImmediately = false);
    static void SetString(std::string_view key, std::string_view value, bool isSaveImmediately = false);
    static void SetDateTime(std::string_view key, const DateTime& value, bool isSaveImmediately = false);

    static bool GetBool(std::string_view key, bool defaultValue = false);
    static int GetInt(std::string_view key, int defaultValue = 0);
    static float GetFloat(std::string_view key, float defaultValue = 0);
    static double GetDouble(std::string_view key, double defaultValue = 0);
    static std::string GetString(std::string_view key, std::string_view defaultValue = DEFAULT_STRING);

    /// Throws if something else than a time is saved under the key.
    static DateTime GetDateTime(std::string_view key, const DateTime& defaultValue = DEFAULT_DATE_TIME);

    /// Saves the name of the value. GetEnumValue throws if the stored text is neither a name nor a number.
    template<engine::NamedEnum Enum>
    static void SetEnumValue(std::string_view key, Enum value, bool isSaveImmediately = false) {
        const std::string_view name = engine::NameOf(value);
        SetString(key, name.empty() ? std::to_string(int(value)) : std::string(name), isSaveImmediately);
    }
    template<engine::NamedEnum Enum>
    static Enum GetEnumValue(std::string_view key, Enum defaultValue) {
        const std::string text = GetString(key);
        const auto named = text.empty() ? defaultValue : engine::ValueOf<Enum>(text);
        return named ? *named : Enum(ParseWholeNumber(text));
    }

    /// Saves a record with FIELDS, a list or a map as JSON.
    template<typename T>
    static void SetObjectValue(std::string_view key, const T& value, bool saveImmediately = false) {
        SetObject(key, &value, engine::Type::Of<T>(), saveImmediately);
    }
    template<typename T>
    static T GetObjectValue(std::string_view key, const T& defaultValue = T()) {
        T value{};
        return GetObject(key, &value, engine::Type::Of<T>()) ? value : defaultValue;
    }

    static bool HasKey(std::string_view key);
    static void DeleteKey(std::string_view key);  ///< Also calls Save, like DeleteAll.
    static void DeleteAll();

    /// Writes all changes, and waits until they would survive a power cut.
    static void Save();

private:
    static long long ParseWholeNumber(std::string_view text);
    static void SetObject(std::string_view key, const void* value, const engine::Type& type,
                          bool saveImmediately);
    static bool GetObject(std::string_view key, void* value, const engine::Type& type);
};

}
