/*
 * Passes lookups of events, rewards and ranking rewards on to the injected static model, with no
 * cache or check of its own. What an unknown id gives is therefore decided there, and
 * RotatingEventsService tests the result of Find before it keeps or replaces an event.
 */
#include "game/features/rotating_events/RotatingEventsStaticModelService.h"

#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(RotatingEventsStaticModelService) {
    INJECT(_staticModel);
}

Ref<RotatingEventStaticModel> RotatingEventsStaticModelService::Find(const std::string& id) const {
    return _staticModel->GetRotatingEvent(id);
}

List<Ref<RotatingEventRewardStaticModel>> RotatingEventsStaticModelService::FindAllRewards() const {
    return _staticModel->GetAllRotatingEventRewards();
}

Ref<RotatingEventRewardStaticModel> RotatingEventsStaticModelService::FindReward(const std::string& id) const {
    return _staticModel->GetRotatingEventReward(id);
}

Ref<RotatingEventRankingRewardStaticModel>
RotatingEventsStaticModelService::FindRankingReward(const std::string& id) const {
    return _staticModel->GetRotatingEventRankingReward(id);
}

} // namespace game
