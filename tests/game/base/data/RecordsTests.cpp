/*
 * Checks how records are read from JSON, how a later reply changes them in place, and how
 * characters and players are built on top. Most tests read a record with Read, lay a second JSON
 * over it with Populate and look at what was kept, replaced or reset. The rest pin the typed
 * reading of variables, health values and the retry of unresolved owners.
 */
#include "game/base/data/characters/Character.h"
#include "game/base/data/characters/LevelingStaticModel.h"
#include "game/base/data/items/Inventory.h"
#include "game/base/data/model/GameDynamicModel.h"
#include "game/base/data/players/Player.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/data/variables/GameVariableModel.h"
#include "game/base/frameworks/stats/IStat.h"

#include <gmock/gmock.h>

namespace game {
namespace {

using testing::ElementsAre;

template <class T>
Ref<T> Read(std::string_view json) {
    return FromJson<Ref<T>>(Json::Parse(json));
}

TEST(DynamicModel, AReplyMergesIntoTheRecordsThatOthersHold) {
    const auto model = Read<GameDynamicModel>(
        R"({"characters": {"hero": {"id": "hero", "level": 1, "fragments": 4, "templateId": "KNIGHT", "inventories": ["bag"]}},
        "sales": {"old": {}}, "quests": {"q": {}}})");
    const Ref<CharacterDynamicModel> hero = model->GetCharacter("hero");

    // The reply tries each kind of merge. The hero stays the same object, so holders see level 2;
    // its null template and absent inventories keep their values. The sales given replace the old
    // ones, while null quests leave theirs alone.
    Populate(Json::Parse(R"({"characters": {"hero": {"level": 2, "templateId": null}}, "sales": {"new": {}},
        "quests": null, "main_player": {"xp": 9}})"),
             *model);

    EXPECT_EQ(model->GetCharacter("hero"), hero);
    EXPECT_EQ(hero->Level(), 2);
    EXPECT_EQ(hero->templateId, "KNIGHT");
    EXPECT_THAT(hero->inventories, ElementsAre("bag"));
    EXPECT_EQ(hero->fragments, 0) << "a number that the reply lacks returns to its default";
    EXPECT_THAT(model->Sales(), ElementsAre("new"));
    EXPECT_THAT(model->Quests(), ElementsAre("q"));
    EXPECT_THAT(model->Characters(), ElementsAre("hero"));
    EXPECT_EQ(model->GetMainCharacter()->Xp(), 9);
}

TEST(DynamicModel, AReplysSlotsReplaceAnInventorys) {
    const auto model =
        Read<GameDynamicModel>(R"({"inventories": {"bag": {"slots": [{"position": 0, "itemId": "a"}]}}})");
    Populate(Json::Parse(R"({"inventories": {"bag": {"slots": [{"position": 2, "itemId": "a"}]}}})"), *model);
    // Merging the lists would leave item a in both positions 0 and 2.
    EXPECT_THAT(model->GetInventory("bag")->Slots(), ElementsAre(Slot{2, "a"}));
}

TEST(GameVariables, EachReadsOnlyAsItsOwnType) {
    const auto model = Read<GameDynamicModel>(R"({"gameVariables": {
        "count": {"type": "long", "value": " -12 "}, "count_bad": {"type": "long", "value": "1.5"},
        "rate": {"type": "float", "value": "1,234.5e1"}, "a_count": {"type": "string", "value": "7"}}})");
    // Blanks around a number are dropped, and the comma groups digits: 1234.5 times 10 is 12345. A
    // malformed value, another type or an absent name gives the caller's default of 3.
    EXPECT_EQ(model->GetVariableLong("count", 3), -12);
    EXPECT_EQ(model->GetVariableDouble("rate", 3), 12345);
    for (const char* name : {"count_bad", "a_count", "absent"}) {
        EXPECT_EQ(model->GetVariableLong(name, 3), 3) << name;
    }
    // The prefix search looks at names alone, so count_bad is found despite its value, and a_count
    // is not.
    EXPECT_EQ(model->GetVariablesStartingWith("count").Count(), 2);
}

TEST(GameVariables, DatesHaveTwentyFourHours) {
    const auto variable = Read<GameVariableModel>(R"({"type": "datetime"})");
    // Hours 0, 12 and 13 are where a twelve-hour reading would go wrong. One variable is reused,
    // so a new Value must take effect.
    for (int hour : {0, 9, 12, 13, 23}) {
        variable->Value = fmt::format("2025-03-04 {:02}:30", hour);
        EXPECT_EQ(variable->GetAsDateTime(), DateTime(2025, 3, 4, hour, 30));
    }
}

