/*
 * Describes the fight record to the engine by listing its data members, the same ones that
 * CombatLogEntry reads.
 */
#include "game/base/frameworks/combat_log/CombatLogEntry.h"

namespace game {

DESCRIBE(CombatLogEntryDynamicModel) {
    FIELDS(id, time, opponentId, opponentNick, opponentElo, opponentLevel, opponentClanId, opponentClanName,
           opponentClanVisuals, context, isVictory, eloDelta, resourceDeltas, itemDeltas, isDefense, isRevenge,
           isRevengeAvailable);
}

} // namespace game
