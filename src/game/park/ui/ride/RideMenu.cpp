/*
 * Runs the sheet of a ride: opening it, drawing it, and sliding from one ride to the next. Opening
 * stores the ride's model through SetData, and PreShow then sets up the page dots and draws the
 * ride. An arrow changes the paginator's page, which reaches OnPageChanged; that finds the
 * neighbouring ride, swaps the model and starts a slide that redraws the sheet half way. SetData
 * must come before any drawing, since the drawing code reads _model. Refresh leaves out the
 * progress bar, so ShowRide is the call that brings the whole sheet up to date.
 */
#include "game/park/ui/ride/RideMenu.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/ui/camera/ICameraMenuUIService.h"
#include "game/park/ui/ride/RideUpgradesSubmenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/badges/TargetedAlertIndicators.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/submenus/MarketToggleButton.h"
#include "game/ui/submenus/SubMenusController.h"

namespace game {

/// A dot for each ride, and an arrow to each side that has one.
class RidePaginatorWidget : public IndexPaginatorWidget {
public:
    static void Describe(Type<RidePaginatorWidget>& type) { FIELDS(_leftArrowButton, _rightArrowButton); }

    // With three dots, page 0 shows the right arrow alone, page 1 shows both, and page 2 the left
    // alone, since 2 + 1 is not below 3. With no page selected both are hidden. Call it after each
    // change of the page or of the number of dots.
    void RefreshButtonsVisibility() {
        const Ref<IPageIndicator> page = SelectedPage();
        _leftArrowButton->GetNode().SetActive(page && page->Index() > 0);
        _rightArrowButton->GetNode().SetActive(page &&
                                               page->Index() + 1 < _pageIndicatorWidgetsPool->Widgets().Count());
    }

protected:
    void SubscribeToEventsInternal() override {
        IndexPaginatorWidget::SubscribeToEventsInternal();
        // The arrows only move the selection. The menu learns of it as the paginator's listener.
        Listen(_leftArrowButton->onClick, {this, &Paginator::SelectPrevPage});
        Listen(_rightArrowButton->onClick, {this, &Paginator::SelectNextPage});
    }

private:
    Ref<MarketButton> _leftArrowButton;
    Ref<MarketButton> _rightArrowButton;
};

class RideSubMenusController : public SubMenusController {};
class RideFiguresSubmenu : public FiguresSubmenu {};

REGISTER(RidePaginatorWidget);
REGISTER(RideSubMenusController);
REGISTER(RideFiguresSubmenu);

// _animationSeq and _model are left out on purpose of binding, as the menu fills them itself while
// it runs.
DESCRIBE(RideMenu) {
    INJECT(_menuService, _tutorialSystem);
    FIELDS(_upgradesSubmenu, _rideNameLabel, _tabs, _figuresTabButton, _bonusesTabButton, _animatedContent,
           _rightPointAnimation, _leftPointAnimation, _moveDuration, _moveBackDuration);
    PARTS(_paginatorWidget, _figuresAlertIndicator);
}

void GalvoraUISystem::ShowRideMenu(const GeneratorModelBase& model) {
    RideMenu& menu = GetMenu<RideMenu>();
    // A pointer's way may end after the player has opened another ride, whose buttons must stay that ride's.
    if (MenusInStack().Contains(&menu)) {
        return;
    }
    // The ride goes in first, because PreShow reads _model without checking it.
    menu.SetData(model.id);
    ShowMenu(menu);
}

void GalvoraUISystem::ShowRideLevelsMenu() {
    Debug::Log("Show RideLevelsMenu");
}

std::string RideMenu::RideId() const {
    return _model ? _model->RideId() : std::string();
}

void RideMenu::SetDataInternal(const std::string& generatorId) {
    _model = _menuService->GetMenuUIModel(generatorId);
    // The order must match eSubmenu, whose values SelectSubmenu uses as tab indices: upgrades 0,
    // figures 1, bonuses 2.
    _subMenusController->SetData(
        {_model->UpgradesSubmenu(), _model->FiguresSubMenuModel(), _model->BonusesSubMenuModel()});
}

void RideMenu::SelectSubmenu(eSubmenu submenu) {
    SelectTab(static_cast<int>(submenu));
    // Needed on its own, since selecting a tab doesn't cover the bar and Refresh leaves it out.
    _upgradesSubmenu->RefreshProgressBar(true);
}

void RideMenu::Refresh() {
    if (!_menuService->HasRide(RideId())) { // The player is leaving its island, and this menu is closed on the way.
        return;
    }
    TabbedGeneratorMenu::Refresh();
    _rideNameLabel->SetText(_model->RideName());
    const bool hasFigures = _menuService->ShouldShowFigures(RideId());
    const bool hasBonuses = _menuService->ShouldShowPremiumBonuses(RideId());
    // Both tabs are settled before the row that holds them is hidden, so that a selected tab can
    // still be switched off.
    OfferTab(*_figuresTabButton, hasFigures);
    OfferTab(*_bonusesTabButton, hasBonuses);
    _tabs->SetActive(hasFigures || hasBonuses); // The upgrades alone need no tab.
    RefreshFiguresAlert();
}

/// Dark until the first lessons are over, which point at other things.
void RideMenu::RefreshFiguresAlert() {
    // Until then the indicator isn't given a ride at all. Its data must be set before it is
    // refreshed.
    if (_tutorialSystem->IsCompleted(ETutorial::ManagerV4LevelUp)) {
        _figuresAlertIndicator->SetData(RideId(), eResearchCategory::SHOP);
        _figuresAlertIndicator->Refresh();
    }
}

/// A page that this ride lacks gives way to its upgrades, while its tab can still be switched off with the others.
void RideMenu::OfferTab(MarketToggleButton& tab, bool isOffered) {
    // If the figures page is open and the next ride has no figures, the upgrades are selected
    // first and the figures tab is hidden after that.
    if (!isOffered && tab.IsSelected()) {
        SelectSubmenu(eSubmenu::UPGRADES);
    }
    tab.GetNode().SetActive(isOffered);
}

void RideMenu::ShowRide() {
    Refresh();
    _upgradesSubmenu->RefreshProgressBar(true);
}

void RideMenu::OnPageChanged(int newPageIndex, std::optional<int> prevPageIndex) {
    _animationSeq.Complete(Callbacks::Run); // First, so that the neighbour is that of the ride it was sliding to.
    // The indices give only the direction: from 2 to 3 is forward, from 3 to 2 is back. An empty
    // previous index compares as less than any number, so it counts as forward.
    const bool isForward = prevPageIndex < newPageIndex;
    AnimateMenuToNewRide(isForward, isForward ? _menuService->GetNextGeneratorId(RideId())
                                              : _menuService->GetPrevGeneratorId(RideId()));
    // Done at once and not after the slide, because the selected page has already changed.
    _paginatorWidget->RefreshButtonsVisibility();
}

// The content leaves towards one side, is redrawn there, and comes back from the same side to its
// resting place at zero. The model is swapped before the slide starts, so that ShowRide finds the
// new ride when it runs. With both durations at 0.5 the redraw comes after half a second and the
// whole slide takes one.
void RideMenu::AnimateMenuToNewRide(bool isForward, const std::string& rideId) {
    const RectTransform& side = isForward ? *_rightPointAnimation : *_leftPointAnimation;
    SetData(rideId);
    _animationSeq = NewSequence()
                        .SetLink(*this)
                        .Append(Tweens::AnchoredMove(*_animatedContent, side.AnchoredPosition(), _moveDuration))
                        .AppendCallback({this, &RideMenu::ShowRide})
                        .Append(Tweens::AnchoredMove(*_animatedContent, Vec2(0), _moveBackDuration));
}

void RideMenu::InitializeInternal() {
    TabbedGeneratorMenu::InitializeInternal();
    _paginatorWidget->SetListener(this);
}

void RideMenu::SubscribeToEventsInternal() {
    TabbedGeneratorMenu::SubscribeToEventsInternal();
    Listen<ShopProductChangedEvent>(*MessageBus, {this, &RideMenu::OnRideLookChanged});
}

void RideMenu::PreShow() {
    TabbedGeneratorMenu::PreShow();
    const int rides = _model->TotalRidesInMenu();
    _paginatorWidget->ShowPageIndicators(rides > 1 ? rides : 0); // A lone dot would say nothing.
    // The dots must exist before one is selected. Callbacks are off because OnPageChanged would
    // take this for paging and slide away from the ride just opened.
    _paginatorWidget->Select(_menuService->GetGeneratorPageIndex(RideId()), /*triggerCallbacks=*/false);
    _paginatorWidget->RefreshButtonsVisibility();
    ShowRide();
}

void RideMenu::PreHide() {
    // Ends a slide that is still running, so that it doesn't go on while the menu closes. PreShow
    // draws the ride again at the next opening.
    _animationSeq.Complete();
    TabbedGeneratorMenu::PreHide();
}

void RideMenu::PostHide() {
    TabbedGeneratorMenu::PostHide();
    // The next opening may be for another ride, so neither the selected page nor the ride last
    // shown is carried over.
    _paginatorWidget->ResetSelectedPage();
    _upgradesSubmenu->OnRootMenuPostHide();
}

// The event's contents aren't read: whatever product changed, the camera is refreshed for the ride
// that is open.
void RideMenu::OnRideLookChanged(const ShopProductChangedEvent&) {
    _cameraMenuUIService->RefreshCamera(RideId(), _defaultCameraCenterzoom);
}

} // namespace game
