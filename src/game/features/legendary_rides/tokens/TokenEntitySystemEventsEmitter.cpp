/*
 * Receives news of levels and does nothing with it.
 */
#include "game/features/legendary_rides/tokens/TokenEntitySystemEventsEmitter.h"

namespace game {

void TokenEntitySystemEventsEmitter::OnEntityLevelUp(ITokenEntityController& entity) {}

} // namespace game
