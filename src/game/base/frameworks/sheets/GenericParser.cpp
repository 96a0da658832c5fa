/*
 * Turns a sheet into a JSON object with rows stored by key, where the part of a column's name
 * before the dash chooses how its cells are read. ParseSheet fetches the rows and AddRow converts
 * them. A "calc" cell goes through ParseLinkedSheet back into ParseSheet, so a linked sheet ends
 * up nested inside the row. The path handed down this recursion stops a link that returns to a
 * sheet still being read.
 */
#include "game/base/frameworks/sheets/GenericParser.h"

#include "engine/core/calendar/DateTime.h"

namespace game {

namespace {

Json FlagCell(std::string_view text) {
    static const List<std::string> Affirmations{"true", "verdadero", "si", "sí"};
    // The accented capital is replaced separately, so "SÍ" matches "sí" without relying on ToLower
    // for it. Text outside the list, an empty cell included, gives false.
    return Affirmations.Contains(ToLower(Replace(text, "Í", "í")));
}

Json DateCell(std::string_view text) {
    // The text is taken as local time, so the resulting seconds depend on the time zone in which
    // the tool runs.
    const std::optional<DateTime> local = DateTime::ParseExact(text, "dd/MM/yyyy HH:mm:ss");
    return local ? Json(local->ToUniversalTime().ToUnixSeconds()) : Json();
}

Json MatrixCell(std::string_view text) {
    Json matrix = Json::MakeArray();
    // "[1,2],[3,4]" is cut into "[1,2" and "3,4]", which lose their brackets below and become two
    // rows. The cut needs exactly "],[", so a space after the comma would leave a single row.
    for (const std::string& line : Split(Replace(text, "],[", "\n"), '\n')) {
        matrix.Add(ListCell(Replace(Replace(line, "[", ""), "]", ""), RealCell));
    }
    return matrix;
}

/// Nothing for a type that is not one of plain values.
std::optional<Json> TypedCell(const std::string& type, const std::string& text) {
    using Reader = Json (*)(std::string_view);
    static const Map<std::string, Reader> Readers{
        {"int", IntegerCell},
        {"bool", FlagCell},
        {"date", DateCell},
        {"float", RealCell},
        {"list",
         [](std::string_view cell) { return ListCell(cell, [](std::string_view part) { return Json(Trim(part)); }); }},
        {"listfloat", [](std::string_view cell) { return ListCell(cell, RealCell); }},
        {"listint", [](std::string_view cell) { return ListCell(cell, IntegerCell); }},
        {"matrixfloat", MatrixCell}};
    return Readers.Contains(type) ? std::optional(Readers.At(type)(text)) : std::nullopt;
}

} // namespace

Json GenericParser::ParseSheetToObject(const std::string& spreadsheetId, int sheetNumber) const {
    return ParseSheet({Sheet(spreadsheetId, sheetNumber)});
}

std::string GenericParser::ParseSheetToString(const std::string& spreadsheetId, int sheetNumber) const {
    return PrintSheetJson(ParseSheetToObject(spreadsheetId, sheetNumber));
}

Json GenericParser::ParseSheet(const List<Sheet>& path) const {
    const auto& [spreadsheetId, sheetNumber] = path[path.Count() - 1];
    Json rows = Json::MakeObject();
    for (const SheetRow& cells : ReadSheetFeed(*_settings, spreadsheetId, sheetNumber, {"$", "ç"})) {
        AddRow(cells, path, rows);
    }
    return rows;
}

void GenericParser::AddRow(const SheetRow& cells, const List<Sheet>& path, Json& rows) const {
    Json row = Json::MakeObject();
    std::string key;
    for (const auto& [column, text] : cells) {
        const size_t dash = column.find('-');
        const std::string type = dash == std::string::npos ? "" : column.substr(0, dash);
        // Without a dash, npos + 1 wraps round to 0 and the name is the whole column. Only the
        // first dash splits: "int-max-level" gives the type "int" and the name "max-level".
        const std::string name = column.substr(dash + 1);
        if (Contains(column, "ignorefield") || (type == "list" && text.empty())) {
            continue;
        }

        if (type == "calc") {
            row.Set(name, ParseLinkedSheet(text, path));
        } else if (type == "key") {
            row.Set(name, text);
            key = text;
        } else {
            const std::optional<Json> value = TypedCell(type, text);
            // A known type stores its value under the short name. An unknown one keeps the raw
            // text under the full column name, prefix included.
            row.Set(value ? name : column, value.value_or(text));
            // Stands in for a "key" column: the first filled cell that is untyped or a date names
            // the row. A "key" column overwrites this whenever it comes, and a row with neither is
            // stored under the empty name.
            if (key.empty() && (!value || type == "date")) {
                key = text;
            }
        }
    }
    rows.Set(key, std::move(row));
}

// The path is a copy, so it holds only the chain that leads to this cell. Two cells of one row may
// therefore link to the same sheet.
Json GenericParser::ParseLinkedSheet(const std::string& text, List<Sheet> path) const {
    const List<std::string> parts = Split(text, ',');
    // "abc, 2" means sheet 2 of the spreadsheet "abc". Without a comma or a readable number the
    // cell becomes an empty object.
    const std::optional<int> sheetNumber = parts.Count() > 1 ? ParseInt(Trim(parts[1])) : std::nullopt;
    if (!sheetNumber) {
        Log::Warning(fmt::format("The cell \"{}\" names no sheet", text));
        return Json::MakeObject();
    }
    const Sheet sheet(Trim(parts[0]), *sheetNumber);
    // Without this test, a sheet that links to another which links back would recurse without end.
    if (path.Contains(sheet)) {
        Log::Warning(fmt::format("The cell \"{}\" leads back to a sheet that is being read", text));
        return Json::MakeObject();
    }
    path.Add(sheet);
    return ParseSheet(path);
}

} // namespace game
