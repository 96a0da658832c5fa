/*
 * Lists the fields of each record in the rankings' save, from the system record down to a rival's
 * single score entries.
 */
#include "game/features/rotating_events/ranking/FakeRankingPersistentModel.h"

namespace game {

DESCRIBE(ScoreEntry) {
    FIELDS(Points, Timestamp);
}

DESCRIBE(FakeRankingBotPersistentModel) {
    FIELDS(nick, difficultyId, multiplier, accumulatedScores);
}

DESCRIBE(FakeRankingPersistentModel) {
    FIELDS(id, bots, userScore, finishTimestamp);
}

DESCRIBE(FakeRankingSystemPersistentModel) {
    FIELDS(rankings);
}

} // namespace game
