/*
 * Answers questions about a kind of rival by forwarding them to its table row, so nothing is
 * copied.
 */
#include "game/features/rotating_events/ranking/FakeRankingBotStaticModel.h"

#include "game/features/rotating_events/ranking/FakeRankingBotGameStaticModel.h"

namespace game {

REGISTER(FakeRankingBotStaticModel);

// The row is shared, not cloned, and must not be null, as the getters use it untested.
FakeRankingBotStaticModel::FakeRankingBotStaticModel(Ref<FakeRankingBotGameStaticModel> row) : _row(std::move(row)) {}

Range<float> FakeRankingBotStaticModel::Multiplier() const {
    return _row->Multiplier();
}

double FakeRankingBotStaticModel::AverageFinalScore() const {
    return _row->average_final_score;
}

Range<int> FakeRankingBotStaticModel::DelayToUpdateInSeconds() const {
    return _row->DelayToUpdateInSeconds();
}

} // namespace game
