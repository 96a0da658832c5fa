/*
 * Checks the game's content as a whole: that scenes and prefabs build, that each component class
 * is placed or listed with a reason, that tables can be read and their ids followed, and that
 * prizes, quests and texts fit together. For the first test BuildAllContent builds the scenes and
 * prefabs and notes their classes, while ReachedPrefabs decides which prefabs count as used by the
 * game. Mistakes met while reading or building are collected as faults, and the table test
 * compares them with those it expects.
 */
#include "backend/TableCheck.h"
#include "backend/Tables.h"
#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/core/Text.h"
#include "engine/core/locale/Localization.h"
#include "engine/scene/Assets.h"
#include "engine/scene/PrefabBuilder.h"
#include "platform/device/Files.h"

#include <gmock/gmock.h>

#include <filesystem>
#include <set>

namespace engine {
namespace {

using Classes = std::set<std::string>;

// Relative to the content folder: it is joined to ContentFolder() for the listing and passed as it
// is to Content::ReadJson.
constexpr const char* UnplacedFolder = "../tests/content/unplaced";

std::filesystem::path ContentFolder() {
    return Engine::Current().Options().contentFolder;
}

/// A component stands for its bases too.
void NoteClasses(const Node& root, Classes& placed) {
    // Inactive nodes are included, because a component that starts switched off is placed all the
    // same.
    for (const Ref<Component>& component : root.GetComponentsInChildren<Component>(Inactive::Include)) {
        for (const std::type_info* base : TypeInfo::Of(*component).bases) {
            placed.insert(TypeInfo::Of(*base).name);
        }
    }
}

// Notes the tags below the element but not its own, so that the caller can decide about the root.
void NoteTags(const XmlElement& element, Classes& tags) {
    for (const XmlElement& child : element.children) {
        tags.insert(child.tag);
        NoteTags(child, tags);
    }
}

/// The prefabs that a scene, a table, a setting or the code leads to. A numbered one goes by its name without the
/// number.
class ReachedPrefabs {
public:
    ReachedPrefabs() {
        // All names must be waiting before the first text is followed, because Follow finds only
        // what is in `_waiting`.
        for (const std::string& path : Content::Files("prefabs", ".xml")) {
            const std::string name = ToLower(std::filesystem::path(path).stem().string());
            _waiting.emplace(name, path);
            // Cuts digits and underscores off the end, so ride_12 waits as ride_12 and as ride. A
            // name without a number is entered twice, which does no harm because a path is
            // followed only once.
            _waiting.emplace(name.substr(0, name.find_last_not_of("_0123456789") + 1), path);
        }
        for (const std::string& path : Content::Files("scenes", ".xml")) {
            // What only a sample scene uses does not count as reached by the game.
            if (!Contains(path, "/samples/")) {
                FollowWordsOf(Content::ReadText(path));
            }
        }
        for (const char* folder : {"settings", "tables"}) {
            for (const std::string& path : Content::Files(folder, ".json")) {
                FollowWordsOf(Content::ReadText(path));
            }
        }
        for (const char* ending : {".h", ".cpp"}) {
            for (const std::filesystem::path& file : platform::files::FindAll(ContentFolder() / "../src", ending)) {
                FollowCode(*platform::files::Read(file));
            }
        }
    }

    bool Has(const std::string& path) const { return _reached.contains(path); }

private:
    /// Code names a prefab in quotes, or asks for a menu by its class.
    void FollowCode(const std::string& code) {
        for (const std::string& line : Split(code, '\n')) {
            // Splitting at the quotes puts quoted text at the odd places: Load("Kiosk") gives
            // three pieces, and piece 1 is Kiosk. An include line is treated as empty, since its
            // quotes hold a file name.
            const List<std::string> pieces = Split(line.starts_with("#include") ? "" : line, '"');
            for (int quoted = 1; quoted < pieces.Count(); quoted += 2) {
                FollowWordsOf(pieces[quoted]);
            }
            // Follows the whole rest of the line, so Menu<ShopMenu>() leads to shopmenu. The other
            // words on the line do no harm unless a prefab bears the same name.
            if (const size_t menu = line.find("Menu<"); menu != std::string::npos) {
                FollowWordsOf(line.substr(menu));
            }
        }
    }

