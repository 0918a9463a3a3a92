#pragma once

#include "foundation/CustomPlayerPrefs.h"

#include <concepts>
#include <exception>

namespace GameFlow {

/// Logs that the value saved under a key can't be read. Logs this once for each key.
void ReportDamagedValue(const char* key, const std::exception& error);

/// Adds two numbers. A sum outside the range of int becomes the nearest int.
int AddUpTo(int number, int added);

/// A number, a date or a value of an enumeration that is saved on the device under a key. It is used like a
/// plain variable. CustomPlayerPrefs saves texts, lists and records.
///
///     Saved<int> MapLevel{"Map_level", 1};
///     progress.MapLevel += 1;
template<typename T>
class Saved {
public:
    constexpr explicit Saved(const char* key, T missing = T()) : _key(key), _missing(missing) {}
    Saved(const Saved&) = delete;
    void operator=(const Saved& other) { *this = other.Get(); }  // Keeps the key.

    T Get() const {
        try {
            if constexpr (std::same_as<T, bool>)
                return CustomPlayerPrefs::GetBool(_key, _missing);
            else if constexpr (std::same_as<T, int>)
                return CustomPlayerPrefs::GetInt(_key, _missing);
            else if constexpr (std::same_as<T, float>)
                return CustomPlayerPrefs::GetFloat(_key, _missing);
            else if constexpr (std::same_as<T, DateTime>)
                return CustomPlayerPrefs::GetDateTime(_key, _missing);
            else
                return CustomPlayerPrefs::GetEnumValue<T>(_key, _missing);
        } catch (const std::exception& error) {
            ReportDamagedValue(_key, error);
            return _missing;
        }
    }
    operator T() const { return Get(); }

    void operator=(T value) {
        if constexpr (std::same_as<T, bool>)
            CustomPlayerPrefs::SetBool(_key, value);
        else if constexpr (std::same_as<T, int>)
            CustomPlayerPrefs::SetInt(_key, value);
        else if constexpr (std::same_as<T, float>)
            CustomPlayerPrefs::SetFloat(_key, value);
        else if constexpr (std::same_as<T, DateTime>)
            CustomPlayerPrefs::SetDateTime(_key, value);
        else
            CustomPlayerPrefs::SetEnumValue(_key, value);
    }

    void operator+=(T value) {
        if constexpr (std::same_as<T, int>)
            *this = AddUpTo(Get(), value);
        else
            *this = Get() + value;
    }

private:
    const char* _key;
    T _missing;
};

}
