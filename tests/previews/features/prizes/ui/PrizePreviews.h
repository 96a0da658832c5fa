/*
 * Provides the prize, tier, pass ticket and level skip widgets with values written straight into
 * fields. A tier model lists goal models, and each goal model owns a prize model, while a ticket
 * model owns its tag. Those two inner models are created along with their owner, so a preview can
 * fill them at once; the remaining Refs are left for the preview to assign.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/features/prizes/ui/PassTicketWidgetUIModel.h"
#include "game/features/prizes/ui/SkipEventLevelMenuUIService.h"
#include "game/features/prizes/ui/TierPrizesWidget.h"

// Models that show the prizes' widgets without an event.

namespace game {

class TestPrizeUIModel : public IPrizeUIModel {
public:
    std::string Id() const override { return data.Id; }
    ePrizeType Type() const override { return data.Type; }
    int Amount() const override { return data.Amount; }
    Ref<Sprite> Icon() const override { return icon; }
    Ref<Sprite> SmallIcon() const override { return smallIcon; }
    std::string Name() const override { return name; }
    std::string Description() const override { return description; }
    // The return type needs its engine:: prefix because the method is itself named Color, which
    // hides the type's name inside this class.
    engine::Color Color() const override { return data.Color; }

    // Id, type, amount and colour come from this one struct, so replacing it changes those four
    // together. The icons and texts below are separate and have to be updated alongside it.
    PrizeData data;
    Ref<Sprite> icon;
    Ref<Sprite> smallIcon;
    std::string name;
    std::string description;
};

class TestPrizeGoalWidgetUIModel : public IPrizeGoalWidgetUIModel {
public:
    Ref<IPrizeUIModel> Prize() const override { return prize; }
    eState State() const override { return state; }
    int GoalValue() const override { return goalValue; }
    bool HasReachedGoal() const override { return hasReachedGoal; }
    bool IsTrackOwned() const override { return isTrackOwned; }

    // Declared as the test type, not the interface, so previews can write prize->data or
    // prize->icon without a cast; Prize() converts it to the interface. It is created up front, so
    // a goal has a prize from the start.
    Ref<TestPrizeUIModel> prize = New<TestPrizeUIModel>();
    eState state = eState::NONE;
    int goalValue = 0;
    // Not compared with goalValue, and independent of state and isTrackOwned: a claimable look
    // needs each of them set to fit.
    bool hasReachedGoal = false;
    bool isTrackOwned = false;
};

class TestTierPrizesWidgetUIModel : public ITierPrizesWidgetUIModel {
public:
    std::string TierId() const override { return tierId; }
    List<Ref<IPrizeGoalWidgetUIModel>> Prizes() const override { return prizes; }

    std::string tierId;
    List<Ref<IPrizeGoalWidgetUIModel>> prizes;
};

class TestPassTicketTagWidgetUIModel : public IPassTicketTagWidgetUIModel {
public:
    std::string TierId() const override { return tierId; }
    eState State() const override { return state; }
    // Price is ready-made text, so the currency sign and decimals belong in the string.
    std::string Price() const override { return price; }
    int AlertAmount() const override { return alertAmount; }

    std::string tierId;
    eState state = eState::NONE;
    std::string price;
    int alertAmount = 0;
};

class TestPassTicketWidgetUIModel : public IPassTicketWidgetUIModel {
public:
    // Reads the id from the tag, so the ticket and its tag can't report different tiers. Writing
    // tag->tierId changes both, and tag must not be null when this is called.
    std::string TierId() const override { return tag->tierId; }
    Ref<IPassTicketTagWidgetUIModel> TicketTagModel() const override { return tag; }

    Ref<TestPassTicketTagWidgetUIModel> tag = New<TestPassTicketTagWidgetUIModel>();
};

class TestSkipSeasonPassLevelMenuUIModel : public ISkipEventLevelMenuUIModel {
public:
    std::string Id() const override { return id; }
    int PointsLeft() const override { return pointsLeft; }
    int TierBefore() const override { return tierBefore; }
    int TierAfter() const override { return tierAfter; }
    int GemCost() const override { return gemCost; }
    Ref<Sprite> ProgressIcon() const override { return progressIcon; }
    std::string Description() const override { return description; }

    std::string id;
    int pointsLeft = 0;
    int tierBefore = 0;
    // Tier before and after are plain inputs: going from 3 to 4 means writing both, and neither
    // affects pointsLeft or gemCost.
    int tierAfter = 0;
    int gemCost = 0;
    Ref<Sprite> progressIcon;
    std::string description;
};

} // namespace game
