/*
 * Declares what the event's menu reads and the implementation that takes it from one event. The
 * model is created with an event id and a finished progress bar model, and OnInject fills in the
 * rest, so it is usable only after injection. The two lists are built anew at each call, while the
 * event and the sorted rewards are kept.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IMilestonesProgressBarUIModel;
class IQuestRotatingRewardRowUIModel;
class IWeekdayEventController;
class IWeekdayEventPerkRewardUIModel;
class IWeekdayEventRewardStaticModel;
class IWeekdayEventUIService;
class IWeekdayEventsSystem;

/// What the managers event's menu shows.
class IWeekdayEventMenuModel : public virtual Object {
public:
    virtual std::string EventId() const = 0;
    virtual std::string Title() const = 0;
    virtual Ref<Sprite> HeaderIllustration() const = 0;
    virtual bool HasVipPass() const = 0;
    // Ready for display, and worked out at each call, which lets the menu ask on every tick.
    virtual std::string TimeLeft() const = 0;
    /// A goal that only pays a perk has no row.
    virtual List<Ref<IQuestRotatingRewardRowUIModel>> RewardRows() const = 0;
    // Perks of the free track only; a premium perk appears in RewardRows.
    virtual List<Ref<IWeekdayEventPerkRewardUIModel>> PerkRewards() const = 0;
    virtual Ref<IMilestonesProgressBarUIModel> ProgressBarModel() const = 0;
};

class WeekdayEventMenuModel : public IWeekdayEventMenuModel {
public:
    static void Describe(Type<WeekdayEventMenuModel>& type);

    WeekdayEventMenuModel(std::string eventId, Ref<IMilestonesProgressBarUIModel> progressBarModel);
    void OnInject() override;

    std::string EventId() const override { return _eventId; }
    std::string Title() const override;
    Ref<Sprite> HeaderIllustration() const override;
    bool HasVipPass() const override;
    std::string TimeLeft() const override;
    List<Ref<IQuestRotatingRewardRowUIModel>> RewardRows() const override;
    List<Ref<IWeekdayEventPerkRewardUIModel>> PerkRewards() const override;
    Ref<IMilestonesProgressBarUIModel> ProgressBarModel() const override { return _progressBarModel; }

private:
    using RewardsByGoal = Map<int, Ref<IWeekdayEventRewardStaticModel>>;

    Inject<Container> _container;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<IWeekdayEventUIService> _uiService;

    std::string _eventId;
    Ref<IMilestonesProgressBarUIModel> _progressBarModel;
    Ref<IWeekdayEventController> _event;
    // A goal may be in more than one of these maps. Its normal and premium rewards share a row,
    // and its free perk goes to the bar.
    RewardsByGoal _normalRewards;
    RewardsByGoal _premiumRewards;
    RewardsByGoal _perkRewards;
    // Sets the order of both lists; the maps are used only for lookup.
    List<int> _goals;
};

} // namespace game
