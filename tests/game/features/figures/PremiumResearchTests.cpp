/*
 * Tests what premium researches are worth, from the static row and the owned level to the
 * multiplier, the text on display and the speed of visitors. The fixture adds static rows and
 * player data as JSON, and the research service is then asked by type, by generator or by id.
 * Further tests cover researches tied to an event and the backup of levels.
 */
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "support/ParkModelsTest.h"

namespace {

using namespace game;
using enum eResearchType;
using PremiumResearches = support::ParkModelsTest;

constexpr int NotOwned = -1;

TEST_F(PremiumResearches, EachTypeTurnsLevelsIntoAMultiplierByItsRule) {
    // Most types start from 1 and add the bonus per level, so 2 levels of 0.25 give 1.5, while
    // SALARY_COST_MULT subtracts and gives 0.5. VIDEO_POWER_UP multiplies and drops the fraction:
    // 60.5 becomes 60. BLACK_FRIDAY multiplies without the 1. PREMIUM_CAR picks from its list and
    // stays at the last entry. EVENT_QUALITY_SEAL remains at 1 whatever its bonus.
    const struct {
        eResearchType type;
        const char* bonus;
        int level;
        double now;
        double next;
    } cases[] = {
        {PROFITS_MULT, R"("bonus_per_level": 0.25)", 2, 1.5, 1.75},
        {FAMILY_MULT, R"("bonus_per_level": 0.25)", 1, 1.25, 1.5},
        {SALARY_COST_MULT, R"("bonus_per_level": 0.25)", 2, 0.5, 0.25},
        {VIDEO_POWER_UP, R"("bonus_per_level": 30.25)", 2, 60, 90},
        {BLACK_FRIDAY, R"("bonus_per_level": 2)", 1, 2, 4},
        {MONEY_VAN_MULT, R"("bonus_per_level": 0.5)", 3, 2.5, 2.5},
        {OFFLINE_DURATION, R"("bonus_per_level": 0.5)", NotOwned, 1, 1.5},
        {PREMIUM_CAR, R"("bonus_in_level": [4, 6])", 2, 6, 6},
        {EVENT_QUALITY_SEAL, R"("bonus_per_level": 5)", 2, 1, 1},
    };
    // The service is fetched before any row is added, so it has to take in researches that arrive
    // later.
    const auto researches = Service<PremiumResearchSystem>();
    for (const auto& [type, bonus, level, now, next] : cases) {
        AddResearch(EnumName(type), fmt::format(R"("type": "{}", {})", EnumName(type), bonus), level);
        EXPECT_EQ(researches->GetCurrentLevelResearchMultiplier(type), now) << EnumName(type);
        EXPECT_EQ(researches->GetNextLevelResearchMultiplier(type), next) << EnumName(type);
    }
}

TEST_F(PremiumResearches, AGeneratorGetsItsOwnResearchAndTheParkTheFirst) {
    AddResearch("A", R"("type": "SHOP_COST_MULT", "shop": ["WHEEL"], "bonus_per_level": 0.25)", 1);
    AddResearch("B", R"("type": "SHOP_COST_MULT", "shop": ["BOAT"], "bonus_per_level": 0.5)", 1);
    const auto researches = Service<PremiumResearchSystem>();
    EXPECT_EQ(researches->GetResearchMultiplier(SHOP_COST_MULT, "BOAT"), 0.5);
    EXPECT_EQ(researches->GetResearchMultiplier(SHOP_COST_MULT, "TRAIN"), 1);
    // Without a generator the first research answers, 1 - 0.25. The accumulated bonus below adds
    // both instead: 1 + 0.25 + 0.5.
    EXPECT_EQ(researches->GetResearchMultiplier(SHOP_COST_MULT), 0.75);
    EXPECT_EQ(researches->GetResearchTypeController(SHOP_COST_MULT)->GetActiveResearchesAccumulatedBonus(false), 1.75);
}

TEST_F(PremiumResearches, OneOfAnEventThatIsOverKeepsItsLevelButDoesNotCount) {
    AddResearch("A", R"("type": "PROFITS_MULT", "bonus_per_level": 1)", 2);
    // A belongs to an event that is not running, and GONE has no static row, which the refresh
    // must tolerate.
    AddPlayerData(
        R"({"premiumResearches": {"A": {"level": 2, "eventID": "CARNIVAL_7"}, "GONE": {"templateId": "GONE"}}})");
    const auto researches = Service<PremiumResearchSystem>();
    researches->RefreshAll();

    // Two levels of 1 would give 3 if they counted. The research is not reported as owned, yet it
    // still shows as active and its type as present.
    EXPECT_EQ(researches->GetResearchMultiplier(PROFITS_MULT), 1);
    EXPECT_FALSE(researches->HasPremiumResearch("A"));
    EXPECT_TRUE(researches->IsResearchActive("A"));
    EXPECT_TRUE(researches->HasResearch(PROFITS_MULT));
}

TEST_F(PremiumResearches, TheBackupKeepsTheLevelFromBeforeAPurchase) {
    AddResearch("A", R"("type": "PROFITS_MULT")", 2);
    const auto backup = Container::App().Create<PremiumResearchesBackup>();
    backup->TakeSnapshot();
    AddPlayerData(R"({"premiumResearches": {"A": {"level": 3}}})");

    // The snapshot must hold its own copy of the level, because the player data has moved on to 3.
    EXPECT_EQ(backup->Get("A")->level, 2);
    EXPECT_EQ(Service<PremiumResearchSystem>()->FindController("A")->CurrentLevel(), 3);
}

TEST_F(PremiumResearches, VisitorsWalkFasterOnceTheConfigurationIsInjected) {
    AddTables(R"({"config": {"config": {"max_wait": 12}}})");
    AddResearch("A", R"("type": "CLIENTS_SPEED", "bonus_per_level": 0.5)", 2);
    // Before injection the configuration has no researches to ask and returns the base speed.
    // Afterwards two levels of 0.5 double it to 5.
    EXPECT_EQ(tables->GetConfiguration()->clientSpeed(), 2.5f);

    Container::App().InjectInto(*tables->GetConfiguration());
    EXPECT_EQ(tables->GetConfiguration()->clientSpeed(), 5);
    EXPECT_EQ(MarketConfigurationStaticModel::Tuning().maxTimeInWaitingZone, 12);
    // The JSON sets only max_wait, so this one keeps its default.
    EXPECT_EQ(MarketConfigurationStaticModel::Tuning().searchEvery, 0.2f);
}

TEST(PremiumResearchTexts, ShowPercentagesAndTimes) {
    // Percentages round a half to the even neighbour: 12.5 gives 12 and 37.5 gives 38. Both
    // fractions are exact in binary, so these are true ties. Times are multiplied by the level, 45
    // twice being 1m 30s, and PREMIUM_CAR has no plus sign.
    const struct {
        const char* type;
        float bonus;
        int level;
        const char* text;
    } cases[] = {{"PROFITS_MULT", 0.125f, 1, "+12%"},
                 {"PROFITS_MULT", 0.125f, 3, "+38%"},
                 {"VIDEO_POWER_UP", 45, 2, "+1m 30s"},
                 {"PREMIUM_CAR", 45, 1, "45s"},
                 {"FAST_TICKETS", 1, 1, ""}};
    for (const auto& [type, bonus, level, text] : cases) {
        PremiumResearchStaticModel research;
        research.type = type;
        research.bonus_per_level = bonus;
        EXPECT_EQ(research.GetBonusValueFormatted(level), text);
    }
}

} // namespace
