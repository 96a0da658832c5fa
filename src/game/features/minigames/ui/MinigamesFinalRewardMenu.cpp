/*
 * Registers the final reward's popup and lets GalvoraUISystem open it as a Sequence.
 */
#include "game/features/minigames/ui/MinigamesFinalRewardMenu.h"

#include "engine/tween/Tween.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

REGISTER(MinigamesFinalRewardMenu);

Sequence GalvoraUISystem::ShowMinigamesFinalRewardMenu() {
    return ShowMenu(GetMenu<MinigamesFinalRewardMenu>());
}

} // namespace game
