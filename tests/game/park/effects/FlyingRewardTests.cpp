/*
 * Follows a currency reward from its launch until its icons have landed and it returns to the
 * pool. The fixture builds a canvas with one template, fills the pool from it and binds a
 * recording listener, which plays the part of the header. The tests then let engine time pass and
 * compare what the listener heard. A final table checks how many icons an amount is split into.
 */
#include "engine/render/particles/ParticleSystem.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Node.h"
#include "game/park/effects/CurrencyRewardAnimationsPool.h"
#include "game/park/effects/CurrencyRewardsService.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"

#include <gtest/gtest.h>

namespace {

using namespace game;

/// Writes down what it is told.
class Counter : public ICurrencyRewardAnimationEventsListener {
public:
    // The whole amount is announced at the start, before any share of it lands.
    void OnAnimationStarted(ICurrencyRewardAnimation& animation) override { promised += animation.Amount(); }
    void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int index) override {
        landed.Add(animation.GetCurrencyAmountInFragment(index));
    }
    void OnAnimationFinished(ICurrencyRewardAnimation& animation) override { ++finishes; }

    double promised = 0;
    List<double> landed;
    int finishes = 0;
};

class Corner : public ICurrencyRewardTarget {
public:
    Vec2 UIPosition() const override { return {}; }
    Vec3 WorldPosition() const override { return {0, 0, 0}; }
};

class FlyingReward : public testing::Test {
protected:
    FlyingReward() {
        const Ref<Node> canvas = Instantiate(Assets::ParsePrefab(R"(
            <Canvas><FlyingReward currency="gems" icon="icon_gems"/><Node name="Pools" anchor="stretch"/></Canvas>)"));
        // Templates may be inactive in the prefab, so the search has to include inactive nodes.
        const auto templates = canvas->GetComponentsInChildren<CurrencyRewardAnimation>(Inactive::Include);
        Container& app = Container::App();
        app.Bind<ICurrencyRewardAnimationsPool>().ToInstance(
            New<CurrencyRewardAnimationsPool>(templates, *canvas->Find("Pools"), app));
        app.Bind<ICurrencyRewardAnimationEventsListener>().ToInstance(header);
        service = app.Create<CurrencyRewardsService>();
    }

    // The fragment count is set before Play, since the amount is split by it.
    Ref<ICurrencyRewardAnimation> Fly(double amount, int fragments, bool isGlobal = true) {
        const auto flight = service->CreateAnimation("gems", "Default", isGlobal);
        flight->SetFragmentsCount(fragments);
        flight->Play(amount, nullptr, New<Corner>(), false);
        return flight;
    }

    static void Run(double seconds) { Engine::Current().Run(seconds); }

    // The constructor binds this, which works because default member initializers run before the
    // constructor's body.
    Ref<Counter> header = New<Counter>();
    Ref<CurrencyRewardsService> service;
};

TEST_F(FlyingReward, LandsInSharesAndIsThenUsedAgain) {
    const auto first = Fly(10, 3);
    Run(1.3);
    EXPECT_EQ(header->promised, 10);
    // 10 / 3 is rounded down to 3 for each share, and the last one takes the rest, so the sum
    // stays exactly 10.
    EXPECT_EQ(header->landed, (List<double>{3, 3, 4}));
    // The last landing isn't the end: the animation finishes later, and it can be reused from then
    // on.
    EXPECT_EQ(header->finishes, 0);
    Run(1.1);
    EXPECT_EQ(header->finishes, 1);

    // The pool hands out the same object again. A flight that isn't global stays hidden from the
    // bound listener, and zero fragments must still let it finish.
    EXPECT_EQ(Fly(7, 0, false), first);
    Run(3);
    EXPECT_EQ(header->landed.Count(), 3) << "that one was not for the header";
    EXPECT_EQ(Fly(1, 1), first);
    // No template has this variant, so the result is null.
    EXPECT_FALSE(service->CreateAnimation("gems", "Carnival", true));
}

TEST_F(FlyingReward, IconsThatAreLostStillCountButAPausedFlightWaits) {
    const auto flight = Fly(10, 3).Cast<CurrencyRewardAnimation>();
    Run(0.1);
    service->PauseAnimation("gems", "Default");
    Run(10);
    EXPECT_TRUE(header->landed.IsEmpty());

    service->ResumeAnimation("gems", "Default");
    // Without particles no icon can arrive any more. The flight must then pay out by itself after
    // a delay, or the player's header would stay short of the amount.
    flight->GetNode().GetComponentInChildren<ParticleSystem>()->Clear();
    Run(2);
    EXPECT_TRUE(header->landed.IsEmpty());
    Run(3);
    EXPECT_EQ(header->landed, (List<double>{3, 3, 4}));
    EXPECT_EQ(header->finishes, 1);
}

TEST(RewardFragments, GrowWithTheAmount) {
    // The count follows the whole part of the amount up to a cap that rises in brackets: 12.7
    // gives 12 gem icons, but money is held at 7. Anything above zero gets at least one icon, and
    // 1e300 has to be capped before it becomes an int.
    const struct {
        double amount;
        int ofMoney;
        int ofGems;
    } cases[] = {{0, 0, 0},   {0.4, 1, 1},  {6.9, 6, 6},   {12.7, 7, 12},
                 {49, 7, 15}, {50, 10, 20}, {799, 15, 40}, {1e300, 20, 100}};

    const auto amounts = New<CurrencyRewardAmountsService>();
    for (const auto& row : cases) {
        EXPECT_EQ(amounts->CalculateFragmentsCount("money", row.amount), row.ofMoney) << row.amount;
        EXPECT_EQ(amounts->CalculateFragmentsCount("gems", row.amount), row.ofGems) << row.amount;
    }
}

} // namespace
