#pragma once

#include "game/features/season_pass/rewards/UISeasonPassRewardModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

enum class eSeasonPassVisualStatus { LOCK, CLAIMED, TO_CLAIM, EMPTY };

ENUM_NAMES(eSeasonPassVisualStatus, LOCK, CLAIMED, TO_CLAIM, EMPTY);

/// One place of a track. A tap claims its reward, or leads to the offers when that needs the premium track.
class SeasonPassRewardWidget : public WidgetWithStates<IUISeasonPassRewardModel> {
protected:
    void RefreshInternal() override { SetState(Status()); }

private:
    eSeasonPassVisualStatus Status() const;
};

} // namespace game
