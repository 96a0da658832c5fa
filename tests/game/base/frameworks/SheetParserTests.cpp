/*
 * Feeds canned spreadsheets to the generic and the gacha parser and compares the resulting JSON.
 * Put stores a sheet under the full address that a parser will ask for, and the transport answers
 * from that map at once. The parsers get the same host through the fixture's settings, so the host
 * there and the one in Put must stay equal.
 */
#include "engine/core/calendar/DateTime.h"
#include "game/base/frameworks/sheets/GachaParser.h"
#include "game/base/frameworks/sheets/GenericParser.h"
#include "platform/device/Http.h"

#include <gtest/gtest.h>

namespace game {

namespace {

/// A spreadsheet service with a few sheets.
class CannedFeeds : public platform::ImmediateHttpTransport {
public:
    // Writes rows in the shape of the feed: a column "name" becomes "gsx$name" holding {"$t":
    // text}. Each row also gets a "title" without that prefix, which the parsers must not take for
    // a cell.
    void Put(const std::string& sheet, const List<SheetRow>& rows) {
        Json entries = Json::MakeArray();
        for (const SheetRow& row : rows) {
            Json& entry = entries.Add(Json::MakeObject({{"title", "no cell"}}));
            for (const auto& [column, text] : row) {
                entry.Set("gsx$" + column, Json::MakeObject({{"$t", text}}));
            }
        }
        _feeds.Set("https://sheets.test/feeds/list/" + sheet + "/public/values?alt=json",
                   Json::MakeObject({{"feed", Json::MakeObject({{"entry", entries}})}}).ToString());
    }

protected:
    platform::HttpResponse Answer(const platform::HttpRequest& request) override {
        // A sheet that was never put answers 404, which is how a test gets a missing sheet.
        return {.status = _feeds.Contains(request.url) ? 200 : 404, .body = _feeds.GetOr(request.url)};
    }

private:
    Map<std::string, std::string> _feeds;
};

class SheetParsers : public testing::Test {
protected:
    SheetParsers() {
        _settings->host = "https://sheets.test";
        platform::Http::SetTransport(_feeds);
    }

    std::shared_ptr<CannedFeeds> _feeds = std::make_shared<CannedFeeds>();
    Ref<SheetSettings> _settings = New<SheetSettings>();
};

TEST_F(SheetParsers, AColumnsPrefixGivesItsType) {
    // The prefix before the dash picks the type and is cut from the name. A row is filed under its
    // key- column if it has one, so the first goes under "A1", and otherwise under its name. Text
    // that does not fit its type becomes null, as with "x" for an int. An empty plain text is
    // kept, while an empty list and "ignorefield" are left out.
    _feeds->Put("book/1",
                {{{"name", "$5"}, {"key-id", "A1"}, {"int-level", "3"}, {"int-bad", "x"}, {"bool-a", "SÍ"}},
                 {{"bool-a", "No"}, {"note", ""}, {"name", "B"}, {"list-none", ""}, {"list-tags", "a, b"}},
                 {{"name", "C"}, {"matrixfloat-m", "[1.5,2.5],[3.5]"}, {"float-f", "?"}, {"ignorefield", "1"}}});
    EXPECT_EQ(Json::Parse(GenericParser(_settings).ParseSheetToString("book", 1)), Json::Parse(R"({
        "A1": {"name": "_5", "id": "A1", "level": 3, "bad": null, "a": true},
        "B": {"a": false, "note": "", "name": "B", "tags": ["a", "b"]},
        "C": {"name": "C", "m": [[1.5, 2.5], [3.5]], "f": null}})"));

    _feeds->Put("book/2", {{{"date-day", "02/01/1970 13:00:00"}}});
    const Json dated = GenericParser(_settings).ParseSheetToObject("book", 2);
    const DateTime day = DateTime::FromUnixSeconds(dated["02/01/1970 13:00:00"]["day"].AsDouble());
    // The day comes first, so this is 2 January at 13:00 local time: 24 + 13 = 37 hours after
    // local midnight of 1 January 1970.
    EXPECT_EQ(day.ToLocalTime().ToUnixSeconds(), 37 * 3600);
    EXPECT_EQ(GenericParser(_settings).ParseSheetToString("missing", 1), "{}");
}

TEST_F(SheetParsers, LinkedSheetsNeitherLoopNorLeaveTheirPath) {
    _feeds->Put("book/1", {{{"name", "outer"}, {"calc-inner", "%2E,1"}, {"calc-odd", "../x,2"}}});
    // The link "../x" is asked for with its dots and slash escaped, so it stays a single part of
    // the path. Its own link leads back to book 1, which is still being parsed, and gives an empty
    // object instead of an endless recursion.
    _feeds->Put("%2E%2E%2Fx/2", {{{"name", "odd"}, {"calc-back", "book,1"}}});
    EXPECT_EQ(GenericParser(_settings).ParseSheetToObject("book", 1), Json::Parse(R"({
        "outer": {"name": "outer", "inner": {}, "odd": {"odd": {"name": "odd", "back": {}}}}})"));
}

TEST_F(SheetParsers, AGachasPrizesEndAtTheFirstEmptyOne) {
    // Sheet 2 supplies the categories and sheet 1 the gachas that refer to them by name.
    _feeds->Put("book/2", {{{"category", "coins"}, {"type", "RESOURCE"}, {"json", "money"}}});
    _feeds->Put("book/1", {{{"roulettename", "BOX"},
                            {"name", "A"},
                            {"weight", "2"},
                            {"forcetotal", "5"},
                            {"forcetotalcolumns", "1,2"},
                            {"prize1", "coins"},
                            {"qty1", "3"},
                            {"forceqty1", "4"},
                            {"probability1", "0.5"},
                            {"hightlight1", "Yes"},
                            {"prize2", "empty"},
                            {"prize3", "gems"}}});
    // The prizes are read by number until one is "empty", so prize2 ends the list and the gems of
    // prize3 never appear. The quantity becomes a number, while force_qty keeps its text.
    EXPECT_EQ(Json::Parse(GachaParser(_settings).ParseExcelGachasStd("book", 7)), Json::Parse(R"({
        "categories": {"coins": [{"type": "RESOURCE", "json": "money"}]},
        "gachas": {"BOX": [{"id": "A", "weight": 2, "force_total": 5, "force_total_columns": [1, 2], "prizes": [
            {"category": "coins", "qty": 3, "force_qty": "4", "probability": 0.5, "hightlight": true}]}]}})"));
}

} // namespace

} // namespace game
