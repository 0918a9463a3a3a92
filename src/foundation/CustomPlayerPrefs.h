#pragma once

#include "engine/core/Enum.h"
#include "foundation/DateTime.h"

#include <string>
#include <string_view>

namespace GameFlow {

/// What the player keeps between two starts, by its key. Everything set is in the store at the end of the
/// frame; isSaveImmediately does not wait that long. A missing key reads as the default.
class CustomPlayerPrefs {
public:
    static void SetBool(std::string_view key, bool value, bool isSaveImmediately = false);
    static void SetInt(std::string_view key, int value, bool isSaveImmediately = false);
    static void SetFloat(std::string_view key, float value, bool isSaveImmediately = false);
    static void SetDouble(std::string_view key, double value, bool isSaveImmediately = false);
    static void SetString(std::string_view key, std::string_view value, bool isSaveImmediately = false);
    static void SetDateTime(std::string_view key, const DateTime& value, bool isSaveImmediately = false);

    static bool GetBool(std::string_view key, bool missing = false);
    static int GetInt(std::string_view key, int missing = 0);
    static float GetFloat(std::string_view key, float missing = 0);
    static double GetDouble(std::string_view key, double missing = 0);
    static std::string GetString(std::string_view key, std::string_view missing = {});
    static DateTime GetDateTime(std::string_view key, const DateTime& missing = {});

    /// Enumerations are stored by name.
    template<engine::NamedEnum Enum>
    static void SetEnumValue(std::string_view key, Enum value, bool isSaveImmediately = false) {
        SetString(key, engine::NameOf(value), isSaveImmediately);
    }
    template<engine::NamedEnum Enum>
    static Enum GetEnumValue(std::string_view key, Enum missing) {
        return engine::ValueOf<Enum>(GetString(key)).value_or(missing);
    }

    static bool HasKey(std::string_view key);
    static void DeleteKey(std::string_view key);
    static void DeleteAll();

    /// Waits until not even a power cut can undo what was set.
    static void Save();
};

}
