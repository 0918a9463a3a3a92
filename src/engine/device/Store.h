#pragma once

#include "engine/core/Current.h"
#include "engine/device/StoreFile.h"

#include <memory>
#include <string_view>

namespace engine {

/// What the player has earned and chosen, as numbers and texts by name:
///
///     Store::Get().SetInt("coins", 250);
///     const int coins = Store::Get().GetInt("coins");
///
/// Reading is as quick as from a map. Whatever changed is in the file at the end of the frame: nothing is
/// lost even if the game is killed right after it.
class Store : public Current<Store> {
public:
    /// Without a folder nothing outlives the store: for tests. Throws StoreInUse if another game is open.
    explicit Store(const std::string& folder = {});
    ~Store();

    /// Whether anything outlives this store.
    bool IsLasting() const { return _file != nullptr; }

    /// Whether what the player earns now would be lost, because the disk is full or must not be used.
    bool HasFailed() const { return _hasFailed; }

    bool Has(std::string_view key) const { return _values.contains(key); }

    // What is missing or of another kind reads as the default. Numbers may be of both kinds.
    int GetInt(std::string_view key, int missing = 0) const;
    float GetFloat(std::string_view key, float missing = 0) const;
    std::string GetText(std::string_view key, std::string_view missing = {}) const;
    std::string_view ViewText(std::string_view key,
                              std::string_view missing = {}) const;  ///< Until it changes.

    void SetInt(std::string_view key, int value) { Set(key, value); }
    void SetFloat(std::string_view key, float value);
    void SetText(std::string_view key, std::string_view value) { Set(key, std::string(value)); }

    void Delete(std::string_view key);
    void DeleteAll();

    /// Writes what has changed. The game does so at the end of each frame.
    void Commit();

    /// Writes what has changed, and waits until it would outlive a power cut: some milliseconds.
    void Save();

    /// Renews the copy with which the game starts when the file is damaged. Takes some frames, so it happens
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
    bool _isChanged = false;  // Since the last attempt to write: a full disk is not tried again each frame.
    bool _hasFailed = false;
    std::unique_ptr<StoreFile> _file;
};

}
