/*
 * Declares the popup for a minigame's ranking result. It keeps the id of the minigame and the
 * model made for it, and draws on a service for both the model and the claiming of rewards.
 */
#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Animator;
class Image;
class Label;
}

namespace game {

class IMinigameRankingResultMenuUIModel;
class IMinigameRankingResultMenuUIService;
class ParallaxEffect;
class RankingWidget;

/// Tells the player their final place in a minigame.
class MinigameRankingResultMenu : public PopupMenu {
public:
    static void Describe(Type<MinigameRankingResultMenu>& type);

    // Stores the id and no more. The widgets change when the menu is next shown, because Refresh
    // goes on using the model it already has.
    void SetData(const std::string& minigameId) { _minigameId = minigameId; }
    void Refresh() override;
    void OnCloseButtonClicked() override;

protected:
    void PreShow() override;
    void PostShow() override;

private:
    Inject<IMinigameRankingResultMenuUIService> _menuService;
    Ref<Image> _gradientImage;
    Ref<Image> _trophyImage;
    Ref<Image> _minigameIcon;
    Ref<Image> _minigameIllustrationImage;
    Ref<Label> _minigameNameLabel;
    Ref<Label> _rankingResultInfoLabel;
    Ref<ParallaxEffect> _pattern;
    Ref<RankingWidget> _rankingPositionWidget;
    Ref<Node> _victoryVisual;
    Ref<Animator> _backgroundAnimator;
    std::string _minigameId;
    // Null until the first PreShow, so Refresh and the close handler must not run before that.
    Ref<IMinigameRankingResultMenuUIModel> _model;
};

} // namespace game
