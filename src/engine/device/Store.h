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
/// Reading is as quick as from a map. Changes are in the file at the end of each frame, so that nothing is
/// lost even if the game is killed after that.
class Store : public Current<Store> {
public:
    /// Without a folder nothing is saved. Throws StoreInUse if another game uses the folder.
    explicit Store(const std::string& folder = {});
    ~Store();

    bool IsLasting() const { return _file != nullptr; }  ///< Whether the values are saved in a file.

    /// Whether changes are lost at present, because the disk is full or can't be used, or because another
    /// program has replaced the file. The new file is used from the next start on.
    bool HasFailed() const;

    bool Has(std::string_view key) const { return _values.contains(key); }

    // The last argument is returned if the value is missing or has another type. Numbers are converted.
    int GetInt(std::string_view key, int missing = 0) const;
    float GetFloat(std::string_view key, float missing = 0) const;
    std::string GetText(std::string_view key, std::string_view missing = {}) const;
    /// Doesn't copy the text. The view is only valid until the value changes.
    std::string_view ViewText(std::string_view key, std::string_view missing = {}) const;

    void SetInt(std::string_view key, int value) { Set(key, value); }
    void SetFloat(std::string_view key, float value);
    void SetText(std::string_view key, std::string_view value) { Set(key, std::string(value)); }

    void Delete(std::string_view key);
    void DeleteAll();

    /// Writes all changes to the file. The game calls this at the end of each frame.
    void Commit();

    /// Like Commit, but also waits some milliseconds until the changes would survive a power cut.
    void Save();

    /// Updates the backup, which replaces the file if that is damaged. Takes some frames, so this is done
    /// when the player leaves the game.
    void KeepCopy();

private:
    template<typename Action>
    void Try(const Action& action);
    void ReadOnly();
    void Set(std::string_view key, StoreFile::Value value);
    void NoteChange(std::string_view key);

    StoreFile::Values _values;
    StoreFile::Keys _changedKeys;
    // Whether a value has changed since the last attempt to write. Only Save tries again without a change.
    bool _isChanged = false;
    bool _hasFailed = false;
    std::unique_ptr<StoreFile> _file;
};

}
