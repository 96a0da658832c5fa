// Not built yet: the season pass's bonus for a video. It is never on offer.

#include "game/features/season_pass/SeasonPassBonusUseCase.h"

#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(SeasonPassBonusUseCase, SeasonPassBonusUseCase);

bool SeasonPassBonusUseCase::IsVideoRewardButtonAvailable() const {
    return false;
}

} // namespace game
