#pragma once

#include "engine/core/Json.h"
#include "game/Game.h"

namespace game {

/// Where the sheet parsers read from.
class SheetSettings : public virtual Object {
public:
    static void Describe(Type<SheetSettings>& type);

    /// The spreadsheet service's scheme and host. Without one no sheet can be read.
    std::string host;
};

/// A row of a sheet: the texts of its cells, by column header.
using SheetRow = Map<std::string, std::string>;

/// Downloads a sheet's public list feed, and blocks meanwhile. Each of the `unwanted` texts becomes "_" wherever it
/// stands, also in cells. A sheet that cannot be read has no rows.
List<SheetRow> ReadSheetFeed(const SheetSettings& settings, const std::string& spreadsheetId, int sheet,
                             const List<std::string>& unwanted);

/// Null for a text that is no integer.
Json IntegerCell(std::string_view text);
/// Not a number for a text that is none.
Json RealCell(std::string_view text);
/// The parts between commas, each read by `read`.
Json ListCell(std::string_view text, Json (*read)(std::string_view));
/// JSON has no way to write what is not a number, so that is printed as null.
std::string PrintSheetJson(const Json& json);

} // namespace game
