/*
 * Fills one page of manager cards from the model: the hired go into one pool, the locked into
 * another. PreShow raises a flag that a refresh lowers, so the scroll to a card that can be
 * upgraded belongs to the opening of the page and not to each refresh. Whenever the hired cards
 * are filled, the menu service also gets the ids in the order shown. A notice appears once the
 * page is shown if its managers belong to the other kind of island.
 */
#include "game/features/managers/ui/list/GeneratorManagersListSubMenu.h"

#include "engine/ui/layout/Layout.h"
#include "engine/ui/layout/LayoutGroup.h"
#include "game/base/kernel/layout/UIExtensions.h"
#include "game/features/managers/ui/list/EventAlertPopup.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(GeneratorManagersListSubMenu) {
    INJECT(_menuService, _managersService);
    FIELDS(rarity, _availablesLayout, _noHiredManagers);
    PARTS(_availablesPool, _lockedPool, _pattern, _buyButton, _eventAlertPopup);
}

void GeneratorManagersListSubMenu::OnFilterSelected(eGeneratorManagerFilterType filterType) {
    // One list feeds both the cards and the cached order, so the two cannot differ.
    const auto hired = _model->AvailableManagersSorted(rarity, filterType);
    _availablesPool->ShowWidgets(hired);
    SetManagersOrderCacheForInfoPopup(hired);
}

void GeneratorManagersListSubMenu::InitializeInternal() {
    SubMenuView::InitializeInternal();
    _availablesPool->SetListener(_menuService);
    _lockedPool->SetListener(_menuService);
    // Read before any refresh overwrites the bottom padding, as this is the value to return to
    // when locked managers follow.
    availablesRegularPadding = _availablesLayout->Padding().bottom;
}

void GeneratorManagersListSubMenu::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &GeneratorManagersListSubMenu::OnBuyButtonClicked});
}

void GeneratorManagersListSubMenu::PreShow() {
    _managersService->MarkManagersAsSeen();
    _eventAlertPopup->HideInstantly();
    _eventAlertPopup->GetNode().SetActive(WorksElsewhere()); // Unseen as yet, it keeps its place.
    _isOpening = true;
}

void GeneratorManagersListSubMenu::PostShow() {
    if (WorksElsewhere()) {
        _eventAlertPopup->Show();
    }
}

void GeneratorManagersListSubMenu::PreHide() {
    _eventAlertPopup->Hide();
}

void GeneratorManagersListSubMenu::RefreshInternal() {
    // A refresh goes back to the unfiltered order. It comes first because the next line looks at
    // the pool that it fills.
    OnFilterSelected(eGeneratorManagerFilterType::NONE);
    _noHiredManagers->SetActive(_availablesPool->Widgets().IsEmpty());

    const auto locked = _model->LockedManagers(rarity);
    _lockedPool->GetNode().SetActive(!locked.IsEmpty());
    _lockedPool->ShowWidgets(locked);
    Insets padding = _availablesLayout->Padding();
    // Only the bottom changes; the other sides keep what the layout has. With no locked managers
    // it becomes 150, otherwise the value saved at initialization.
    padding.bottom = locked.IsEmpty() ? LastPadding : availablesRegularPadding;
    _availablesLayout->SetPadding(padding);
    // The flag is cleared as it is read, so a later refresh leaves the list where the player has
    // scrolled it.
    if (std::exchange(_isOpening, false)) {
        ShowWhoCanBeUpgraded();
    }
}

/// The managers' badge means the first who can be hired or promoted, and he may stand below many others.
void GeneratorManagersListSubMenu::ShowWhoCanBeUpgraded() {
    // The cards have only just been placed, and the bounds measured below depend on a finished
    // layout.
    Layout::Flush();
    List<Ref<GeneratorManagerCardWidget>> cards = _availablesPool->Widgets();
    // Hired cards come before locked ones, so a hired manager who can be promoted wins over a
    // locked one who can be hired.
    cards.AddRange(_lockedPool->Widgets());
    const auto canUpgrade = [](const auto& card) { return card->Model()->CanUpgrade(); };
    if (const Ref<GeneratorManagerCardWidget> meant = cards.FindOrDefault(canUpgrade)) {
        ScrollRect& list = *_availablesPool->GetNode().GetComponentInParent<ScrollRect>();
        const RectTransform& card = *meant->GetComponent<RectTransform>();
        const Rect view = list.Viewport().GetRect();
        const Rect place = card.BoundsIn(list.Viewport().GetNode());
        // A card wholly in view moves nothing. With a view from -400 to 0, a card from -450 to
        // -250 sticks out below and is centred, while one from -300 to -100 stays put.
        if (place.Min().y < view.Min().y || place.Max().y > view.Max().y) {
            ScrollToCenter(list, card);
        }
    }
}

void GeneratorManagersListSubMenu::SetManagersOrderCacheForInfoPopup(
    const IGeneratorManagersListSubMenuUIModel::Cards& hired) {
    const auto idOf = [](const Ref<IGeneratorManagerCardUIModel>& card) { return card->Id(); };
    List<std::string> order = hired.Select(idOf);
    // The locked ids follow the hired ones, as on the page. A filter reorders only the hired part.
    order.AddRange(_model->LockedManagers(rarity).Select(idOf));
    _menuService->SetManagersOrdered(order);
}

bool GeneratorManagersListSubMenu::WorksElsewhere() const {
    // True when exactly one of the two is of the event: the event list on a regular island, or a
    // regular list on the event island. When both or neither are, the managers work here.
    return IsEventList() != _model->IsEventIsland();
}

void GeneratorManagersListSubMenu::OnBuyButtonClicked() {
    if (IsEventList()) {
        _menuService->OnBuyEventManagersButtonClicked();
    } else {
        _menuService->OnBuyManagersButtonClicked();
    }
}

REGISTER(EventAlertPopup);

} // namespace game
