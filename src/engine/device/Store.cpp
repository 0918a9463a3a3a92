/*
 * Serves all reads from a map in memory, and writes changes to a StoreFile later. Setters and
 * deletions change the map at once and note the key. Commit hands the noted keys to the file and
 * forgets them only if that succeeds, so after an error they wait for the next change or for Save.
 * If the file can't be used, the values still work in memory, but nothing is written.
 */
#include "engine/device/Store.h"

#include "engine/core/Log.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <set>

namespace engine {

namespace {

int ToInt(float number) {
    // The limit is 2 to the power of 31, because a float can't hold the largest int exactly.
    // Converting a number outside the range of int would be undefined, so 3e9 becomes 2147483647.
    // Fractions are cut off: 2.9 becomes 2.
    constexpr float Limit = 2147483648.0f;
    return number >= Limit ? std::numeric_limits<int>::max() : int(std::max(number, -Limit));
}

// Logs each key only once, because some values are read in every frame.
void ReportOtherKind(std::string_view key) {
    static std::set<std::string, std::less<>> reported;
    if (reported.emplace(key).second)
        Log::Error("The saved value " + std::string(key) +
                   " has another type than expected, and counts as missing");
}

}

// Logs errors instead of throwing them, because the game goes on even if the disk is full or gone.
template<typename Action>
void Store::Try(const Action& action) {
    try {
        action();
        // The flag only tells how the latest action went, so an action that succeeds hides an
        // earlier failure.
        _hasFailed = false;
    } catch (const std::exception& error) {
        _hasFailed = true;
        Log::Error(std::string("The player's data could not be saved: ") + error.what());
    }
}

Store::Store(const std::string& folder) {
    if (folder.empty())
        return;
    try {
        _file = std::make_unique<StoreFile>(folder);
        _values = _file->Open();
    } catch (const StoreInUse&) {
        throw;
    } catch (const std::exception& error) {
        _hasFailed = true;
        Log::Error("Nothing will be saved, because " + folder + " cannot be used: " + error.what());
        ReadOnly();
    }
}

// If nothing can be written, the player at least sees the saved data.
void Store::ReadOnly() {
    try {
        _values = _file->OpenForReading();
    } catch (const std::exception&) {
        _values.clear();
    }
    // Without a file, Commit, Save and KeepCopy do nothing. No later success can therefore reset
    // _hasFailed.
    _file = nullptr;
}

Store::~Store() {
    // Comes first so that the copy contains the last changes.
    Commit();
    KeepCopy();
}

bool Store::HasFailed() const {
    return _hasFailed || (_file && _file->IsReplaced());
}

int Store::GetInt(std::string_view key, int missing) const {
    const auto found = _values.find(key);
    if (found == _values.end())
        return missing;
    if (const float* number = std::get_if<float>(&found->second))
        return ToInt(*number);
    if (const int* number = std::get_if<int>(&found->second))
        return *number;
    ReportOtherKind(key);
    return missing;
}

float Store::GetFloat(std::string_view key, float missing) const {
    const auto found = _values.find(key);
    if (found == _values.end())
        return missing;
    // Beyond 16777216 a float can't hold every int: 16777217 becomes 16777216.
    if (const int* number = std::get_if<int>(&found->second))
        return float(*number);
    if (const float* number = std::get_if<float>(&found->second))
        return *number;
    ReportOtherKind(key);
    return missing;
}

std::string Store::GetText(std::string_view key, std::string_view missing) const {
    return std::string(ViewText(key, missing));
}

std::string_view Store::ViewText(std::string_view key, std::string_view missing) const {
    const auto found = _values.find(key);
    if (found == _values.end())
        return missing;
    if (const auto text = std::get_if<std::string>(&found->second))
        return *text;
    ReportOtherKind(key);
    return missing;
}

// SQLite keeps neither NaN nor -0. Both become 0, so that the file contains the same as the memory.
void Store::SetFloat(std::string_view key, float value) {
    // Adding 0 turns -0 into 0, and leaves other numbers as they are.
    Set(key, std::isnan(value) ? 0 : value + 0.0f);
}

void Store::Set(std::string_view key, StoreFile::Value value) {
    // Setting an equal value causes no write. The type counts too: the int 1 and the float 1 are
    // different values.
    const auto found = _values.find(key);
    if (found == _values.end())
        _values.emplace(key, std::move(value));
    else if (found->second != value)
        found->second = std::move(value);
    else
        return;
    NoteChange(key);
}

void Store::Delete(std::string_view key) {
    const auto found = _values.find(key);
    if (found == _values.end())
        return;
    // Noted before the entry is erased, because the key may be a view of the name stored in it.
    NoteChange(key);
    _values.erase(found);
}

void Store::DeleteAll() {
    for (const auto& [key, value] : _values)
        NoteChange(key);
    _values.clear();
}

void Store::NoteChange(std::string_view key) {
    _isChanged = true;
    // Only a successful Commit empties the set, so without a file it would just grow.
    if (_file && !_changedKeys.contains(key))
        _changedKeys.emplace(key);
}

void Store::Commit() {
    if (!_file || !_isChanged)
        return;
    // Reset before the attempt, so that a full disk doesn't lead to a new attempt and a logged
    // error in every frame.
    _isChanged = false;
    Try([&] {
        // A noted key that is no longer in the values is deleted from the file. The other values
        // are needed for the checksum.
        _file->Write(_values, _changedKeys);
        _changedKeys.clear();
    });
}

// If the disk is full, some keys are still changed after Commit. Sync would succeed, and hide the failure.
void Store::Save() {
    _isChanged = !_changedKeys.empty();
    Commit();
    if (_file && _changedKeys.empty())
        Try([&] { _file->Sync(); });
}

void Store::KeepCopy() {
    // While changes are unwritten, a copy would lack them, and its success would reset _hasFailed.
    if (_file && _changedKeys.empty())
        Try([&] { _file->KeepCopy(); });
}

}
