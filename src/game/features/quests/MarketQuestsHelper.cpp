/*
 * Joins the authored quest tables with the player's records, and lays a map of overrides over the
 * quest templates. Lookups from a player's quest go through its record to the template id, and
 * from there to the table. Overrides live in this object's memory and are held by id, which may be
 * a template's or a single quest's.
 */
#include "game/features/quests/MarketQuestsHelper.h"

#include "game/base/server/ServerTimeController.h"
#include "game/features/quests/ServerTimerDynamicModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(MarketQuestsHelper) {
    INJECT(_dynamicModel, _staticModel, _serverTime);
}

Ref<MarketQuestStaticModel> MarketQuestsHelper::GetQuestStaticModel(const std::string& id) const {
    // The table is read even when an override wins, because the fallback is an argument and is
    // evaluated first.
    return _overrides.GetOr(id, _staticModel->quests.GetOr(id).As<MarketQuestStaticModel>());
}

List<Ref<MarketQuestStaticModel>> MarketQuestsHelper::GetAllQuestStaticModels() const {
    return _staticModel->quests.ValuesAs<MarketQuestStaticModel>();
}

Ref<QuestGroupStaticModel> MarketQuestsHelper::GetQuestGroupStaticModel(const std::string& id) const {
    return _staticModel->questGroups.GetOr(id);
}

Ref<MarketQuestDynamicModel> MarketQuestsHelper::GetQuestDynamicModel(const std::string& id) const {
    return _dynamicModel->GetQuest(id).As<MarketQuestDynamicModel>();
}

List<Ref<MarketQuestDynamicModel>> MarketQuestsHelper::GetQuests() const {
    return _dynamicModel->Quests().Select([this](const std::string& id) { return GetQuestDynamicModel(id); });
}

Ref<QuestGroupDynamicModel> MarketQuestsHelper::GetQuestGroupDynamicModel(const std::string& id) const {
    return _dynamicModel->GetQuestGroup(id);
}

List<Ref<QuestGroupDynamicModel>> MarketQuestsHelper::GetQuestGroups() const {
    return _dynamicModel->QuestsGroups().Select(
        [this](const std::string& id) { return GetQuestGroupDynamicModel(id); });
}

Ref<MarketQuestStaticModel> MarketQuestsHelper::GetTemplateOfQuest(const std::string& questId) const {
    const Ref<MarketQuestDynamicModel> quest = GetQuestDynamicModel(questId);
    // An override under the quest's own id comes first, then one under its template id, then the
    // table. This lets one dealt quest differ from others of the same template.
    return quest ? _overrides.GetOr(questId, GetQuestStaticModel(quest->template_id)) : nullptr;
}

Ref<QuestGroupStaticModel> MarketQuestsHelper::GetTemplateOfGroup(const std::string& groupId) const {
    const Ref<QuestGroupDynamicModel> group = GetQuestGroupDynamicModel(groupId);
    // Without a record of the group, the id is taken as a template id, so a group that the player
    // has not been dealt can still be looked up.
    return GetQuestGroupStaticModel(group ? group->template_id : groupId);
}

Ref<ServerTimerDynamicModel> MarketQuestsHelper::GetTimer(const std::string& questId) const {
    const Ref<MarketQuestDynamicModel> quest = GetQuestDynamicModel(questId);
    return quest ? _dynamicModel->GetTimer(quest->timerId) : nullptr;
}

bool MarketQuestsHelper::HasExpired(const std::string& questId) const {
    constexpr int GraceSeconds = 1;
    const Ref<ServerTimerDynamicModel> timer = GetTimer(questId);
    // The grace second keeps a quest alive slightly past its end: a timer that ends at 100 still
    // counts at 101 and has expired at 102.
    return !timer || timer->endTimestamp < _serverTime->GetServerTimestamp() - GraceSeconds;
}

} // namespace game
