#include "engine/device/StoreFile.h"

#include "engine/core/Log.h"

#include <algorithm>
#include <chrono>
#include <cstdint>
#include <fcntl.h>
#include <filesystem>
#include <limits>
#include <memory>
#include <sqlite3.h>
#include <string_view>
#include <sys/file.h>
#include <thread>
#include <unistd.h>

namespace engine {

namespace {

// While another game uses the file: milliseconds between two attempts to open it, and until giving up.
constexpr int WaitForLock = 50;
constexpr int LongestWaitForLock = 5000;

/// The name under which a checksum is stored with the values, to notice damage.
constexpr std::string_view ChecksumKey = "store_checksum";

struct StoreError : std::runtime_error {
    StoreError(int code, const std::string& text) : std::runtime_error(text), code(code) {}
    explicit StoreError(sqlite3* database)
        : StoreError(sqlite3_errcode(database), sqlite3_errmsg(database)) {}

    /// Whether the file is damaged. SQLITE_ERROR means that it has an unexpected table.
    bool IsDamage() const { return code == SQLITE_CORRUPT || code == SQLITE_NOTADB || code == SQLITE_ERROR; }

    int code;
};

struct CloseStatement {
    void operator()(sqlite3_stmt* statement) const { sqlite3_finalize(statement); }
};
using Statement = std::unique_ptr<sqlite3_stmt, CloseStatement>;

Statement Prepare(sqlite3* database, const char* sql) {
    sqlite3_stmt* statement = nullptr;
    if (sqlite3_prepare_v2(database, sql, -1, &statement, nullptr) != SQLITE_OK)
        throw StoreError(database);
    return Statement(statement);
}

/// Returns false if there is no further row.
bool Step(const Statement& statement) {
    const int result = sqlite3_step(statement.get());
    if (result != SQLITE_ROW && result != SQLITE_DONE)
        throw StoreError(sqlite3_db_handle(statement.get()));
    return result == SQLITE_ROW;
}

std::string GetText(const Statement& statement, int column) {
    const auto text = reinterpret_cast<const char*>(sqlite3_column_text(statement.get(), column));
    return text ? std::string(text, std::size_t(sqlite3_column_bytes(statement.get(), column))) : "";
}

StoreFile::Value GetValue(const Statement& statement, int column) {
    switch (sqlite3_column_type(statement.get(), column)) {
        case SQLITE_INTEGER:
            return int(std::clamp<sqlite3_int64>(sqlite3_column_int64(statement.get(), column),
                                                 std::numeric_limits<int>::min(),
                                                 std::numeric_limits<int>::max()));
        case SQLITE_FLOAT:
            return float(sqlite3_column_double(statement.get(), column));
        default:
            return GetText(statement, column);
    }
}

void Bind(const Statement& statement, int index, const std::string& text) {
    sqlite3_bind_text(statement.get(), index, text.data(), int(text.size()), SQLITE_STATIC);
}

void Bind(const Statement& statement, int index, int number) {
    sqlite3_bind_int(statement.get(), index, number);
}

void Bind(const Statement& statement, int index, float number) {
    sqlite3_bind_double(statement.get(), index, number);
}

StoreFile::Values ReadAll(sqlite3* database) {
    StoreFile::Values values;
    const Statement rows = Prepare(database, "SELECT k, v FROM kv");
    while (Step(rows))
        values[GetText(rows, 0)] = GetValue(rows, 1);
    return values;
}

/// The checksum depends on each byte of all names and values.
std::string GetChecksum(const StoreFile::Values& values) {
    std::uint64_t sum = 14695981039346656037u;
    const auto add = [&sum](const void* bytes, std::size_t size) {
        for (std::size_t i = 0; i < size; ++i)
            sum = (sum ^ static_cast<const unsigned char*>(bytes)[i]) * 1099511628211u;
        sum = (sum ^ size) * 1099511628211u;
    };
    for (const auto& [key, value] : values) {
        add(key.data(), key.size());
        if (const auto text = std::get_if<std::string>(&value))
            add(text->data(), text->size());
        else
            std::visit([&](const auto& number) { add(&number, sizeof number); }, value);
    }
    return std::to_string(sum);
}

bool HasRightSum(StoreFile::Values& values) {
    const auto sum = values.extract(std::string(ChecksumKey));
    return !sum || sum.mapped() == StoreFile::Value(GetChecksum(values));
}

// The file is declared immutable, so that SQLite needs no locks and creates no files.
sqlite3* OpenImmutable(const std::string& path) {
    std::string address = "file:";
    for (const char letter : path)
        address += letter == '%'   ? "%25"
                   : letter == '?' ? "%3F"
                   : letter == '#' ? "%23"
                                   : std::string(1, letter);
    address += "?immutable=1";
    sqlite3* database = nullptr;
    sqlite3_open_v2(address.c_str(), &database, SQLITE_OPEN_READONLY | SQLITE_OPEN_URI, nullptr);
    return database;
}

bool IsSound(const std::string& path) {
    const std::unique_ptr<sqlite3, decltype(&sqlite3_close)> database(OpenImmutable(path), sqlite3_close);
    try {
        StoreFile::Values values = ReadAll(database.get());
        return HasRightSum(values);
    } catch (const StoreError&) {
        return false;
    }
}

/// Lets only one game at a time open the files: if two repaired a damaged one at once, the second would find
/// no backup any more.
class RepairLock {
public:
    explicit RepairLock(const std::filesystem::path& folder)
        : _folder(open(folder.c_str(), O_RDONLY | O_CLOEXEC)) {
        flock(_folder, LOCK_EX);
    }
    RepairLock(const RepairLock&) = delete;
    ~RepairLock() { close(_folder); }

private:
    const int _folder;
};

/// Lets only the player read the path, because the store contains what is needed to log in as the player.
void KeepFromOthers(const std::filesystem::path& path) {
    using std::filesystem::perms;
    std::error_code error;
    permissions(path, perms::group_all | perms::others_all, std::filesystem::perm_options::remove, error);
}

}

StoreFile::StoreFile(const std::string& folder)
    : _path(folder + "/store.sqlite"), _copyPath(folder + "/store-copy.sqlite") {}

StoreFile::~StoreFile() {
    Close();
}

StoreFile::Values StoreFile::Open() {
    std::error_code error;
    const std::filesystem::path folder = std::filesystem::path(_path).parent_path();
    if (std::filesystem::create_directories(folder, error))
        KeepFromOthers(folder);
    // The first attempt opens the file, the second the backup, and the third an empty store.
    int waited = 0;
    for (int attempt = 1;; ++attempt) {
        const RepairLock lock(folder);
        if (!std::filesystem::exists(_path, error) && std::filesystem::exists(_copyPath, error))
            UseCopy("gone");
        try {
            return OpenFile();
        } catch (const StoreError& damage) {
            Close();
            if (damage.code == SQLITE_BUSY && waited < LongestWaitForLock) {
                std::this_thread::sleep_for(std::chrono::milliseconds(WaitForLock));
                waited += WaitForLock;
                --attempt;
                continue;
            }
            if (damage.code == SQLITE_BUSY)
                throw StoreInUse("The game is open already, here or on another computer that saves in " +
                                 folder.string());
            if (!damage.IsDamage() || attempt == 3)
                throw;
            SetAside(damage.what());
        }
    }
}

// Only this process may use the file, so SQLite needn't coordinate with others.
StoreFile::Values StoreFile::OpenFile() {
    if (std::filesystem::is_directory(_path))
        throw StoreError(SQLITE_CORRUPT, "it is a folder");
    if (sqlite3_open_v2(_path.c_str(), &_database, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE, nullptr))
        throw StoreError(_database);
    KeepFromOthers(_path);
    Run("PRAGMA locking_mode = EXCLUSIVE");
    Run("PRAGMA journal_mode = WAL");
    Run("PRAGMA wal_autocheckpoint = 16");  // Keeps SQLite's log small, because the disk may be nearly full.
    Run("PRAGMA synchronous = NORMAL");
    const Statement check = Prepare(_database, "PRAGMA quick_check(1)");
    if (Step(check) && GetText(check, 0) != "ok")
        throw StoreError(SQLITE_CORRUPT, GetText(check, 0));
    if (!Step(Prepare(_database, "SELECT 1 FROM sqlite_master")) && std::filesystem::exists(_copyPath))
        throw StoreError(SQLITE_CORRUPT, "it is empty");
    Run("CREATE TABLE IF NOT EXISTS kv (k TEXT PRIMARY KEY, v) WITHOUT ROWID");
    Values values = ReadAll(_database);
    CheckSum(values);
    return values;
}

// If the checksum is wrong, throws if there is a good backup. Without one, wrong values are better than none.
void StoreFile::CheckSum(Values& values) const {
    if (HasRightSum(values))
        return;
    if (IsSound(_copyPath))
        throw StoreError(SQLITE_CORRUPT, "its values have changed by themselves");
    Log::Error("Some of the player's data may be wrong, and there is no good copy of it");
}

StoreFile::Values StoreFile::OpenForReading() {
    _database = OpenImmutable(_path);
    Values values = ReadAll(_database);
    values.erase(std::string(ChecksumKey));
    return values;
}

void StoreFile::Write(const Values& values, const Keys& changedKeys) {
    const Statement set = Prepare(_database, "REPLACE INTO kv VALUES (?, ?)");
    const Statement remove = Prepare(_database, "DELETE FROM kv WHERE k = ?");
    const auto write = [&](const std::string& key, const Value* value) {
        const Statement& change = value ? set : remove;
        Bind(change, 1, key);
        if (value)
            std::visit([&](const auto& content) { Bind(change, 2, content); }, *value);
        Step(change);
        sqlite3_reset(change.get());
    };
    Run("BEGIN");
    try {
        for (const std::string& key : changedKeys) {
            const auto found = values.find(key);
            write(key, found == values.end() ? nullptr : &found->second);
        }
        const Value checksum = GetChecksum(values);
        write(std::string(ChecksumKey), &checksum);
        Run("COMMIT");
    } catch (...) {
        sqlite3_exec(_database, "ROLLBACK", nullptr, nullptr, nullptr);
        throw;
    }
}

void StoreFile::Sync() {
    Run("PRAGMA wal_checkpoint");
}

// The new copy only replaces the old one when it is complete.
void StoreFile::KeepCopy() {
    const std::string newCopy = _copyPath + ".new";
    std::filesystem::remove(newCopy);
    const Statement copy = Prepare(_database, "VACUUM INTO ?");
    Bind(copy, 1, newCopy);
    Step(copy);
    KeepFromOthers(newCopy);
    std::filesystem::rename(newCopy, _copyPath);
}

void StoreFile::Run(const char* sql) {
    if (sqlite3_exec(_database, sql, nullptr, nullptr, nullptr) != SQLITE_OK)
        throw StoreError(_database);
}

bool StoreFile::IsReplaced() const {
    int hasMoved = 0;
    sqlite3_file_control(_database, nullptr, SQLITE_FCNTL_HAS_MOVED, &hasMoved);
    return hasMoved != 0;
}

// If another program has replaced the file, such as one that synchronises folders, SQLite leaves its log of
// changes behind. The next start would write the log into the new file, and undo the progress there. If there
// is no new file, the next start uses the backup, and removes the log itself.
void StoreFile::Close() {
    const bool isReplaced = _database && IsReplaced();
    sqlite3_close(_database);
    _database = nullptr;
    std::error_code error;
    if (isReplaced && std::filesystem::exists(_path, error))
        std::filesystem::remove(_path + "-wal", error);
}

// SQLite's log of changes is renamed first: SQLite would otherwise apply it to the new file.
void StoreFile::SetAside(const std::string& damage) {
    int number = 1;
    const auto newPath = [&] { return _path + ".damaged" + std::to_string(number); };
    while (std::filesystem::exists(newPath()))
        ++number;
    std::error_code error;
    std::filesystem::rename(_path + "-wal", newPath() + "-wal", error);
    std::filesystem::rename(_path, newPath());
    UseCopy("damaged (" + damage + ") and kept as " + newPath());
}

// If SQLite's log of changes is left, it belongs to the old file.
void StoreFile::UseCopy(const std::string& damage) {
    std::error_code error;
    std::filesystem::remove(_path + "-wal", error);
    std::filesystem::rename(_copyPath, _path, error);
    Log::Error("The player's data is " + damage + ". The game goes on with " +
               (error ? "an empty store" : "the last good copy"));
}

}
