#include "engine/device/Store.h"

#include "engine/core/Log.h"

namespace engine {

namespace {

/// The value, or null if there is none of that kind.
template<typename T>
const T* Find(const StoreFile::Values& values, std::string_view key) {
    const auto found = values.find(key);
    return found == values.end() ? nullptr : std::get_if<T>(&found->second);
}

/// A disk that is full or gone costs a line in the log, not the game.
template<typename Action>
void Try(const Action& action) {
    try {
        action();
    } catch (const std::exception& error) {
        Log::Error(std::string("The player's data could not be saved: ") + error.what());
    }
}

}

Store::Store(const std::string& folder) {
    if (folder.empty())
        return;
    try {
        _file = std::make_unique<StoreFile>(folder);
        _values = _file->Open();
    } catch (const std::exception& error) {
        Log::Error("Nothing will be saved, because " + folder + " cannot be used: " + error.what());
        ReadOnly();
    }
}

// The player at least sees what there was.
void Store::ReadOnly() {
    try {
        _values = _file->OpenForReading();
    } catch (const std::exception&) {
        _values.clear();
    }
    _file = nullptr;
}

Store::~Store() {
    Commit();
    KeepCopy();
}

int Store::GetInt(std::string_view key, int missing) const {
    const int* value = Find<int>(_values, key);
    return value ? *value : missing;
}

float Store::GetFloat(std::string_view key, float missing) const {
    const float* value = Find<float>(_values, key);
    return value ? *value : missing;
}

std::string Store::GetText(std::string_view key, std::string_view missing) const {
    const std::string* value = Find<std::string>(_values, key);
    return value ? *value : std::string(missing);
}

void Store::Set(std::string_view key, StoreFile::Value value) {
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
    if (_file && !_changedKeys.contains(key))
        _changedKeys.emplace(key);
}

void Store::Commit() {
    if (!_file || !_isChanged)
        return;
    _isChanged = false;
    Try([&] {
        _file->Write(_values, _changedKeys);
        _changedKeys.clear();
    });
}

void Store::Save() {
    _isChanged = !_changedKeys.empty();
    Commit();
    if (_file)
        Try([&] { _file->Sync(); });
}

void Store::KeepCopy() {
    if (_file)
        Try([&] { _file->KeepCopy(); });
}

}
