/*
 * Sends shown and claimed quests to analytics, with the group's template deciding which showings
 * count. OnFirstQuestsShown sends the first active_quests entries of a template together, and
 * OnQuestShown sends the later ones and the temporary quests, so that the two split the list
 * between them. Both, like OnQuestClaimed, end in SendObjective, which picks the event's name and
 * values by the kind of group.
 */
#include "game/features/quests/MarketQuestsAnalytics.h"

#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/analytics/MarketAnalytics.h"

namespace game {

DESCRIBE(MarketQuestsAnalytics) {
    INJECT(_questsHelper, _biGameEvents, _gemsProgress, _analyticsProvider, _marketAnalytics, _seasonPasses);
}

void MarketQuestsAnalytics::OnFirstQuestsShown(const std::string& groupId) {
    const Ref<QuestGroupStaticModel> group = _questsHelper->GetTemplateOfGroup(groupId);
    // Stops at the shorter of active_quests and the list, and sends nothing when the group has no
    // template.
    for (int index = 0; group && index < group->active_quests && group->quests.HasIndex(index); ++index) {
        SendObjective("quest_shown", group->quests[index], groupId);
    }
}

void MarketQuestsAnalytics::OnQuestShown(const std::string& templateId, const std::string& groupId) {
    const Ref<QuestGroupStaticModel> group = _questsHelper->GetTemplateOfGroup(groupId);
    // With active_quests at 3, indices 0 to 2 are left to OnFirstQuestsShown and index 3 onwards
    // is reported here. Temporary quests need no template.
    if (groupId == QuestConstants::TEMPORARY_QUEST_GROUP ||
        (group && group->quests.IndexOf(templateId) >= group->active_quests)) {
        SendObjective("quest_shown", templateId, groupId);
    }
}

void MarketQuestsAnalytics::OnQuestClaimed(const MarketQuestStaticModel& quest, const std::string& groupId) {
    SendObjective("quest_claimed", quest.id, groupId);
    // Gem income is counted from the reward at index 0 alone.
    if (quest.GetResourceRewardId(0) == QuestConstants::RESOURCE_GEMS) {
        const int gems = quest.GetResourceRewardAmount(0);
        _gemsProgress->AddGemsEarnEvent(gems, {"QUEST", quest.id});
        _analyticsProvider->SendEvent(
            ResourceEvent(ResourceEvent::EType::Addition, "QUEST", quest.id, gems, QuestConstants::RESOURCE_GEMS));
    }
    _analyticsProvider->SendEvent(
        DesignEvent(quest.id, {}, {"Quests", "Claimed", _marketAnalytics->GetIslandContext()}));
}

void MarketQuestsAnalytics::SendObjective(const std::string& name, const std::string& templateId,
                                          const std::string& groupId) {
    if (groupId != QuestConstants::TEMPORARY_QUEST_GROUP) {
        _biGameEvents->EnqueueUniqueObjectiveEvent(name, {}, {templateId});
    } else if (_seasonPasses->IsAnySeasonPassEventActive()) {
        // The start timestamp tells one pass from another, so the same quest in a later season
        // gives different values. With no pass active, a temporary quest sends no objective.
        const std::string pass =
            fmt::format("razuva_zavivav_{}", _seasonPasses->GetCurrentSeasonPass()->Model()->StartTimestamp);
        _biGameEvents->EnqueueUniqueObjectiveEvent("season_event_" + name, {}, {pass, templateId});
    }
}

} // namespace game
