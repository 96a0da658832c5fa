/*
 * Declares the arcade menu, which is also the listener of the cards it shows. It switches between
 * two contents, one for running minigames and one for the next, and is the owner of the model that
 * both draw on.
 */
#pragma once

#include "game/features/weekday_events/arcade/ActiveMinigameWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
class ScrollRect;
}

namespace game {

class ComingSoonMinigameWidget;
class GalvoraButton;
class IArcadeCenterMenuUIModel;
class IArcadeCenterMenuUIService;
class ParallaxEffect;

/// The arcade: a card for each minigame that runs, or else the one that comes next.
class ArcadeCenterMenu : public MarketMenu, public IActiveMinigameWidgetEventsListener {
public:
    static void Describe(Type<ArcadeCenterMenu>& type);

    void Refresh() override;
    // Tells what the last Refresh put on screen, not what the events say now.
    bool HasActiveMinigame() const;
    void PlayMinigame(const std::string& minigameId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshCountdown();

    Inject<IArcadeCenterMenuUIService> _menuService;
    Ref<GalvoraButton> _infoButton;
    Ref<GalvoraButton> _minigamesButton;
    Ref<ParallaxEffect> _backgroundPattern;
    Ref<ScrollRect> _scrollView;
    Ref<Node> _activeMinigameContent;
    Ref<Node> _comingSoonContent;
    Ref<ActiveMinigameWidgetPool> _activeMinigameWidgetPool;
    Ref<ComingSoonMinigameWidget> _comingSoonMinigameWidget;
    Ref<Label> _nextMinigameTimeLeftLabel;
    // Null until the first PreShow, and replaced at each one, so don't refresh the menu before it
    // has been shown.
    Ref<IArcadeCenterMenuUIModel> _model;
};

} // namespace game
