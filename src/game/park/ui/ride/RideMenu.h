/*
 * Declares the sheet of a single ride, which holds up to three pages and can slide to the
 * neighbouring rides. The model is replaced whenever the sheet moves to another ride, and the
 * widgets are then redrawn from it. The base class drives the protected hooks, while the paginator
 * reports a change of page through OnPageChanged.
 */
#pragma once

#include "game/park/ui/base/TabbedGeneratorMenu.h"
#include "game/ui/widgets/paginators/PaginatorWidget.h"

namespace engine {
class Label;
class RectTransform;
} // namespace engine

namespace game {

class IRideMenuUIModel;
class IRideMenuUIService;
class MarketToggleButton;
class PremiumUpgradesAlertIndicator;
class RidePaginatorWidget;
class RideUpgradesSubmenu;
class TutorialSystem;
struct ShopProductChangedEvent;

/// The sheet of a ride. Its arrows page through all the rides that are built.
class RideMenu : public TabbedGeneratorMenu, public IPaginatorEventsListener {
public:
    // The values serve as tab indices, so their order must stay that of the models given to the
    // submenus in SetDataInternal.
    enum class eSubmenu { UPGRADES, FIGURES, BONUSES };

    static void Describe(Type<RideMenu>& type);

    const Ref<IRideMenuUIModel>& Model() const { return _model; }
    /// Empty until it has been given a ride.
    std::string RideId() const;
    RideUpgradesSubmenu& UpgradesSubmenu() const { return *_upgradesSubmenu; }

    void SelectSubmenu(eSubmenu submenu);
    void Refresh() override;
    void OnPageChanged(int newPageIndex, std::optional<int> prevPageIndex) override;

protected:
    void SetDataInternal(const std::string& generatorId) override;
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    // Redraws everything, the progress bar included, since the ride may have changed while another
    // menu had the focus.
    void GainFocusInternal() override { ShowRide(); }
    void PreShow() override;
    void PreHide() override;
    void PostHide() override;

private:
    void ShowRide();
    // Shows or hides a tab, and leaves its page first if that page is open.
    void OfferTab(MarketToggleButton& tab, bool isOffered);
    void RefreshFiguresAlert();
    void AnimateMenuToNewRide(bool isForward, const std::string& rideId);
    void OnRideLookChanged(const ShopProductChangedEvent& event);

    Inject<IRideMenuUIService> _menuService;
    Inject<TutorialSystem> _tutorialSystem;
    Ref<RideUpgradesSubmenu> _upgradesSubmenu;
    Ref<RidePaginatorWidget> _paginatorWidget;
    Ref<Label> _rideNameLabel;
    Ref<Node> _tabs;
    Ref<MarketToggleButton> _figuresTabButton;
    Ref<MarketToggleButton> _bonusesTabButton;
    Ref<PremiumUpgradesAlertIndicator> _figuresAlertIndicator;

    // The slide from one ride to another, in seconds.
    Ref<RectTransform> _animatedContent;
    Ref<RectTransform> _rightPointAnimation;
    Ref<RectTransform> _leftPointAnimation;
    // The way out to the side point; the ride is redrawn when it ends.
    float _moveDuration = 0.5f;
    float _moveBackDuration = 0.5f;
    // The slide under way. It is completed before another one starts and before the menu hides, so
    // two never move the content at once.
    Sequence _animationSeq;

    // Null until the first ride is set, which RideId allows for.
    Ref<IRideMenuUIModel> _model;
};

} // namespace game
