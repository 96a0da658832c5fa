/*
 * Checks the content's tables in two separate passes and reports what is wrong as faults.
 * TakeOutFaults takes one file's tables, tries them against the game's own fields or an example
 * value, and removes what fails before the caller merges them. IdCheck, which FollowIds runs,
 * reads the files anew, gathers the row ids first and walks the values only then, so that an id
 * may point to a row of another file or further down. This second pass reports but changes
 * nothing.
 */
#include "backend/TableCheck.h"

#include "backend/Tables.h"
#include "backend/events/WeekdayEvents.h"
#include "engine/core/Content.h"
#include "engine/core/JsonMapper.h"
#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/core/calendar/DateTime.h"
#include "engine/scene/Assets.h"

#include <unordered_set>

namespace backend {
namespace {

// Copies the names, so that a caller can remove members while it goes through them.
List<std::string> KeysOf(const Json& json) {
    return json.Members().Select([](const JsonMember& member) { return member.key; });
}

std::string PlaceOf(const std::string& file, const Json& value) {
    return fmt::format("{}:{}", file, value.Line());
}

/// Walks all files for ids without a row and for days that no calendar has.
class IdCheck {
public:
    explicit IdCheck(const TableRules& rules) : _rules(rules) {
        // The rules list columns by table, but the walk meets a column and needs its table, so the
        // map is turned round. A key may be several tables with commas between them, which HasRow
        // splits.
        for (const auto& [tables, columns] : rules.ids) {
            for (const std::string& column : columns) {
                _tablesOfColumns.Set(column, tables);
            }
        }
        for (const std::string& file : Content::Files("tables", ".json")) {
            Guarded(file, [&] { _files.Add({file, Content::ReadJson(file)}); });
        }
        ForEachTable([this](const std::string&, const std::string& table, const Json& rows) {
            for (const JsonMember& row : rows.Members()) {
                // The table's name in front keeps equal ids of different tables apart: row "5" of
                // "a" is "a.5", and does not satisfy a search for "b.5".
                _ids.insert(table + "." + row.key);
            }
        });
        for (const std::string folder : {"sprites", "texts"}) {
            for (const std::string& file : Content::Files(folder, ".json")) {
                for (const std::string& name : KeysOf(Content::ReadJson(file))) {
                    _ids.insert(folder + "." + name);
                }
            }
        }
    }

    void Run() {
        ForEachTable([this](const std::string& file, const std::string& table, const Json& rows) {
            _file = file;
            _table = table;
            for (const JsonMember& row : rows.Members()) {
                Walk(row.value, {}, rows, 0);
            }
        });
    }

private:
    struct File {
        std::string name;
        Json content;
    };

    // Visits the tables of both sides of each file. The game's tables lie inside the bundle member
    // or, without one, at the top level of the file.
    template <class Visit>
    void ForEachTable(Visit visit) const {
        for (const File& file : _files) {
            const Json& game =
                file.content.Has(Tables::BundleMember) ? file.content[Tables::BundleMember] : file.content;
            for (const Json* tables : {&game, &file.content[Tables::ServerMember]}) {
                for (const auto& [table, rows] : tables->Members()) {
                    // At the top level the server's member stands among the tables. It is skipped
                    // here, because the second round of the loop goes into it.
                    if (table != Tables::ServerMember && rows.IsObject()) {
                        visit(file.name, table, rows);
                    }
                }
            }
        }
    }

    /// `index` is the value's place in its column, when that is a list.
    void Walk(const Json& value, const std::string& column, const Json& owner, int index) {
        // A member brings its own column and owner, but the items of a list keep those of the
        // list. In {"prizes": ["a", "b"]} both texts are checked as "prizes", with index 0 and 1.
        // Numbers, flags and nulls are passed over, as only text is taken for an id or a date.
        if (value.IsObject()) {
            CheckDays(value);
            for (const JsonMember& member : value.Members()) {
                Walk(member.value, member.key, value, 0);
            }
        } else if (value.IsArray()) {
            for (int item = 0; item < value.Items().Count(); ++item) {
                Walk(value.Items()[item], column, owner, item);
            }
        } else if (value.IsText()) {
            CheckText(value, column, owner, index);
        }
    }

    void CheckText(const Json& value, const std::string& column, const Json& owner, int index) {
        // A date column is settled here and is never searched for ids.
        if (const std::string* pattern = _rules.dates.Find(column)) {
            if (!DateTime::ParseExact(value.AsText(), *pattern)) {
                Report(value, column, "is no date");
            }
            return;
        }
        const std::string tables = TablesOf(column, owner, index);
        // "%a,b,c" stands for one of a, b and c.
        const std::string text = value.AsText();
        for (const std::string& id : text.starts_with("%") ? Split(text.substr(1), ',') : List<std::string>{text}) {
            // A column that no rule names has no tables, and its text passes unchecked.
            if (!tables.empty() && !_rules.noIds.Contains(id) && !IsPattern(id) && !HasRow(tables, id)) {
                Report(value, column, "is none of the " + tables);
            }
        }
    }

