#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class EventRankingListWidget;
class GalvoraButton;
class IRotatingEventScoreboardMenuUIModel;
class IRotatingEventScoreboardMenuUIService;

/// The final ranking of the ended event. It is left by claiming its prizes, or by going on without any.
class RotatingEventScoreboardMenu : public MarketMenu {
public:
    static void Describe(Type<RotatingEventScoreboardMenu>& type);

    bool AllowsHeaderButtonsCallbacks() const override { return false; }
    /// Its own buttons do, which pay the prizes and lead home.
    bool CanClose() const override { return false; }
    void Refresh() override;

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostShow() override;
    void PreHide() override;

private:
    void OnClaimClicked();

    Inject<IRotatingEventScoreboardMenuUIService> _menuService;
    Ref<EventRankingListWidget> _ranking;
    Ref<Node> _notRankedPosition;
    Ref<Label> _positionTitleLabel;
    Ref<Label> _positionInfoLabel;
    Ref<Label> _positionLabel;
    Ref<GalvoraButton> _claimButton;
    Ref<GalvoraButton> _continueButton;
    Ref<IRotatingEventScoreboardMenuUIModel> _model;
};

} // namespace game
