#pragma once

#include "game/Game.h"

namespace game {

class IResourcesCacheService;
class IWeekdayEventController;
class IWeekdayEventRewardStaticModel;

/// What the managers event's card on the HUD shows. Times are in seconds.
class IWeekdayEventMainMenuWidgetUIModel : public virtual Object {
public:
    virtual bool IsEventActive() const = 0;
    virtual int TimeToStartEvent() const = 0;
    virtual int TimeToFinishEvent() const = 0;
    virtual int ClaimableRewardsAmount() const = 0;
    /// From the last goal to the next; 1 where either is missing.
    virtual float MilestoneProgress() const = 0;
    /// How many free rewards have been reached, perks apart.
    virtual int CurrentMilestone() const = 0;
};

/// Points count once they have landed on the card.
class WeekdayEventMainMenuWidgetUIModel : public IWeekdayEventMainMenuWidgetUIModel {
public:
    static void Describe(Type<WeekdayEventMainMenuWidgetUIModel>& type);

    explicit WeekdayEventMainMenuWidgetUIModel(Ref<IWeekdayEventController> event);

    bool IsEventActive() const override;
    int TimeToStartEvent() const override;
    int TimeToFinishEvent() const override;
    int ClaimableRewardsAmount() const override;
    float MilestoneProgress() const override;
    int CurrentMilestone() const override;

private:
    double DisplayedPoints() const;
    List<Ref<IWeekdayEventRewardStaticModel>> ReachedRewards() const;

    Inject<IResourcesCacheService> _resourcesCache;
    Ref<IWeekdayEventController> _event;
};

} // namespace game
