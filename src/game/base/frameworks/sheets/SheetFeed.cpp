/*
 * Downloads one sheet of a spreadsheet as JSON and turns its entries into rows of cell texts,
 * which the cell readers can then turn into JSON values. A failed download or parse is logged and
 * answered with an empty list, so the result alone does not tell it from an empty sheet. A real
 * number that cannot be read travels as NaN until printing turns it into null.
 */
#include "game/base/frameworks/sheets/SheetFeed.h"

#include "platform/device/Http.h"

#include <cctype>
#include <cmath>
#include <limits>

namespace game {

namespace {

constexpr std::string_view CellPrefix = "gsx_";

/// An id may come from a cell, so it must stay one step of the path.
std::string EscapePathSegment(const std::string& text) {
    std::string escaped;
    // The letter is unsigned because std::isalnum is undefined for negative values. "a/b" comes
    // out as "a%2Fb".
    for (const unsigned char letter : text) {
        const bool isPlain = std::isalnum(letter) || letter == '-' || letter == '_';
        escaped += isPlain ? std::string(1, static_cast<char>(letter)) : fmt::format("%{:02X}", letter);
    }
    return escaped;
}

// The underscores in the names come from the `unwanted` step of ReadSheetFeed: with "$" among
// those texts, "gsx$cost" and "$t" arrive here as "gsx_cost" and "_t", and the row gets "cost".
SheetRow CellsOf(const Json& entry) {
    SheetRow row;
    for (const auto& [name, cell] : entry.Members()) {
        if (Contains(name, "gsx")) {
            row.Set(Replace(name, CellPrefix, ""), cell["_t"].AsText());
        }
    }
    return row;
}

Json WithoutNaNs(const Json& json) {
    if (json.IsArray()) {
        return Json::MakeArray(json.Items().Select(WithoutNaNs));
    }
    if (json.IsObject()) {
        Json object = Json::MakeObject();
        for (const auto& [key, value] : json.Members()) {
            object.Set(key, WithoutNaNs(value));
        }
        return object;
    }
    // Infinities become null too, since JSON cannot write them either.
    return json.IsNumber() && !std::isfinite(json.AsDouble()) ? Json() : json;
}

} // namespace

DESCRIBE(SheetSettings) {
    FIELDS(host);
}

List<SheetRow> ReadSheetFeed(const SheetSettings& settings, const std::string& spreadsheetId, int sheet,
                             const List<std::string>& unwanted) {
    if (settings.host.empty()) {
        Log::Warning("No host is set for the spreadsheet service");
        return {};
    }
    const platform::HttpResponse response = platform::Http::GetNow(fmt::format(
        "{}/feeds/list/{}/{}/public/values?alt=json", settings.host, EscapePathSegment(spreadsheetId), sheet));
    if (response.HasFailed()) {
        Log::Warning(fmt::format("Sheet {} of {} was not downloaded: {}", sheet, spreadsheetId, response.Error()));
        return {};
    }

    std::string text = response.body;
    // This runs on the raw text before parsing, so it changes keys as well as cells. A later piece
    // sees what the earlier ones left.
    for (const std::string& piece : unwanted) {
        text = Replace(text, piece, "_");
    }
    try {
        const Json document = Json::Parse(text);
        const Json* entries = document["feed"].Find("entry");
        // A feed without entries gives no rows and no warning.
        return entries ? entries->Items().Select(CellsOf) : List<SheetRow>();
    } catch (const JsonError& error) {
        Log::Warning(fmt::format("Sheet {} of {} is no list feed: {}", sheet, spreadsheetId, error.what()));
        return {};
    }
}

Json IntegerCell(std::string_view text) {
    const std::optional<int64_t> number = ParseInt64(Trim(text));
    return number ? Json(*number) : Json();
}

Json RealCell(std::string_view text) {
    return ParseDouble(Trim(text)).value_or(std::numeric_limits<double>::quiet_NaN());
}

// A bad part keeps its place: with IntegerCell, "1, x,3" gives [1, null, 3].
Json ListCell(std::string_view text, Json (*read)(std::string_view)) {
    return Json::MakeArray(Split(text, ',').Select([&](const std::string& part) { return read(part); }));
}

std::string PrintSheetJson(const Json& json) {
    return WithoutNaNs(json).ToString();
}

} // namespace game
