#pragma once

#include "engine/core/Current.h"
#include "engine/device/StoreFile.h"

#include <memory>
#include <string_view>

namespace engine {

/// The player's saved data, such as coins and settings: numbers and texts by name.
///
///     Store::Get().SetInt("coins", 250);
///     const int coins = Store::Get().GetInt("coins");
///
/// Reading is as quick as from a map. Changes are written to the file at the end of each frame, so even if
/// the game is killed after that, nothing is lost.
class Store : public Current<Store> {
public:
    /// Opens the store in a folder. Without a folder nothing is saved, which is useful in tests. Throws
    /// StoreInUse if another game uses the folder.
    explicit Store(const std::string& folder = {});
    ~Store();

    /// Whether the values are saved in a file.
    bool IsLasting() const { return _file != nullptr; }

    /// Whether saving fails at present, because the disk is full or can't be used.
    bool HasFailed() const { return _hasFailed; }

    bool Has(std::string_view key) const { return _values.contains(key); }

    // Return the value of a key, or the last argument if the value is missing or has another type. Numbers
    // are converted.
    int GetInt(std::string_view key, int missing = 0) const;
    float GetFloat(std::string_view key, float missing = 0) const;
    std::string GetText(std::string_view key, std::string_view missing = {}) const;
    /// Like GetText, without copying the text. The view is only valid until the value changes.
    std::string_view ViewText(std::string_view key, std::string_view missing = {}) const;

    void SetInt(std::string_view key, int value) { Set(key, value); }
    void SetFloat(std::string_view key, float value);
    void SetText(std::string_view key, std::string_view value) { Set(key, std::string(value)); }

    void Delete(std::string_view key);
    void DeleteAll();

    /// Writes all changed values to the file. The game calls this at the end of each frame.
    void Commit();

    /// Writes all changed values, and waits some milliseconds until they would survive a power cut.
    void Save();

    /// Updates the backup copy, which replaces the store's file if that is damaged. This takes as long as
    /// some frames, so it is done when the player leaves the game.
    void KeepCopy();

private:
    template<typename Action>
    void Try(const Action& action);
    void ReadOnly();
    void Set(std::string_view key, StoreFile::Value value);
    void NoteChange(std::string_view key);

    StoreFile::Values _values;
    StoreFile::Keys _changedKeys;
    // Whether a value has changed since the last attempt to write. A full disk is only tried again after the
    // next change, or by Save.
    bool _isChanged = false;
    bool _hasFailed = false;
    std::unique_ptr<StoreFile> _file;
};

}
