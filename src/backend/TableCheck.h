#pragma once

#include "engine/core/Type.h"

namespace backend {

using namespace engine;

/// What the tables' columns hold, beyond what the game's own records say of them. From `TableRules.json`.
class TableRules : public virtual Object {
public:
    static void Describe(Type<TableRules>& type);

    /// The game's class that has a field for each table that it downloads.
    std::string gameTables;

    /// By table, the columns that only the server reads, each with a value of its kind. A table without any is free to
    /// hold what it likes.
    Json serverColumns;

    /// By the table that has the rows, the columns that hold their ids. "inGames.item" is the column of one table only.
    /// "sprites", "texts" and "prefabs" are the names of the content's own.
    Map<std::string, List<std::string>> ids;

    /// The columns whose ids are of several kinds, with the column in which the kind stands; and the table of each
    /// kind.
    Map<std::string, std::string> kindColumns;
    Map<std::string, std::string> kinds;

    /// What may stand in place of an id.
    List<std::string> noIds;

    /// The columns that hold a date, with its pattern, and those that hold a day, with the column of its month.
    Map<std::string, std::string> dates;
    Map<std::string, std::string> monthsOfDays;
};

/// Reads the tables as strictly as prefabs are read: a mistake is a fault that names its file and line.
class TableCheck {
public:
    TableCheck();

    /// Takes out of a file's tables what nothing can read, so that a slip there keeps nobody from playing.
    void TakeOutFaults(const std::string& file, Json& tables);

    /// Follows each id in all files to its row, and looks up each date in the calendar.
    void FollowIds() const;

private:
    using Columns = Map<std::string, Json>;

    const Columns& ColumnsOf(const std::string& table);
    const Field* FieldOf(const std::string& table) const { return TypeInfo::Of(*_gameTables).FindField(table); }
    void CheckRow(const std::string& table, const std::string& id, Json& row, bool isReadable);

    /// A schedule whose day or time cannot be read would have every login refused.
    void TakeOutTimeless(Json& schedules);

    /// Throws when there is no such column, or when it holds values of another kind.
    void CheckCell(const std::string& table, const std::string& id, const std::string& column, const Json& cell);

    // As the game would. A table of the server's own is left alone.
    bool CanRead(const std::string& table, const Json& rows) const;
    void Read(const std::string& table, const Json& rows) const;

    void Report(const Json& value, const std::string& problem) const;

    Ref<TableRules> _rules;
    Ref<Object> _gameTables; ///< Takes what is read, on trial.
    Map<std::string, Columns> _columns;
    std::string _file;
};

} // namespace backend