    std::string TablesOf(const std::string& column, const Json& owner, int index) const {
        if (const std::string* kindColumn = _rules.kindColumns.Find(column)) {
            const Json& kinds = owner[*kindColumn];
            // Kinds may be a list that runs beside the ids: for the id at index 1, the kind at
            // index 1 counts. A single kind holds for all the ids. When the list is too short, the
            // list itself is taken, which is no text and so is reported below.
            const Json& kind = kinds.IsArray() && kinds.Items().HasIndex(index) ? kinds.Items()[index] : kinds;
            // The kind is put in upper case before the search, so the keys of `kinds` must be in
            // upper case.
            const std::string* ofKind = kind.IsText() ? _rules.kinds.Find(ToUpper(kind.AsText())) : nullptr;
            if (!ofKind) {
                Report(kind, *kindColumn, "is no kind of prize");
            }
            // Without a table the id goes unchecked, so that a wrong kind is reported once and not
            // a second time through its id.
            return ofKind ? *ofKind : "";
        }
        // The name with its table goes first, so "inGames.item" can differ from what "item" means
        // in other tables.
        const std::string* ofTable = _tablesOfColumns.Find(_table + "." + column);
        return ofTable ? *ofTable : _tablesOfColumns.GetOr(column);
    }

    /// A ride of the player's own park, such as "<ride:0>" or "{0}".
    static bool IsPattern(const std::string& id) { return id.find_first_of("<{") != std::string::npos; }

    bool HasRow(const std::string& tables, const std::string& id) const {
        // A row in one of the tables is enough. Prefabs are asked of the assets, since the
        // constructor gathers no ids for them.
        return SplitWords(tables, ",").Any([&](const std::string& table) {
            return table == "prefabs" ? Assets::HasPrefab(id) : _ids.contains(table + "." + id);
        });
    }

    void CheckDays(const Json& row) {
        // A row gives no year, so a leap year is used to let the 29th of February pass.
        constexpr const char* LeapYear = "2024";
        for (const auto& [dayColumn, monthColumn] : _rules.monthsOfDays) {
            const Json& day = row[dayColumn];
            // Day 30 of month 2 becomes "2024-02-30", which does not parse. A missing month counts
            // as 0, so a day without its month is reported as well.
            const std::string date = fmt::format("{}-{:02}-{:02}", LeapYear, IntOf(row[monthColumn]), IntOf(day));
            if (!day.IsNull() && !DateTime::ParseExact(date, "yyyy-MM-dd")) {
                Report(day, dayColumn, "is no day of its month");
            }
        }
    }

    void Report(const Json& value, const std::string& column, const std::string& problem) const {
        Faults::Report(
            fmt::format("{}: {}.{}: {} {}", PlaceOf(_file, value), _table, column, value.ToString(), problem));
    }

