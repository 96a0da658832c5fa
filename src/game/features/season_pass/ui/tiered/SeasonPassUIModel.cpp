/*
 * Registers the injected container, the one dependency that the constructor doesn't take.
 */
#include "game/features/season_pass/ui/tiered/SeasonPassUIModel.h"

namespace game {

DESCRIBE(SeasonPassUIModel) {
    INJECT(_container);
}

} // namespace game
