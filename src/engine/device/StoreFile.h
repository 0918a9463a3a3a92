#pragma once

#include <map>
#include <set>
#include <stdexcept>
#include <string>
#include <variant>

struct sqlite3;

namespace engine {

/// Another game uses the player's data. Two of them would undo each other's progress.
struct StoreInUse : std::runtime_error {
    using std::runtime_error::runtime_error;
};

/// The file behind the Store: a table of names and values, with a copy of it that is known to be sound.
/// Throws if the disk does not let it do its work.
class StoreFile {
public:
    using Value = std::variant<int, float, std::string>;
    using Values = std::map<std::string, Value, std::less<>>;
    using Keys = std::set<std::string, std::less<>>;

    explicit StoreFile(const std::string& folder);
    ~StoreFile();

    /// Reads all values. A damaged file is kept under another name, and the copy takes its place. Waits some
    /// seconds for a game that is just closing.
    Values Open();

    /// What can be read where nothing may be written.
    Values OpenForReading();

    /// Writes the values of these keys, or removes keys without one. From then on nothing is lost if the game
    /// is killed.
    void Write(const Values& values, const Keys& changedKeys);

    /// Waits until everything written would outlive a power cut.
    void Sync();

    void KeepCopy();

private:
    Values OpenFile();
    void CheckSum(Values& values) const;
    void Run(const char* sql);
    void Close();
    void SetAside(const std::string& damage);
    void UseCopy(const std::string& damage);

    std::string _path;
    std::string _copyPath;
    sqlite3* _database = nullptr;
};

}
