/*
 * Checks the mapping between described C++ types and JSON, and the errors of the JSON and XML
 * readers. Booth gathers the kinds of field that the mapper treats differently; Prize and Jackpot
 * add inheritance and links. Writing, filling an existing object and refusing bad input are tested
 * apart.
 */
#include "engine/core/Content.h"
#include "engine/core/Observable.h"

#include <gmock/gmock.h>

namespace engine::json_tests {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::ThrowsMessage;

enum class Weather { Sun, Rain };
ENUM_NAMES(Weather, Sun, Rain);

struct Prize : virtual Object {
    static void Describe(Type<Prize>& type);

    double amount = 0;
    std::string label;
    Ref<Prize> next;
};

struct Jackpot : Prize {
    static void Describe(Type<Jackpot>& type);

    float odds = 0;
};

struct Booth : virtual Object {
    static void Describe(Type<Booth>& type);
    void SetOpening(int hour) { closing = hour + 8; }

    Ref<Prize> prize;
    List<int> visits;
    Array<int> seats;
    Map<Weather, double> takings;
    std::optional<std::string> owner;
    Observable<int> gems;
    int closing = 0;
};

DESCRIBE(Prize) {
    FIELDS(amount, next);
    FIELD_AS(label, "short_label");
}

DESCRIBE(Jackpot) {
    FIELDS(odds);
}

DESCRIBE(Booth) {
    FIELDS(prize, visits, seats, takings, owner, gems);
    // With a setter and no getter, the property is read from JSON but not written. An opening of 9
    // sets closing to 17.
    type.Property("opening", nullptr, &Booth::SetOpening);
}

TEST(JsonMapper, WritesTheStoredFormatAndReadsItBack) {
    Booth booth;
    const Ref<Jackpot> jackpot = New<Jackpot>();
    jackpot->amount = 5;
    jackpot->odds = 0.1f;
    booth.prize = jackpot;
    booth.takings = {{Weather::Rain, INFINITY}, {Weather::Sun, std::numeric_limits<double>::max()}};

    const std::string text = ToJson(booth).ToString();
    // The prize carries a $type because a Jackpot sits in a field declared as Prize, and its
    // inherited fields come before its own. The map keeps the order of insertion, Rain first.
    EXPECT_EQ(text, R"({"prize":{"$type":"engine.json_tests.Jackpot, Parkmodule","amount":5.0,"next":null,)"
                    R"("short_label":"","odds":0.1},"visits":[],"seats":[],)"
                    R"("takings":{"Rain":Infinity,"Sun":1.7976931348623157E+308},"owner":null,"gems":0})");
    EXPECT_EQ(ToJson(FromJson<Ref<Booth>>(Json::Parse(text))).ToString(), text);
}

TEST(JsonMapper, FillsInPlace) {
    Booth booth;
    Populate(Json::Parse(R"({"prize":{"short_label":"Bear"},"visits":[1],"seats":[1],"takings":{"Sun":1}})"), booth);
    const Ref<Prize> first = booth.prize;
    List<int> heard;
    // Subscribing calls at once with the current value, hence the 0 before the 7.
    booth.gems.Subscribe(Unowned([&](int gems) { heard.Add(gems); }));

    // The prize stays the same object and keeps its label, the list grows, the array is replaced
    // and the map gains an entry. A number in quotes is accepted, and an unknown name is skipped.
    Populate(Json::Parse(R"({"prize":{"$type":"Prize","amount":"2"},"visits":{"$type":"List","$values":[2]},
                             "seats":[2],"takings":{"Rain":2},"gems":7,"opening":9,"unknown":1})"),
             booth);
    EXPECT_EQ(booth.prize, first);
    EXPECT_EQ(first->label, "Bear");
    EXPECT_EQ(first->amount, 2);
    EXPECT_THAT(booth.visits, ElementsAre(1, 2));
    EXPECT_THAT(booth.seats, ElementsAre(2));
    EXPECT_EQ(booth.takings.Count(), 2);
    EXPECT_EQ(booth.closing, 17);
    EXPECT_THAT(heard, ElementsAre(0, 7));

    // The binder turns a stored type name into a type. The existing Prize cannot become a Jackpot,
    // so a new object takes its place.
    const JsonOptions oldNames{.binder = [](const std::string&) { return &TypeInfo::Of(typeid(Jackpot)); }};
    Populate(Json::Parse(R"({"prize":{"$type":"BigWin"}})"), booth, oldNames);
    EXPECT_TRUE(booth.prize.As<Jackpot>());
}

TEST(JsonMapper, RefusesWhatDoesNotFit) {
    for (const char* text : {R"({"prize":{"$type":"Booth"}})", R"({"prize":{"$type":"Nobody"}})", R"({"prize":3})",
                             R"({"visits":[3000000000]})", R"({"takings":{"Snow":1}})", "[1]"}) {
        EXPECT_THROW(FromJson<Ref<Booth>>(Json::Parse(text)), JsonMappingError) << text;
    }
    Prize loop;
    // The prize now contains itself. The writer has to notice this, or it would nest without end.
    loop.next = loop;
    EXPECT_THROW(ToJson(loop), JsonMappingError);
}

TEST(Json, ShowsOnlyTheStartOfALongWrongValue) {
    std::string text;
    for (int count = 0; count < 1000; ++count) {
        text += "é";
    }
    // The letter takes two bytes in UTF-8, so 198 bytes are 99 whole letters and the cut splits
    // none.
    EXPECT_THAT([&] { Json(text).AsInt(); },
                ThrowsMessage<JsonMappingError>("Expected an integer, got \"" + text.substr(0, 198) + "..."));
}

TEST(Readers, NameThePlaceOfAMistake) {
    for (const std::string& text :
         List<std::string>{"\n{\"a\":", "\n{a:1}", "\n[1]x", "\n" + std::string(1'000'000, '[')}) {
        EXPECT_THAT([&] { Json::Parse(text, "save"); }, ThrowsMessage<JsonReaderError>(HasSubstr("save:2")));
    }

    std::string opening;
    std::string closing;
    // This nesting is well formed, so it is refused for its depth alone.
    for (int depth = 0; depth < 100'000; ++depth) {
        opening += "<a>";
        closing += "</a>";
    }
    for (const std::string& text : List<std::string>{"\n<a><b></a>", "\n<a b=", "\n" + opening + closing}) {
        EXPECT_THAT([&] { XmlElement::Parse(text, "menu"); }, ThrowsMessage<ContentError>(HasSubstr("menu:2")));
    }
}

} // namespace engine::json_tests
