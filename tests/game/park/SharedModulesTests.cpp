/*
 * Checks small pieces that several park features lean on: resource ids, the looks registered for
 * them, bonus sums, currency totals and values derived from table text. The tests are independent
 * of one another. The one for looks installs its settings into the application container first,
 * because it resolves them from there; the others work on plain objects or static helpers.
 */
#include "engine/core/JsonMapper.h"
#include "engine/render/sprites/Sprite.h"
#include "game/boot/park/GeneralUISettingsInstaller.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/features/offers/premium_bonuses/ui/PremiumBonusesUISettings.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rotating_events/ranking/FakeRankingGameStaticModel.h"
#include "game/park/bonuses/BonusesSystem.h"
#include "game/park/currencies/CurrencyController.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/ui/resources/ResourcesUISettings.h"

#include <gmock/gmock.h>

namespace game {
namespace {

TEST(ResourceKinds, IdsConvertBothWaysWhateverTheirCase) {
    for (eResource kind : EnumValues<eResource>()) {
        EXPECT_EQ(ResourceUtils::ToResource(ResourceUtils::ToStaticId(kind)), kind);
    }
    // Parsing trims blanks and ignores case. It also accepts the enum's number as text, so
    // reordering the enum would change what "1" means.
    EXPECT_EQ(ResourceUtils::ToResource(" Prestige_Coins "), eResource::PRESTIGE_COINS);
    EXPECT_EQ(ResourceUtils::ToResource("1"), eResource::GEMS);
    EXPECT_EQ(ResourceUtils::ToResource("stars"), eResource::MONEY);
    EXPECT_FALSE(ResourceUtils::IsResource(""));
    EXPECT_EQ(EnumValues<eResource>().CountIf(ResourceUtils::IsMinigameTicket), 5);
}

TEST(Looks, EveryResourceHasItsIconsAndTheTextsExist) {
    Container& container = Container::App();
    container.Install<GeneralUISettingsInstaller>();
    container.Install<GeneratorManagersUISettings>();
    // Walking the whole enum makes a newly added resource fail here until it has both an icon in
    // the settings and a sprite named by its id.
    for (eResource kind : EnumValues<eResource>()) {
        EXPECT_TRUE(container.Resolve<ResourcesUISettings>()->GetSettings(kind)->defaultIcon);
        EXPECT_TRUE(Sprite::Find(ResourceUtils::ToStaticId(kind))) << "texts name the icon by the resource's id";
    }
    EXPECT_EQ(container.Resolve<PremiumBonusesUISettings>()->GetName("SPEED_BONUS"), "Turbo motor");
    EXPECT_EQ(container.Resolve<GeneratorManagersUISettings>()->GetRaritySettings("EPIC")->Name(), "Epic");
    // Unlike resource ids, rarity ids are case-sensitive; an unknown one gives null.
    EXPECT_FALSE(container.Resolve<GeneratorManagersUISettings>()->GetRaritySettings("Epic"));
}

TEST(Bonuses, EachSourceCountsOnce) {
    BonusesSystem bonuses;
    bonuses.UpdateGlobalBonus("PRICE", "manager", 0.125f);
    bonuses.UpdateGlobalBonus("PRICE", "perk", 0.5f);
    // A second update from the same source replaces its value, so the global sum is 0.25 + 0.5 and
    // not 0.875. The local 2 is added for the wheel alone. These fractions are exact in binary,
    // which lets the floats be compared with EXPECT_EQ.
    bonuses.UpdateGlobalBonus("PRICE", "manager", 0.25f);
    bonuses.UpdateLocalBonus("wheel", "PRICE", "manager", 2);
    EXPECT_EQ(bonuses.GetLocalAndGlobalBonus("wheel", "PRICE"), 2.75f);
    EXPECT_EQ(bonuses.GetLocalAndGlobalBonus("coaster", "PRICE"), 0.75f);

    bonuses.RemoveGlobalBonus("PRICE", "perk");
    // Removing a source that never gave a bonus must leave the others as they are.
    bonuses.RemoveGlobalBonus("PRICE", "nobody");
    bonuses.RemoveAllLocalBonuses("wheel");
    EXPECT_EQ(bonuses.GetLocalAndGlobalBonus("wheel", "PRICE"), 0.25f);
}

TEST(CurrencyController, KeepsItsTotals) {
    CurrencyController points("discovery_points");
    points.AddAmount(80, {});
    // A refused payment takes nothing, not even the part that is there.
    EXPECT_FALSE(points.SpendAmount(81, {}));
    points.SetAmount(50);
    EXPECT_TRUE(points.SpendAmount(50, {}));
    EXPECT_EQ(points.GetAmount(), 0);
    // Spending doesn't lower this total, and SetAmount adds its new value to it: 80 + 50 = 130.
    EXPECT_EQ(points.GetAccumulatedAmount(), 130);

    points.ResetCurrency();
    EXPECT_EQ(points.GetAccumulatedAmount(), 0);
    // The reset clears the accumulated total but leaves the lifetime one.
    EXPECT_EQ(points.GetLifeTimeAmount(), 130);
}

TEST(TableRecords, DerivedValuesForgiveOddData) {
    // Text that isn't a usable JSON object gives an empty map instead of an error.
    for (const auto& [text, count] : Map<std::string, int>{{"", 0}, {"null", 0}, {"{oops", 0}, {R"({"a": 2})", 1}}) {
        GachaViewStaticModel view;
        view.items_quantity = text;
        EXPECT_EQ(view.ItemsQuantity().Count(), count) << text;
    }
    const auto ranking =
        FromJson<Ref<FakeRankingGameStaticModel>>(Json::Parse(R"({"difficulty_ranges": [[0, 10], [51]]})"));
    EXPECT_EQ(ranking->DifficultyRanges().First().Max, 10);
    // A range with a single number uses it as its maximum.
    EXPECT_EQ(ranking->DifficultyRanges().Last().Max, 51);
}

} // namespace
} // namespace game
