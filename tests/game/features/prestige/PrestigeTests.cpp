/*
 * Tests how accumulated money becomes prestige points and how bonus researches raise them. The
 * fixture installs the prestige module in a container of its own and replaces the constants with
 * round numbers. Each test makes its own replacements or adds researches, then calls Build and
 * only after that resolves the services.
 */
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/prestige/PrestigeConstantsProvider.h"
#include "game/features/prestige/PrestigeMultiplierBonusService.h"
#include "game/features/prestige/RotatingEventPrestigeConstants.h"
#include "support/ParkModelsTest.h"

namespace {

using namespace game;

constexpr const char* MultiplierBonus = RotatingEventPrestigeConstants::PRESTIGE_BONUS_MULTIPLIER_RESEARCH_ID;
constexpr const char* PointsBonus = RotatingEventPrestigeConstants::PRESTIGE_POINTS_MULTIPLIER_RESEARCH_ID;

/// A point is the root of the millions, and adds 5 %.
class RootOfMillions : public IPrestigeConstantsProvider {
public:
    float PrestigePointsMultiplier() const override { return 0.05f; }
    float MoneyPerPrestigePointDivisor() const override { return 1e6f; }
    float MoneyPerPrestigePointExponent() const override { return 0.5f; }
};

/// A bonus research that was bought for the running event.
class BonusOfAFifth : public IPrestigeMultiplierBonusService {
public:
    int GetMaxLevel(const std::string&) const override { return 1; }
    int GetCurrentLevel(const std::string&) const override { return 1; }
    bool IsAtMaxLevel(const std::string&) const override { return true; }
    // The factor already includes the base, so 1.2 means a fifth more; ids other than that of the
    // points are left at 1.
    double GetMultiplierBonus(const std::string& id, bool) const override { return id == PointsBonus ? 1.2 : 1; }
    float GetBonusValuePerLevel(const std::string&) const override { return 0.2f; }
};

class Prestige : public support::ParkModelsTest {
protected:
    Prestige() {
        island->prestigeModel = New<PrestigeModel>();
        // The module goes in first, because Replace removes the binding it made before putting in
        // the fake.
        container->Install<PrestigeModuleInstaller>();
        Replace<IPrestigeConstantsProvider, RootOfMillions>();
    }

    template <class Port, class Fake>
    void Replace() {
        container->Unbind<Port>();
        container->Bind<Port>().template To<Fake>();
    }

    // As a member this exists before the constructor body uses it, and replacing bindings here
    // leaves those of the application alone.
    Ref<Container> container = New<Container>(Ref<Container>(Container::App()));
};

TEST_F(Prestige, TheBonusMultipliesTheWholeBasePoints) {
    Replace<IPrestigeMultiplierBonusService, BonusOfAFifth>();
    container->Build();
    const Ref<IPrestigeService> prestige = container->Resolve<IPrestigeService>();
    // Set on the model directly, not through the events listener. 99e9 / 1e6 is 99000, whose root
    // of 314.6 is cut to 314. The bonus applies to that whole number: 314 * 1.2 = 376.8 gives 376,
    // where the uncut root would give 377. The bonus points are the difference, 62.
    island->prestigeModel->moneyAccumulated = 99e9;

    EXPECT_EQ(prestige->GetBasePrestigePointsGenerated(), 314);
    EXPECT_EQ(prestige->GetPrestigePointsForCurrentMoneyAccumulated(), 376);
    EXPECT_EQ(prestige->GetBonusPrestigePointsGenerated(), 62);
}

TEST_F(Prestige, TheNextLevelsFactorIsThatOfTheResearchAskedFor) {
    // The two researches have different lists, so a mix-up of ids would show. The first entries
    // give 1.25 and 1.5; counting the level bought would lead to the second entries, 2 and 3.
    AddResearch(MultiplierBonus, R"("type": "ROTATING_EVENT_PRESTIGE_MULTIPLIER", "bonus_in_level": [0.25, 1])", 1);
    AddResearch(PointsBonus, R"("type": "ROTATING_EVENT_PRESTIGE_POINTS_MULTIPLIER", "bonus_in_level": [0.5, 2])", 1);
    container->Build();
    const Ref<IPrestigeMultiplierBonusService> bonuses = container->Resolve<IPrestigeMultiplierBonusService>();

    // No event is running, so the levels that were bought do not count and the next is the first.
    EXPECT_EQ(bonuses->GetMultiplierBonus(PointsBonus, /*nextLevel=*/false), 1);
    EXPECT_EQ(bonuses->GetMultiplierBonus(PointsBonus, /*nextLevel=*/true), 1.5);
    EXPECT_EQ(bonuses->GetMultiplierBonus(MultiplierBonus, /*nextLevel=*/true), 1.25);
}

TEST_F(Prestige, AnIslandWithoutItGathersNothing) {
    container->Build();
    // The money would be worth 31 points by the constants above. Both calls must be ignored even
    // though the island does have a prestige model.
    container->Resolve<IPrestigeEventsListener>()->OnMoneyAdded(1e9);
    container->Resolve<IPrestigeService>()->AddPrestigePoints(20);

    EXPECT_EQ(island->prestigeModel->moneyAccumulated, 0);
    EXPECT_EQ(island->prestigeModel->prestigePoints, 0);
}

} // namespace
