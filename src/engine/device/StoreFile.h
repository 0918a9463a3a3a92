#pragma once

#include <map>
#include <set>
#include <stdexcept>
#include <string>
#include <variant>

struct sqlite3;

namespace engine {

/// Thrown if another running game uses the player's data. Two games would undo each other's progress.
struct StoreInUse : std::runtime_error {
    using std::runtime_error::runtime_error;
};

/// The SQLite file behind the Store: a table of names and values, with a backup. Throws if the disk fails.
class StoreFile {
public:
    using Value = std::variant<int, float, std::string>;
    using Values = std::map<std::string, Value, std::less<>>;
    using Keys = std::set<std::string, std::less<>>;

    explicit StoreFile(const std::string& folder);
    ~StoreFile();

    /// Renames a damaged file and uses the backup. Waits some seconds if another game is just closing.
    Values Open();

    /// Reads all values when the folder can't be written to.
    Values OpenForReading();

    /// Whether another program has replaced or deleted the file, which makes all further changes useless.
    bool IsReplaced() const;

    /// Deletes keys that have no value any more. The changes survive even if the game is killed.
    void Write(const Values& values, const Keys& changedKeys);

    /// Waits until everything would survive a power cut.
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
