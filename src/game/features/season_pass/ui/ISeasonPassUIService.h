#pragma once

#include "game/features/season_pass/ui/classic/SeasonPassQuestWidgetModel.h"

namespace game {

class IMainMenuNewSeasonPassOffersWidgetModel;

/// What the HUD, the shop and the menu with two tracks ask about the pass. It also answers that menu's quests.
class ISeasonPassUIService : public ISeasonPassQuestWidgetEventsListener {
public:
    virtual Ref<ISeasonPassQuestSubMenuModel> GetQuestSubMenuModel() const = 0;
    virtual Ref<IMainMenuNewSeasonPassOffersWidgetModel> CreateMainMenuNewSeasonPassOffersWidgetModel() const = 0;
    /// Counts one more visit to the menu, and reports it.
    virtual void SendSeasonPassMenuAnalytics() = 0;
};

} // namespace game
