/*
 * Runs the scrolling list of collection banners. Showing the menu resets the scroll and fetches a
 * model, and a refresh fills the banners before it measures them. Each scroll change then updates
 * the arrow to a hidden reward and the focus of every banner, both from current positions. A click
 * on the arrow scrolls until the hidden banner is just in focus, and a click on a banner opens its
 * popup.
 */
#include "game/features/collections/ui/CollectionsMenu.h"

#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/layout/Layout.h"
#include "game/features/collections/ui/CollectionBannerWidget.h"
#include "game/features/collections/ui/CollectionsMenuService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {

namespace {

constexpr float ScrollSeconds = 0.2f;

} // namespace

DESCRIBE(CollectionsMenu) {
    INJECT(_menuService);
    PARTS(_bannersPool, _alertPointerButton, _gachaponButton);
    FIELDS(_scrollRect, _badgesController);
}

Sequence GalvoraUISystem::ShowCollectionsMenu() {
    return ShowMenu(GetMenu<CollectionsMenu>());
}

void CollectionsMenu::SetData(const Ref<ICollectionsMenuUIModel>& model) {
    _model = model;
    Refresh();
}

void CollectionsMenu::Refresh() {
    _badgesController->Refresh();
    // Has to come before the next two steps, which measure the banners it creates and lays out.
    RefreshBanners();
    RefreshAlertPointer();
    RefreshWidgetsVisibility();
}

void CollectionsMenu::OnBannerButtonClicked(const std::string& collectionId) {
    UiSystem->Popups->ShowCollectionInfoPopup(collectionId);
}

void CollectionsMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _badgesController->Initialize();
    _bannersPool->SetListener(this);
}

void CollectionsMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_gachaponButton->onClick, {UiSystem, &GalvoraUISystem::ShowGachaponMenu});
    Listen(_alertPointerButton->onClick, {this, &CollectionsMenu::ScrollToCollection});
    Listen(_scrollRect->onValueChanged, {this, &CollectionsMenu::RefreshAlertPointer});
    Listen(_scrollRect->onValueChanged, {this, &CollectionsMenu::RefreshWidgetsVisibility});
}

void CollectionsMenu::PreShow() {
    // Sets the starting position before the data, so that the refresh in SetData works out arrow
    // and focus for it.
    _scrollRect->SetVerticalNormalizedPosition(1);
    SetData(_menuService->GetMenuModel());
}

void CollectionsMenu::RefreshBanners() {
    _bannersPool->ShowWidgets(_model->CollectionBanners());
    // Forces the layout at once; otherwise the arrow and focus steps that follow would measure
    // banners at their old places.
    Layout::RebuildNow(GetNode());
}

void CollectionsMenu::RefreshAlertPointer() {
    _alertPointerButton->GetNode().SetActive(
        static_cast<bool>(_bannersPool->GetHiddenBannerWithAlert(_scrollRect->Viewport())));
}

void CollectionsMenu::RefreshWidgetsVisibility() {
    for (const Ref<CollectionBannerWidget>& banner : _bannersPool->Widgets()) {
        // A banner exactly on the line is out of focus. Calling this for every banner at each
        // scroll change is cheap, since a banner ignores a call that does not change its focus.
        HeightOf(*banner) > WidgetFocusOffset() ? banner->Focus() : banner->Unfocus();
    }
}

void CollectionsMenu::ScrollToCollection() {
    // Searched again at the click with the same test that shows the arrow, so the scroll goes to
    // the banner that is hidden now, or nowhere when none is left.
    const Ref<CollectionBannerWidget> banner = _bannersPool->GetHiddenBannerWithAlert(_scrollRect->Viewport());
    if (!banner) {
        return;
    }
    RectTransform& content = *_scrollRect->Content();
    // Remaining scroll movement and an earlier arrow scroll would both pull on the content, so
    // they are stopped before the new move starts.
    _scrollRect->StopMovement();
    Tweens::Kill(content);
    // Moves the content up by the banner's distance to the focus line, plus 1 because focus needs
    // a height strictly above it. With the line at 300, the content at 200 and the banner at -150,
    // the target is 651: the content rises by 451 and the banner ends at 301.
    const float justInFocus = WidgetFocusOffset() + content.AnchoredPosition().y - HeightOf(*banner) + 1;
    Tweens::AnchoredMoveY(content, justInFocus, ScrollSeconds).SetEase(Ease::OutSine);
}

float CollectionsMenu::WidgetFocusOffset() const {
    // The line lies two button heights above the measured point of the gachapon button, so it
    // follows the button's size and place: a button at 50 that is 100 high puts it at 250.
    return HeightOf(*_gachaponButton) + 2 * _gachaponButton->GetComponent<RectTransform>()->Height();
}

float CollectionsMenu::HeightOf(const Component& element) const {
    // Banners and button are measured by the same call, with the same arguments, so their heights
    // can be compared and subtracted directly.
    return UIRectUtils::GetElementPosInViewport(*element.GetComponent<RectTransform>(), _scrollRect->Viewport(), 0.5f,
                                                0)
        .y;
}

} // namespace game
