/*
 * Registers the type of the ranking listener whose handlers do nothing.
 */
#include "game/features/rotating_events/ranking/FakeRankingEventsEmitter.h"

namespace game {

REGISTER(FakeRankingEventsEmitter);

} // namespace game
