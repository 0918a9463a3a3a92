#include "engine/device/StoreFile.h"

#include "engine/core/Log.h"

#include <filesystem>
#include <memory>
#include <sqlite3.h>
#include <stdexcept>

namespace engine {

namespace {

struct StoreError : std::runtime_error {
    StoreError(int code, const std::string& text) : std::runtime_error(text), code(code) {}
    explicit StoreError(sqlite3* database)
        : StoreError(sqlite3_errcode(database), sqlite3_errmsg(database)) {}

    bool IsDamage() const { return code == SQLITE_CORRUPT || code == SQLITE_NOTADB; }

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

/// Whether there is a further row.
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
            return sqlite3_column_int(statement.get(), column);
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

}

StoreFile::StoreFile(const std::string& folder)
    : _path(folder + "/store.sqlite"), _copyPath(folder + "/store-copy.sqlite") {}

StoreFile::~StoreFile() {
    Close();
}

StoreFile::Values StoreFile::Open() {
    std::error_code error;
    std::filesystem::create_directories(std::filesystem::path(_path).parent_path(), error);
    for (;;) {
        // Also after a crash in the middle of a repair.
        if (!std::filesystem::exists(_path, error))
            std::filesystem::rename(_copyPath, _path, error);
        try {
            return OpenFile();
        } catch (const StoreError& damage) {
            Close();
            _isInUse = damage.code == SQLITE_BUSY;
            if (!damage.IsDamage())
                throw;
            SetAside(damage.what());
        }
    }
}

// Only this process uses the file, which saves SQLite all coordination with others.
StoreFile::Values StoreFile::OpenFile() {
    if (sqlite3_open_v2(_path.c_str(), &_database, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE, nullptr))
        throw StoreError(_database);
    Run("PRAGMA locking_mode = EXCLUSIVE");
    Run("PRAGMA journal_mode = WAL");
    Run("PRAGMA synchronous = NORMAL");
    const Statement check = Prepare(_database, "PRAGMA quick_check(1)");
    if (Step(check) && GetText(check, 0) != "ok")
        throw StoreError(SQLITE_CORRUPT, GetText(check, 0));
    Run("CREATE TABLE IF NOT EXISTS kv (k TEXT PRIMARY KEY, v) WITHOUT ROWID");
    return ReadAll();
}

// As the file cannot change, SQLite needs neither locks nor files of its own.
StoreFile::Values StoreFile::OpenForReading() {
    if (_isInUse)
        return {};
    std::string address = "file:";
    for (const char letter : _path)
        address += letter == '%'   ? "%25"
                   : letter == '?' ? "%3F"
                   : letter == '#' ? "%23"
                                   : std::string(1, letter);
    address += "?immutable=1";
    if (sqlite3_open_v2(address.c_str(), &_database, SQLITE_OPEN_READONLY | SQLITE_OPEN_URI, nullptr))
        throw StoreError(_database);
    return ReadAll();
}

StoreFile::Values StoreFile::ReadAll() const {
    Values values;
    const Statement rows = Prepare(_database, "SELECT k, v FROM kv");
    while (Step(rows))
        values[GetText(rows, 0)] = GetValue(rows, 1);
    return values;
}

void StoreFile::Write(const Values& values, const Keys& changedKeys) {
    const Statement set = Prepare(_database, "REPLACE INTO kv VALUES (?, ?)");
    const Statement remove = Prepare(_database, "DELETE FROM kv WHERE k = ?");
    Run("BEGIN");
    try {
        for (const std::string& key : changedKeys) {
            const auto found = values.find(key);
            const Statement& change = found == values.end() ? remove : set;
            Bind(change, 1, key);
            if (found != values.end())
                std::visit([&](const auto& value) { Bind(change, 2, value); }, found->second);
            Step(change);
            sqlite3_reset(change.get());
        }
        Run("COMMIT");
    } catch (...) {
        sqlite3_exec(_database, "ROLLBACK", nullptr, nullptr, nullptr);
        throw;
    }
}

void StoreFile::Sync() {
    Run("PRAGMA wal_checkpoint");
}

// The new copy takes the place of the old one only when it is complete.
void StoreFile::KeepCopy() {
    const std::string newCopy = _copyPath + ".new";
    std::filesystem::remove(newCopy);
    const Statement copy = Prepare(_database, "VACUUM INTO ?");
    Bind(copy, 1, newCopy);
    Step(copy);
    std::filesystem::rename(newCopy, _copyPath);
}

void StoreFile::Run(const char* sql) {
    if (sqlite3_exec(_database, sql, nullptr, nullptr, nullptr) != SQLITE_OK)
        throw StoreError(_database);
}

void StoreFile::Close() {
    sqlite3_close(_database);
    _database = nullptr;
}

// The log of changes goes first: it must never meet another file than its own.
void StoreFile::SetAside(const std::string& damage) {
    int number = 1;
    const auto newPath = [&] { return _path + ".damaged" + std::to_string(number); };
    while (std::filesystem::exists(newPath()))
        ++number;
    std::error_code error;
    std::filesystem::rename(_path + "-wal", newPath() + "-wal", error);
    std::filesystem::rename(_path, newPath());
    Log::Error("The player's data is damaged (" + damage + ") and kept as " + newPath() +
               ". The game goes on with " +
               (std::filesystem::exists(_copyPath) ? "the last good copy" : "an empty store"));
}

}
