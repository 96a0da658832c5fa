#pragma once

#include "game/features/rotating_events/ui/hud/QuestRotatingEventBoardWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"

namespace game {

/// Hears the button, whichever face it shows.
class IPrizeNavigationWidgetEventsListener : public virtual Object {
public:
    virtual void OnPrizeNavigationGoButtonClicked() = 0;
    virtual void OnPrizeNavigationClaimButtonClicked(const std::string& prizeId) = 0;
    virtual void OnPrizeNavigationClaimQuestsButtonClicked() = 0;
};

/// Leads to the event's prizes, or claims every quest that is done.
class PrizeNavigationWidget
    : public WidgetWithListenedStates<IPrizeNavigationWidgetUIModel, IPrizeNavigationWidgetEventsListener> {};

} // namespace game
