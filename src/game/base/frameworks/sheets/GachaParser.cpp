/*
 * Turns two sheets into one JSON text. Category rows are grouped under their category and prize
 * rows under their roulette name, and a prize row becomes one gacha whose numbered columns are
 * folded into an array. Both groups are then printed as the members of one object.
 */
#include "game/base/frameworks/sheets/GachaParser.h"

namespace game {

namespace {

// The first item of a name creates its array and later ones join it, so rows that share a name
// stay together in sheet order.
void Append(Json& lists, const std::string& name, Json item) {
    if (!lists.Has(name)) {
        lists.Set(name, Json::MakeArray());
    }
    lists.Find(name)->Add(std::move(item));
}

Json PrizesOf(const SheetRow& row) {
    Json prizes = Json::MakeArray();
    // Counts up from 1 and stops at the first number whose prize is missing or "empty": with
    // prize1, prize2 and prize4 filled, only two prizes are read.
    for (int number = 1;; ++number) {
        // For number 2, "qty" becomes "qty2".
        const auto column = [&](const char* name) { return name + std::to_string(number); };
        const std::string category = row.GetOr(column("prize"), "empty");
        if (category == "empty") {
            return prizes;
        }
        // A missing probability counts as 1, and only the exact text "Yes" sets the last flag. The
        // forced quantity is passed on as text, unlike the quantity.
        prizes.Add(Json::MakeObject({{"category", category},
                                     {"qty", IntegerCell(row.GetOr(column("qty")))},
                                     {"force_qty", row.GetOr(column("forceqty"))},
                                     {"probability", RealCell(row.GetOr(column("probability"), "1"))},
                                     {"hightlight", row.GetOr(column("hightlight")) == "Yes"}}));
    }
}

Json GachaOf(const SheetRow& row) {
    return Json::MakeObject({{"id", row.GetOr("name")},
                             {"weight", IntegerCell(row.GetOr("weight"))},
                             {"force_total", IntegerCell(row.GetOr("forcetotal"))},
                             {"force_total_columns", ListCell(row.GetOr("forcetotalcolumns"), IntegerCell)},
                             {"prizes", PrizesOf(row)}});
}

} // namespace

std::string GachaParser::ParseExcelToJsonString(const std::string& spreadsheetId, int prizesSheetId,
                                                int categorySheetId) const {
    Json categories = Json::MakeObject();
    for (const SheetRow& row : ReadSheetFeed(*_settings, spreadsheetId, categorySheetId, {"$"})) {
        Append(categories, row.GetOr("category"),
               Json::MakeObject({{"type", row.GetOr("type")}, {"json", row.GetOr("json")}}));
    }
    Json gachas = Json::MakeObject();
    for (const SheetRow& row : ReadSheetFeed(*_settings, spreadsheetId, prizesSheetId, {"$"})) {
        Append(gachas, row.GetOr("roulettename"), GachaOf(row));
    }
    return PrintSheetJson(Json::MakeObject({{"categories", categories}, {"gachas", gachas}}));
}

} // namespace game