TEST(UserModel, RepliesKeepSubscribersAndWhatTheyLeaveOut) {
    const auto user = Read<UserModel>(R"({"resources": {"gems": 5, "keys": 1}, "data_save_time": 7,
        "test_ab_current": "prices", "test_ab_current_variant": "low", "trophies": {"cup": "{\"gold\": 2}"}})");
    List<int> heard;
    user->Resources().At("gems")->Subscribe(Unowned([&](int gems) { heard.Add(gems); }));

    Populate(Json::Parse(R"({"resources": {"coins": 2, "gems": 8}, "data_save_time": null, "test_ab_current": null,
        "trophies": null, "rotating_events_claimed_rewards": "a,,b"})"),
             *user);

    // Subscribing reports 5 at once, and 8 arrives because the reply updates the same resource
    // object. Resources the reply omits stay, and new ones go to the end. Nulls keep the old
    // values, and the empty entry between two commas survives.
    EXPECT_THAT(heard, ElementsAre(5, 8));
    EXPECT_THAT(user->Resources().Keys(), ElementsAre("gems", "keys", "coins"));
    EXPECT_EQ(user->data_save_time, 7);
    EXPECT_EQ(user->player_tag_1(), "prices/low");
    EXPECT_EQ(user->trophies.At("cup").At("gold"), 2);
    EXPECT_THAT(user->RotatingEventsClaimedRewards(), ElementsAre("a", "", "b"));
}

// Health runs from 10 to 50 along the curve named "steady". Another curveId leaves that name
// without a curve.
Ref<Character> MakeCharacter(int level, const char* curveId = "steady") {
    const auto data = New<CharacterDynamicModel>();
    data->SetLevel(level);
    return New<Character>(
        Read<CharacterStaticModel>(R"({"hp": [10, 50], "max_level": 10, "hp_curve": "steady"})"), data,
        Character::Curves{{curveId, Read<LevelingStaticModel>(R"({"curve": [0, 0.25, 0.5, 0.75, 1]})")}},
        Map<std::string, Ref<Inventory>>());
}

TEST(Character, HealthFollowsTheCurveAndTheItemsWorn) {
    // A level beyond the maximum of 10 stops at full health, and a missing curve gives full health
    // even at level 4.
    EXPECT_EQ(MakeCharacter(20)->GetStatValue(StatType::MAX_HP), 50);
    EXPECT_EQ(MakeCharacter(4, "other")->GetStatValue(StatType::MAX_HP), 50);

    const Ref<Character> character = MakeCharacter(4);
    const auto helmet =
        New<Item>(Read<ItemStaticModel>(R"({"type": "ITEM"})"),
                  Read<ItemDynamicModel>(R"({"stats_modified": ["max_hp", ""], "stats_modified_values": ["+5", ""]})"));
    // At level 4 the curve gives half the span, 10 + 0.5 * 40 = 30, and the helmet adds 5. Its
    // empty second stat is ignored, and taking it off twice subtracts only once.
    character->EquipItem(helmet);
    EXPECT_EQ(character->GetStatValue(StatType::MAX_HP), 35);
    character->UnEquipitem(helmet);
    character->UnEquipitem(helmet);
    EXPECT_EQ(character->GetStatValue(StatType::MAX_HP), 30);
}

TEST(Warehouses, ARetriedPlayerOwnsEachCharacterOnce) {
    Container::App().Bind<IWarehouse<Character>>().To<CharacterWarehouse>();
    const auto characters = Container::App().Resolve<IWarehouse<Character>>();
    const auto players = Container::App().Create<PlayerWarehouse>();
    const auto player = New<game::Player>(Read<PlayerDynamicModel>(R"({"ownedCharactersId": ["a", "b"]})"));
    characters->Register("a", MakeCharacter(1));
    players->Register("p", player);
    // A second player under the same id does not displace the first, whose two characters are
    // expected below.
    players->Register("p", New<game::Player>());
    EXPECT_FALSE(players->ResolvePending());

    characters->Register("b", MakeCharacter(2));
    // The first attempt failed because b was not registered yet. The retry must add b without
    // listing a twice.
    EXPECT_TRUE(players->ResolvePending());
    EXPECT_THAT(players->Find("p")->OwnedCharacters, ElementsAre(characters->Find("a"), characters->Find("b")));
    EXPECT_EQ(players->FailedElements.Count(), 0);
}

} // namespace
} // namespace game
