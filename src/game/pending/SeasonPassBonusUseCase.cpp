// Not built yet: the season pass's bonus for a video. It is never on offer.

#include "game/events/season_pass/SeasonPassBonusUseCase.h"

#include "game/ui/core/installers/UIServices.h"

namespace game::events {

BIND_UI_SERVICE(SeasonPassBonusUseCase, SeasonPassBonusUseCase);

bool SeasonPassBonusUseCase::IsVideoRewardButtonAvailable() const {
    return false;
}

} // namespace game::events