    void FollowWordsOf(const std::string& text) {
        std::string word;
        // The added space ends the last word, which would otherwise never be followed. The text is
        // put in lower case because the names in `_waiting` are.
        for (const char letter : ToLower(text) + " ") {
            if (std::isalnum(static_cast<unsigned char>(letter)) || letter == '_') {
                word += letter;
            } else if (!word.empty()) {
                // Underscores at the end are dropped, so that a name completed at run time, such
                // as "ride_" with a number to follow, finds the prefabs waiting under ride.
                Follow(word.substr(0, word.find_last_not_of('_') + 1));
                word.clear();
            }
        }
    }

    void Follow(const std::string& name) {
        for (auto [at, end] = _waiting.equal_range(name); at != end; ++at) {
            // Only the first arrival at a path reads its text, which ends the recursion when two
            // prefabs name each other. Nothing is removed from `_waiting`, so the iterators stay
            // valid during the nested calls.
            if (_reached.insert(at->second).second) {
                FollowWordsOf(Content::ReadText(at->second));
            }
        }
    }

    std::multimap<std::string, std::string> _waiting;
    std::set<std::string> _reached;
};

/// Builds every scene and every prefab, without starting any. Mistakes become faults, which fail the test.
/// Answers the components of those that the game reaches.
Classes BuildAllContent() {
    Classes placed;
    Classes ignored;
    Classes pieces;
    for (const char* folder : {"scenes", "prefabs"}) {
        for (const std::string& path : Content::Files(folder, ".xml")) {
            const XmlElement root = Content::ReadXml(path);
            NoteTags(root, pieces);
            // A root whose tag matches its file name only names itself. If it counted, the prefab
            // would be taken for a piece and would not be built on its own below.
            if (root.tag != std::filesystem::path(path).stem()) {
                pieces.insert(root.tag);
            }
        }
    }
    for (const std::string& path : Content::Files("scenes", ".xml")) {
        PrefabBuilder builder;
        const List<Ref<Node>> roots =
            Content::ReadXml(path).children.Select([&](const XmlElement& root) { return builder.Build(root); });
        builder.Finish();
        for (const Ref<Node>& root : roots) {
            // The classes are noted before the node is destroyed. It goes at once, so that a
            // scene's nodes are not still there when the next scene is built.
            NoteClasses(*root, Contains(path, "/samples/") ? ignored : placed);
            DestroyNow(*root);
        }
    }

    const ReachedPrefabs reached;
    // A piece of other prefabs may need their parameters and fields, and has been built inside them.
    for (const std::string& path : Content::Files("prefabs", ".xml")) {
        const std::string name = std::filesystem::path(path).stem();
        if (!path.starts_with("prefabs/styles/") && !pieces.contains(name) && !Content::ReadXml(path).Find("params")) {
            // The prefab is loaded whether the game reaches it or not, so its mistakes show in
            // either case. Only the classes of a reached one count as placed.
            NoteClasses(*Assets::Load<Node>(name), reached.Has(path) ? placed : ignored);
        }
    }
    return placed;
}

/// The components that the game has no place for, each under the reason why.
Classes ReadUnplaced() {
    Classes listed;
    for (const auto& file : std::filesystem::directory_iterator(ContentFolder() / UnplacedFolder)) {
        const Json reasons = Content::ReadJson(UnplacedFolder / file.path().filename());
        // Each file maps a reason to a list of class names. The reason is there for readers, and
        // only the names are kept.
        for (const auto& [reason, names] : reasons.Members()) {
            for (const Json& name : names.Items()) {
                listed.insert(name.AsText());
            }
        }
    }
    return listed;
}

// A component that no scene or prefab places has never run.
TEST(Content, BuildsWithoutMistakesAndPlacesEveryComponent) {
    const Classes placed = BuildAllContent();
    const Classes listed = ReadUnplaced();

    List<std::string> forgotten;
    List<std::string> listedButPlaced;
    for (const TypeInfo* type : TypeInfo::All()) {
        // Leaves out types that content is not expected to place: those that are no components or
        // cannot be constructed by the registry, those from tests or anonymous namespaces, and
        // templates.
        if (!type->Is(typeid(Component)) || !type->construct || Contains(type->fullName, "test") ||
            Contains(type->fullName, "anonymous") || Contains(type->name, "<")) {
            continue;
        }
        // Equal answers are the mistakes. Neither placed nor listed means the class was forgotten,
        // and both means the list is out of date; a class that is only one of the two is in order.
        if (placed.contains(type->name) == listed.contains(type->name)) {
            (placed.contains(type->name) ? listedButPlaced : forgotten).Add(type->name);
        }
    }
    EXPECT_EQ(Join(forgotten, " "), "")
        << "Place these in content, or list them in tests/content/unplaced/ with the reason";
    EXPECT_EQ(Join(listedButPlaced, " "), "") << "These are placed now: take them out of tests/content/unplaced/";
}

// The tables' own mistakes are faults, which fail the test. The copy shows that there would be some.
TEST(Content, HasTablesThatEveryColumnAndIdCanBeReadIn) {
    const backend::Tables tables;
    backend::TableCheck().FollowIds();
    // The real tables must be free of faults before the slips are added, or the faults counted
    // below could not be put down to the slips alone. ASSERT stops the test here if they are not.
    ASSERT_THAT(Faults::All(), testing::IsEmpty());

    // Holds mistakes of many kinds, among them words for numbers, a misspelt sprite, a table name
    // that does not exist and dates such as 31 February. The expected faults name the line of this
    // text on which each mistake stands, so moving or adding a row here means changing them too.
    Content::Provide("tables/slips.json", R"({
        "inGames": {
            "SLIP": {"resource": "gem", "amount": "many", "item": "TIME_WARP_MONEY_30M",
                     "itemamount": 2, "icon": "icon_gemms"}
        },
        "inGame": {},
        "scheduledEventsSchedules": {"SLIP": {"start": "31-02-2027", "repeat": "oneshot"}},
        "seasonSales": {"slip": {"sale_begin_day": 31, "sale_begin_month": 2, "sale_begin_dates": ["2027-02-30"]}},
        "server": {"gachas": {"SLIP": [{"weight": 1, "prizes": [{"category": "SLIP", "qty": "one"}]}]}},
        "seasonPassesRewards": {"SLIP": {"type": "gem", "internal_id": "gems"}}
    })");
    const backend::Tables slips;
    backend::TableCheck().FollowIds();
    // The order does not matter, but the list must be complete: exactly these eleven faults and no
    // others.
    EXPECT_THAT(Faults::Take(),
                testing::UnorderedElementsAre(
                    testing::StartsWith("tables/slips.json:3: inGames.SLIP.amount"),
                    testing::StartsWith("tables/slips.json:4: inGames.SLIP.itemamount"),
                    testing::StartsWith("tables/slips.json:6: there is no table \"inGame\""),
                    testing::StartsWith("tables/slips.json:9: gachas.SLIP.qty"),
                    testing::StartsWith("tables/slips.json:3: inGames.resource: \"gem\" is none of"),
                    testing::StartsWith("tables/slips.json:4: inGames.icon: \"icon_gemms\" is none of the sprites"),
                    testing::StartsWith("tables/slips.json:10: seasonPassesRewards.type: \"gem\""),
                    testing::StartsWith("tables/slips.json:7: "),
                    testing::StartsWith("tables/slips.json:8: seasonSales.sale_begin_day: 31"),
                    testing::StartsWith("tables/slips.json:8: seasonSales.sale_begin_dates: \"2027-02-30\""),
                    testing::StartsWith("tables/slips.json:9: gachas.category: \"SLIP\"")));
    // The two cases differ in how much is dropped. An amount that cannot be read is left out by
    // itself, while a schedule with an impossible date loses its whole row.
    EXPECT_FALSE(slips["inGames"]["SLIP"].Has("amount")) << "the game could not read the table";
    EXPECT_FALSE(slips["scheduledEventsSchedules"].Has("SLIP")) << "nobody could log in";
}

// The inventory lists most items by the article that sells them. Hours without ads are nothing to those who see none,
// and so are sold only by themselves.
TEST(Content, PaysNothingThatItsWinnerCannotUse) {
    const backend::Tables tables;
    std::set<std::string> usable;
    for (const JsonMember& article : tables["inGames"].Members()) {
        usable.insert(backend::TextOf(article.value["item"]));
    }
    int prizes = 0;
    const auto check = [&](const Json& prize, const std::string& row) {
        const std::string id = backend::TextOf(prize);
        EXPECT_NE(id, "prestige_coins") << row;
        // An id passes if the items table does not know it, or if some article sells it. So only
        // an item that no article sells is reported.
        EXPECT_TRUE(!tables["items"].Has(id) || usable.contains(id)) << id << " in " << row;
        ++prizes;
    };

    const std::pair<const char*, const char*> columns[] = {{"rouletteRewards", "internal_id"},
                                                           {"seasonPassesRewards", "internal_id"},
                                                           {"rotatingEventsRewards", "internal_id"},
                                                           {"scheduledEventsRewards", "reward"}};
    for (const auto& [table, column] : columns) {
        for (const JsonMember& row : tables[table].Members()) {
            check(row.value[column], row.key);
        }
    }
    for (const JsonMember& order : tables["orders"].Members()) {
        for (const Json& prize : order.value["reward_id"].Items()) {
            check(prize, order.key);
        }
    }
    for (const JsonMember& category : tables["gachaCategories"].Members()) {
        for (const Json& prize : category.value.Items()) {
            // An entry that bears the key of its own category is passed over, neither checked nor
            // counted.
            if (backend::TextOf(prize["json"]) != category.key) {
                check(prize["json"], category.key);
            }
        }
    }
    // Without this the test would also pass if the tables came back empty and the loops had
    // nothing to check.
    EXPECT_GT(prizes, 200);
}

// Who overlooks either earns a fraction of what the header promises.
TEST(Content, HasFreeQuestsThatLeadToTheCarParkAndTheEntranceOfEachIsland) {
    const backend::Tables tables;
    // Maps each chain of quests to the set of places its quests lead to. The event's quests stand
    // in a table of their own and are gathered under CARNIVAL.
    std::map<std::string, Classes> places;
    for (const JsonMember& chain : tables["questGroups"].Members()) {
        for (const Json& quest : chain.value["quests"].Items()) {
            places[chain.key].insert(backend::TextOf(tables["quests"][backend::TextOf(quest)]["navigationType"]));
        }
    }
    for (const JsonMember& quest : tables["questRotatingEventsQuests"].Members()) {
        // A place that only premium quests lead to must not count, since a player without the
        // premium pass would not be sent there.
        if (!quest.value["is_premium"].AsBool()) {
            places["CARNIVAL"].insert(backend::TextOf(quest.value["navigation_type"]));
        }
    }
    for (const char* chain : {"INCREMENTAL_MAIN", "INCREMENTAL_WATER", "INCREMENTAL_TERROR", "CARNIVAL"}) {
        // A chain that is missing from the tables fails as well: `places[chain]` then creates an
        // empty set, which contains neither place.
        EXPECT_THAT(places[chain], testing::IsSupersetOf({"PARKING", "CHECKOUT"})) << chain;
    }
}

TEST(Content, HasOneTextForEachKeyInEveryLanguage) {
    // The matcher prints what the audit has found, so a failure shows the entries themselves.
    EXPECT_THAT(Localization::Audit(), testing::IsEmpty());
}

} // namespace
} // namespace engine