    // Held by reference, so the rules must outlive the check. FollowIds runs it as a temporary,
    // while its own `_rules` keeps them alive.
    const TableRules& _rules;
    Map<std::string, std::string> _tablesOfColumns;
    List<File> _files;
    std::unordered_set<std::string> _ids; ///< Each behind its table's name.
    // The file and table being walked. Run sets both before each table, and TablesOf and Report
    // depend on them.
    std::string _file;
    std::string _table;
};

} // namespace

DESCRIBE(TableRules) {
    FIELDS(gameTables, serverColumns, ids, kindColumns, kinds, noIds, dates, monthsOfDays);
}

// The object for trial reads is created from the class name in the rules, so `_rules` must stay
// declared before `_gameTables`.
TableCheck::TableCheck()
    : _rules(Assets::Settings<TableRules>()), _gameTables(TypeInfo::Find(_rules->gameTables)->Create()) {}

void TableCheck::FollowIds() const {
    IdCheck(*_rules).Run();
}

void TableCheck::TakeOutFaults(const std::string& file, Json& tables) {
    // Must be set before anything is checked, because each report takes its place from it.
    _file = file;
    for (const std::string& table : KeysOf(tables)) {
        Json& rows = *tables.Find(table);
        if (!FieldOf(table) && !_rules->serverColumns.Has(table)) {
            Report(rows, fmt::format("there is no table \"{}\"", table));
            tables.Remove(table);
        } else if (!ColumnsOf(table).IsEmpty()) {
            // The table is first read as a whole. Only if that fails does CheckRow read the cells
            // one by one to find the culprits. A table without known columns never gets here.
            const bool isReadable = CanRead(table, rows);
            for (const std::string& id : KeysOf(rows)) {
                CheckRow(table, id, *rows.Find(id), isReadable);
            }
        }
        // Comes after the cells, so that a schedule is judged by what is left of it once its
        // faulty cells are gone.
        if (table == WeekdayEvents::Schedules) {
            TakeOutTimeless(rows);
        }
    }
}

void TableCheck::TakeOutTimeless(Json& schedules) {
    for (const std::string& id : KeysOf(schedules)) {
        const Json& schedule = *schedules.Find(id);
        // The result is dropped: the call is made only to see whether the rule and its start can
        // be worked out at all.
        if (!Guarded(PlaceOf(_file, schedule), [&] { WeekdayEvents::RuleOf(schedule).StartOfPlay(0); })) {
            schedules.Remove(id);
        }
    }
}

/// A game's table tells its columns by writing an empty row. Of what kind they are shows when they are read.
const TableCheck::Columns& TableCheck::ColumnsOf(const std::string& table) {
    // The columns are worked out once for a table and kept for the files that follow.
    if (const Columns* known = _columns.Find(table)) {
        return *known;
    }
    Columns columns;
    if (const Field* field = FieldOf(table)) {
        // Must come right before the writing, since other reads go into the same object. The empty
        // row makes a record of default values, whose written form names its columns.
        Read(table, Json::MakeObject({{"", Json::MakeObject()}}));
        for (const std::string& column : KeysOf(WriteValue(*field->type, field->In(AddressOf(*_gameTables)))[""])) {
            // Null means that there is no example, and that reading decides whether a value fits.
            // Names are kept in lower case, as CheckCell looks them up.
            columns.Set(ToLower(column), Json());
        }
    }
    // Comes second, so for a column that both sides have, the server's example replaces the null.
    for (const auto& [column, example] : _rules->serverColumns[table].Members()) {
        columns.Set(ToLower(column), example);
    }
    _columns.Set(table, columns);
    return _columns.At(table);
}

void TableCheck::CheckRow(const std::string& table, const std::string& id, Json& row, bool isReadable) {
    // A row may be a list of parts. Each is checked like a row of its own, under the same id.
    if (row.IsArray()) {
        for (Json& part : row.Items()) {
            CheckRow(table, id, part, isReadable);
        }
        return;
    }
    // Names are gathered first and removed after the loop, because removing a member would disturb
    // the loop over the members.
    List<std::string> faulty;
    for (const auto& [column, cell] : row.Members()) {
        try {
            CheckCell(table, id, column, cell);
            if (!isReadable) {
                // The cell is read alone, as a table of one row with one column, so that a failure
                // can only be its own. The rest of the row is kept.
                Read(table, Json::MakeObject({{id, Json::MakeObject({{column, cell}})}}));
            }
        } catch (const std::exception& error) {
            Report(cell, fmt::format("{}.{}.{}: {}", table, id, column, error.what()));
            faulty.Add(column);
        }
    }
    for (const std::string& column : faulty) {
        row.Remove(column);
    }
}

void TableCheck::CheckCell(const std::string& table, const std::string& id, const std::string& column,
                           const Json& cell) {
    if (column == "id" && FieldOf(table)) {
        // In row "r1" an "id" must be the text "r1".
        if (cell != Json(id)) {
            throw Error("{} is not the row's name", cell.ToString());
        }
        return;
    }
    const Json* example = ColumnsOf(table).Find(ToLower(column));
    if (!example) {
        // A column that is never written is not among them, but refuses nonsense.
        const Json nonsense = Json::MakeObject({{column, Json::MakeObject()}});
        // If the read succeeds, the name was ignored and there is no such column; if it fails,
        // something tried to take the object as a value. For a table of the server's own nothing
        // is read, so an unknown column is refused there.
        if (CanRead(table, Json::MakeObject({{id, nonsense}}))) {
            throw Error("there is no such column");
        }
    } else if (example->IsArray()) {
        // CheckRow removes what is faulty, and the cell is const, so it works on a copy. The parts
        // are held against the columns of the same table.
        Json parts = cell;
        CheckRow(table, id, parts, /*isReadable=*/true);
    } else if (!example->IsNull() && cell.IsNumber() != example->IsNumber()) {
        throw Error("{} should be like {}", cell.ToString(), example->ToString());
    }
}

bool TableCheck::CanRead(const std::string& table, const Json& rows) const {
    try {
        Read(table, rows);
        return true;
    } catch (const JsonMappingError&) {
        // Only a mapping error means no. Any other exception goes on to the caller.
        return false;
    }
}

void TableCheck::Read(const std::string& table, const Json& rows) const {
    // Does nothing for a table that the game has no field for, so CanRead answers true for it.
    if (const Field* field = FieldOf(table)) {
        ReadValue(rows, *field->type, field->In(AddressOf(*_gameTables)));
    }
}

void TableCheck::Report(const Json& value, const std::string& problem) const {
    Faults::Report(PlaceOf(_file, value) + ": " + problem);
}

} // namespace backend
