#include "backend/storage/Database.h"

#include "platform/device/Files.h"

#include <fcntl.h>
#include <sqlite3.h>

#include <fstream>
#include <stdexcept>

namespace backend {
namespace {

constexpr int LongestWaitForLockMilliseconds = 5000;

int Bind(sqlite3_stmt* statement, int place, std::string_view text) {
    return sqlite3_bind_text64(statement, place, text.empty() ? "" : text.data(), text.size(), SQLITE_STATIC,
                               SQLITE_UTF8);
}

int Bind(sqlite3_stmt* statement, int place, int64_t number) {
    return sqlite3_bind_int64(statement, place, number);
}

Database::Row ReadRow(sqlite3_stmt* statement) {
    Database::Row row;
    for (int column = 0; column < sqlite3_column_count(statement); ++column) {
        const auto* text = sqlite3_column_text(statement, column);
        row.emplace_back(text, text + sqlite3_column_bytes(statement, column));
    }
    return row;
}

/// The statements are right, so one that cannot be understood, or that breaks a rule, has met a damaged file. A full
/// disk or a lock passes.
bool IsDamage(int code) {
    return code == SQLITE_CORRUPT || code == SQLITE_NOTADB || code == SQLITE_ERROR || code == SQLITE_CONSTRAINT;
}

/// SQLite only reads such a file. So it does when the disk fails as the file is opened, which passes.
bool AsksForLaterVersion(const std::filesystem::path& file) {
    constexpr int PlaceOfWriteVersion = 18;
    constexpr int WriteAheadLog = 2;
    std::ifstream header(file, std::ios::binary);
    return header.ignore(PlaceOfWriteVersion).get() > WriteAheadLog;
}

/// As long as one is under way, it has not.
bool HasFailed(const std::shared_future<void>& sync) {
    try {
        if (sync.valid() && sync.wait_for(std::chrono::seconds(0)) == std::future_status::ready) {
            sync.get();
        }
        return false;
    } catch (const std::exception&) {
        return true;
    }
}

} // namespace

Database::Database(const std::filesystem::path& file) : _file(file), _connection(nullptr, sqlite3_close) {
    // Created this way, the file and the players' ids in it can be read by the server's user only.
    if (!std::filesystem::exists(file)) {
        platform::files::WriteAtomically(file, "");
    }
    Open();
}

void Database::Open() {
    sqlite3* connection = nullptr;
    const int status = sqlite3_open(_file.c_str(), &connection);
    _connection.reset(connection);
    Require(status == SQLITE_OK);
    sqlite3_busy_timeout(connection, LongestWaitForLockMilliseconds);

    // With a write-ahead log a commit survives a kill without waiting for the disk, which would stall a frame. `Sync`
    // sees to it that it also survives a power cut.
    Run("PRAGMA journal_mode = WAL");
    Run("PRAGMA synchronous = NORMAL");
}

void Database::Verify() {
    const std::string damage = "The server's database " + _file.string() + " is damaged: ";
    if (sqlite3_db_readonly(_connection.get(), "main") == 1 && AsksForLaterVersion(_file)) {
        throw Damaged(damage + "it calls itself read-only");
    }
    if (Find("PRAGMA integrity_check(1)", {}) == "ok") {
        return;
    }
    if (const std::optional<std::string> finding = Find("PRAGMA quick_check(1)", {}); finding != "ok") {
        throw Damaged(damage + finding.value_or(""));
    }
    Run("REINDEX"); // Only an index is damaged, and can be made anew.
}

std::shared_future<void> Database::Sync() {
    const int64_t changes = sqlite3_total_changes64(_connection.get());
    if (_syncedChanges != changes || HasFailed(_sync)) {
        const auto sync = [log = std::filesystem::path(_file) += "-wal"] {
            if (std::filesystem::exists(log)) { // On a disk that allows no such log, each commit has waited.
                platform::files::Descriptor(log, O_RDONLY).Sync();
            }
        };
        _sync = std::async(std::launch::async, sync); // Throws when the system has no thread to spare.
        _syncedChanges = changes;
    }
    return _sync;
}

std::vector<Database::Row> Database::Run(const char* statement, Arguments arguments) {
    sqlite3_stmt* prepared = nullptr;
    Require(sqlite3_prepare_v2(_connection.get(), statement, -1, &prepared, nullptr) == SQLITE_OK);
    const std::unique_ptr<sqlite3_stmt, int (*)(sqlite3_stmt*)> owner(prepared, sqlite3_finalize);

    int place = 0;
    for (const Argument& argument : arguments) {
        Require(std::visit([&](auto value) { return Bind(prepared, ++place, value); }, argument) == SQLITE_OK);
    }
    std::vector<Row> rows;
    for (int status = sqlite3_step(prepared); status != SQLITE_DONE; status = sqlite3_step(prepared)) {
        Require(status == SQLITE_ROW);
        rows.push_back(ReadRow(prepared));
    }
    return rows;
}

std::optional<std::string> Database::Find(const char* statement, Arguments arguments) {
    std::vector<Row> rows = Run(statement, arguments);
    return rows.empty() ? std::nullopt : std::optional(std::move(rows.front().front()));
}

void Database::Require(bool hasWorked) const {
    if (!hasWorked) {
        std::string message =
            "The server's database " + _file.string() + " failed: " + sqlite3_errmsg(_connection.get());
        const int code = sqlite3_errcode(_connection.get());
        const int reason = sqlite3_system_errno(_connection.get());
        if ((code == SQLITE_IOERR || code == SQLITE_CANTOPEN) && reason != 0) {
            message += ", " + std::generic_category().message(reason);
        }
        if (IsDamage(code)) {
            throw Damaged(message);
        }
        throw std::runtime_error(message);
    }
}

Transaction::Transaction(Database& database) : _database(database) {
    if (sqlite3_db_readonly(_database._connection.get(), "main") != 0) {
        _database.Open(); // The disk may have recovered.
    }
    _database.Run("BEGIN IMMEDIATE");
    _database.Run("SAVEPOINT start");
}

Transaction::~Transaction() {
    if (_isOpen) {
        sqlite3_exec(_database._connection.get(), "ROLLBACK", nullptr, nullptr, nullptr);
    }
}

void Transaction::Restart() {
    _database.Run("ROLLBACK TO start");
}

void Transaction::Commit() {
    _database.Run("COMMIT");
    _isOpen = false;
}

} // namespace backend
