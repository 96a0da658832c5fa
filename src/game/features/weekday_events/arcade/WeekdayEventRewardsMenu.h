/*
 * Keeps a popup that knows its event by a minigame's id until it is shown, and by a model from
 * then on.
 */
#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Label;
}

namespace game {

class IWeekdayEventRewardsMenuUIModel;
class IWeekdayEventRewardsMenuUIService;
class MinigamesRewardInfoPopup;
class WeekdayEventRewardListWidget;

/// Lists all that a minigame's event pays.
class WeekdayEventRewardsMenu : public PopupMenu {
public:
    static void Describe(Type<WeekdayEventRewardsMenu>& type);

    // Stores the id and no more: the old model stays in use until the next PreShow.
    void SetData(const std::string& minigameId) { _minigameId = minigameId; }
    void Refresh() override;

protected:
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshTimeLeft();

    Inject<IWeekdayEventRewardsMenuUIService> _menuService;
    Ref<MinigamesRewardInfoPopup> _bigRewardInfoPopup;
    Ref<WeekdayEventRewardListWidget> _rewardListWidget;
    Ref<Label> _timeLeftLabel;
    std::string _minigameId;
    // Null before the first PreShow, and Refresh reads it unchecked.
    Ref<IWeekdayEventRewardsMenuUIModel> _model;
};

} // namespace game
