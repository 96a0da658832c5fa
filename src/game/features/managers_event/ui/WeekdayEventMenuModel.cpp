/*
 * Prepares the content of the event's menu from a single event. OnInject sorts the event's rewards
 * into three maps keyed by goal; RewardRows and PerkRewards then walk the goals in order and build
 * UI models from those maps. The pass and the remaining time are read from the event at each call,
 * so a caller that asks again gets the present state.
 */
#include "game/features/managers_event/ui/WeekdayEventMenuModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/managers_event/PerkRewards.h"
#include "game/features/managers_event/ui/WeekdayEventPerkRewardUIModel.h"
#include "game/features/managers_event/ui/WeekdayEventRewardUIModel.h"
#include "game/features/rotating_events/ui/QuestRotatingRewardRowWidget.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/features/weekday_events/ui/WeekdayEventUIService.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

namespace game {

DESCRIBE(WeekdayEventMenuModel) {
    INJECT(_container, _weekdayEventsSystem, _uiService);
}

WeekdayEventMenuModel::WeekdayEventMenuModel(std::string eventId, Ref<IMilestonesProgressBarUIModel> progressBarModel)
    : _eventId(std::move(eventId)), _progressBarModel(std::move(progressBarModel)) {}

void WeekdayEventMenuModel::OnInject() {
    _event = _weekdayEventsSystem->Find(_eventId);
    _goals = _event->Model()->StaticModel()->Goals();
    for (const Ref<IWeekdayEventRewardStaticModel>& reward : _event->Model()->StaticModel()->Rewards()) {
        // The perk check only chooses between the two free maps, so a premium perk stays with the
        // premium rewards. A goal of 100 with a free perk and a premium item fills _perkRewards
        // and _premiumRewards, and leaves _normalRewards without an entry.
        RewardsByGoal& ifFree = game::PerkRewards::IsPerk(*reward) ? _perkRewards : _normalRewards;
        (reward->IsPremium() ? _premiumRewards : ifFree).Set(reward->Goal(), reward);
    }
}

std::string WeekdayEventMenuModel::Title() const {
    return Localization::Get("UI_WEEKDAY_EVENT_TITLE");
}

Ref<Sprite> WeekdayEventMenuModel::HeaderIllustration() const {
    return _uiService->GetHeaderSprite();
}

bool WeekdayEventMenuModel::HasVipPass() const {
    return _event->HasPremiumPass();
}

std::string WeekdayEventMenuModel::TimeLeft() const {
    return ToCountdown(_event->TimeLeft());
}

List<Ref<IQuestRotatingRewardRowUIModel>> WeekdayEventMenuModel::RewardRows() const {
    List<Ref<IQuestRotatingRewardRowUIModel>> rows;
    for (const int goal : _goals) {
        // One reward is enough for a row; the side without one receives the default of GetOr.
        if (_normalRewards.Contains(goal) || _premiumRewards.Contains(goal)) {
            rows.Add(_container->Create<WeekdayEventRewardRowUIModel>(_eventId, goal, _normalRewards.GetOr(goal),
                                                                      _premiumRewards.GetOr(goal)));
        }
    }
    return rows;
}

List<Ref<IWeekdayEventPerkRewardUIModel>> WeekdayEventMenuModel::PerkRewards() const {
    List<Ref<IWeekdayEventPerkRewardUIModel>> perks;
    for (const int goal : _goals) {
        // Goals without a free perk are skipped, so an index in this list is not an index into the
        // goals. The milestones find their perk by its points instead.
        if (const Ref<IWeekdayEventRewardStaticModel> reward = _perkRewards.GetOr(goal)) {
            perks.Add(_container->Create<WeekdayEventPerkRewardUIModel>(_eventId, *reward));
        }
    }
    return perks;
}

} // namespace game
