#pragma once

#include <cstdint>
#include <filesystem>
#include <future>
#include <initializer_list>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

struct sqlite3;

namespace backend {

/// One SQLite file. Values only ever reach a statement as arguments for its "?" places.
/// A failure throws std::runtime_error.
class Database {
public:
    using Argument = std::variant<std::string_view, int64_t>;
    using Arguments = std::initializer_list<Argument>;
    using Row = std::vector<std::string>;

    /// Thrown for a file that is no database, or no longer a whole one.
    struct Damaged : std::runtime_error {
        using std::runtime_error::runtime_error;
    };

    /// Creates the file and its folders when they are missing.
    explicit Database(const std::filesystem::path& file);

    /// Reads the whole file, and throws when any of it is damaged.
    void Verify();

    /// Brings all that has been committed to the disk, in a thread of its own. Until then a power cut can undo it.
    std::shared_future<void> Sync();

    /// Runs one statement, and returns the rows that it selects.
    std::vector<Row> Run(const char* statement, Arguments arguments = {});
    /// The first column of the first row.
    std::optional<std::string> Find(const char* statement, Arguments arguments);

private:
    friend class Transaction;

    void Open();
    void Require(bool hasWorked) const;

    std::filesystem::path _file;
    std::unique_ptr<sqlite3, int (*)(sqlite3*)> _connection;
    std::shared_future<void> _sync;
    int64_t _syncedChanges = -1;
};

/// Changes to a database that happen together, or, when this ends without `Commit`, not at all.
class Transaction {
public:
    explicit Transaction(Database& database);
    Transaction(const Transaction&) = delete;
    Transaction& operator=(const Transaction&) = delete;
    ~Transaction();

    /// Undoes the changes so far; the transaction goes on.
    void Restart();
    void Commit();

private:
    Database& _database;
    bool _isOpen = true;
};

} // namespace backend
