/*
 * Turns ids into read-only models over the rows of the park's tables. Nothing is cached here: each
 * call looks up the row and wraps it anew.
 */
#include "game/features/rotating_events/ranking/FakeRankingRepository.h"

#include "game/features/rotating_events/ranking/FakeRankingBotGameStaticModel.h"
#include "game/features/rotating_events/ranking/FakeRankingBotStaticModel.h"
#include "game/features/rotating_events/ranking/FakeRankingGameStaticModel.h"
#include "game/features/rotating_events/ranking/FakeRankingStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(FakeRankingRepository) {
    INJECT(_staticModel);
}

// Null means that the table has no such row. The check comes before the wrapping, so a model made
// here has a row behind it.
Ref<IFakeRankingBotStaticModel> FakeRankingRepository::GetBotStaticModel(const std::string& id) const {
    const Ref<FakeRankingBotGameStaticModel> row = _staticModel->GetFakeRankingBot(id);
    return row ? New<FakeRankingBotStaticModel>(row) : nullptr;
}

Ref<IFakeRankingStaticModel> FakeRankingRepository::GetRankingStaticModel(const std::string& id) const {
    const Ref<FakeRankingGameStaticModel> row = _staticModel->GetFakeRankingSettings(id);
    return row ? New<FakeRankingStaticModel>(row) : nullptr;
}

} // namespace game
