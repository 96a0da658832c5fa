/*
 * Shows the rewards of a minigame's event in a popup with a countdown. Opening stores the
 * minigame's id, and PreShow turns that id into the model from which the big reward, the list and
 * the time are filled. Each tick then rewrites the time alone.
 */
#include "game/features/weekday_events/arcade/WeekdayEventRewardsMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/features/minigames/ui/MinigamesRewardInfoPopup.h"
#include "game/features/weekday_events/arcade/WeekdayEventRewardListWidget.h"
#include "game/features/weekday_events/arcade/WeekdayEventRewardsMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(WeekdayEventRewardsMenu) {
    INJECT(_menuService);
    FIELDS(_timeLeftLabel);
    PARTS(_bigRewardInfoPopup, _rewardListWidget);
}

void WeekdayEventRewardsMenu::Refresh() {
    RefreshTimeLeft();
    ShowModel(*_bigRewardInfoPopup, _model->Rewards()->BigRewardInfoModel());
    ShowModel(*_rewardListWidget, _model->RewardListWidgetModel());
}

void WeekdayEventRewardsMenu::PreShow() {
    PopupMenu::PreShow();
    // Looked up at each showing, as SetData may have changed the id since. It must precede
    // Refresh, which reads _model.
    _model = _menuService->GetMenuUIModel(_minigameId);
    Refresh();
}

void WeekdayEventRewardsMenu::TickInternal(float deltaTime) {
    RefreshTimeLeft();
}

void WeekdayEventRewardsMenu::RefreshTimeLeft() {
    _timeLeftLabel->SetText(ToCountdown(_model->TimeLeft()));
}

void GalvoraUISystem::ShowWeekdayEventRewardMenu(const std::string& minigameId) {
    WeekdayEventRewardsMenu& menu = GetMenu<WeekdayEventRewardsMenu>();
    menu.SetData(minigameId);
    ShowMenu(menu);
}

} // namespace game
