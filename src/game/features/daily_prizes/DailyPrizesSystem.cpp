/*
 * Builds the calendar from a configured quest group and sends the claims for its days. Each quest
 * id of the group is paired with the player's record made from it, if there is one. A claim goes
 * to the server, and its reply updates the local record before the listener is told. The prizes
 * are rebuilt on each request but share the records, so they see such updates.
 */
#include "game/features/daily_prizes/DailyPrizesSystem.h"

#include "game/base/data/quests/QuestDynamicModel.h"
#include "game/base/data/quests/QuestGroupStaticModel.h"
#include "game/base/server/CallBase.h"
#include "game/base/server/CallFactory.h"
#include "game/features/daily_prizes/DailyPrize.h"
#include "game/features/quests/QuestCalls.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(DailyPrizesSystem) {
    INJECT(_settings, _dispatcher, _gameDynamicModel, _gameStaticModel, _callFactory);
}

void DailyPrizesSystem::Initialize() {}

List<Ref<IDailyPrize>> DailyPrizesSystem::GetPrizes() const {
    const Ref<QuestGroupStaticModel> group = _gameStaticModel->GetQuestGroup(_settings->questGroupId);
    return group ? group->quests.Select([this](const std::string& questId) { return Create(questId); })
                 : List<Ref<IDailyPrize>>();
}

void DailyPrizesSystem::ClaimPrize(const std::string& id) {
    // The id is captured by copy, because the reply may come after the caller's string is gone.
    const auto onClaimed = [this, id](CallBase& reply) {
        if (const Ref<QuestDynamicModel> record = _gameDynamicModel->GetQuest(id)) {
            record->is_claimed.SetValue(true);
            // DailyPrize judges whether a day can be claimed by this flag alone, so it is cleared
            // along with setting the other.
            record->is_completed.SetValue(false);
        }
        _dispatcher->OnDailyPrizeClaimed(id, reply.As<CallQuestsClaim>().questGachaReward.gacha);
    };
    const Ref<CallQuestsClaim> call = _callFactory->Create<CallQuestsClaim>();
    call->SetQuestGroup(_settings->questGroupId);
    call->SetQuestId(id);
    call->Call({this, onClaimed}, {this, [this, id] { _dispatcher->OnDailyPrizeClaimFailed(id); }});
}

void DailyPrizesSystem::Dispose() {}

Ref<IDailyPrize> DailyPrizesSystem::Create(const std::string& questId) const {
    const auto isOfQuest = [&](const std::string& id) {
        return _gameDynamicModel->GetQuest(id)->template_id == questId;
    };
    // Records have ids of their own and name their quest in template_id, so they are searched by
    // that. No match gives an empty id, which becomes a prize without a record.
    const std::string recordId = _gameDynamicModel->Quests().FindOrDefault(isOfQuest);
    const Ref<QuestDynamicModel> record = recordId.empty() ? nullptr : _gameDynamicModel->GetQuest(recordId);
    return New<DailyPrize>(_gameStaticModel->GetQuest(questId), record);
}

DESCRIBE(DailyPrizesSettings) {
    FIELDS(questGroupId);
}

} // namespace game
