#include "game/modules/shared/drafts/DraftBoosterSystem.h"

namespace game::modules {

float DraftBoosterSystem::GetTotalBoosterMultiplier() const {
    return 1;
}

} // namespace game::modules
