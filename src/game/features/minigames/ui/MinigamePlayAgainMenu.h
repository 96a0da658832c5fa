#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class BuyButtonBasic;
class GalvoraButton;
class IMinigamePlayAgainMenuUIModel;
class IMinigamePlayAgainMenuUIService;
class IMinigamesUIService;
class MinigameNextRewardWidget;
class SpecificTicketResourceWidget;

/// Offers more tries for a general ticket. The player must choose between that and leaving.
class MinigamePlayAgainMenu : public PopupMenu {
public:
    static void Describe(Type<MinigamePlayAgainMenu>& type);

    /// Shows itself once the minigame's curtain is open, its points have landed and its rewards have been claimed.
    void ShowWhenFree(const std::string& minigameUniqueId);
    void Refresh() override;
    void OnAndroidBackButtonClicked() override {}

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

private:
    Routine WaitAndShow();

    Inject<IMinigamePlayAgainMenuUIService> _menuService;
    Inject<IMinigamesUIService> _uiService;
    Ref<GalvoraButton> _exitButton;
    Ref<BuyButtonBasic> _playAgainButton;
    Ref<MinigameNextRewardWidget> _nextRewardWidget;
    Ref<SpecificTicketResourceWidget> _triesWidget;
    Ref<Image> _illustrationImage;
    Ref<Label> _rewardsLabel;
    Ref<Label> _currentProgressLabel;
    Ref<Label> _maxProgressLabel;
    Ref<Node> _maxSlash;

    std::string _minigameUniqueId;
    Ref<IMinigamePlayAgainMenuUIModel> _model;
    RoutineHandle _showing;
};

} // namespace game
