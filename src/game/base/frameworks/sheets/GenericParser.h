#pragma once

#include "game/base/frameworks/sheets/SheetFeed.h"

namespace game {

/// An authoring tool: turns a sheet into an object of rows by their keys. A column's prefix ("int-", "list-") gives its
/// type.
class GenericParser {
public:
    explicit GenericParser(Ref<SheetSettings> settings) : _settings(std::move(settings)) {}

    Json ParseSheetToObject(const std::string& spreadsheetId, int sheetNumber) const;
    std::string ParseSheetToString(const std::string& spreadsheetId, int sheetNumber) const;

private:
    using Sheet = std::pair<std::string, int>;

    /// `path` lists the sheets whose "calc-" cells have led here, and ends with the one to read.
    Json ParseSheet(const List<Sheet>& path) const;
    void AddRow(const SheetRow& cells, const List<Sheet>& path, Json& rows) const;
    Json ParseLinkedSheet(const std::string& text, List<Sheet> path) const;

    Ref<SheetSettings> _settings;
};

} // namespace game
