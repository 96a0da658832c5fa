/*
 * Shows the island's common rides as a scrolling list of cards, next to separate widgets for
 * premium rides and permanent boosters. `ShowAnimated` fills the card pool at once, and its
 * sequence then refreshes the cards, sets the scroll position and fades the tab in. While the tab
 * is up, passing seconds and purchases lead to `Refresh`, which updates the same cards. A
 * construction that fails to start can lead to a menu for the missing resources, whose callback
 * makes the same request again.
 */
#include "game/park/ui/office/OfficeManagerBuildingsTab.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/layout/Layout.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/offers/permanent_boosters/ui/IPermanentBoostersUIService.h"
#include "game/features/offers/premium_rides/ui/PremiumGeneratorOfficeManagerSubmenu.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/construction/IGeneratorsPurchaseConfirmationDataUIService.h"
#include "game/park/ui/shop_builder/ShopBuilderWidgetUIModel.h"
#include "game/park/ui/statistics/ParkFigures.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {
namespace {

constexpr float ScrollTop = 1;

} // namespace

DESCRIBE(OfficeManagerBuildingsTab) {
    INJECT(_uiSystem, _resourcesUIService, _container, _permanentBoostersUIService, _purchaseConfirmationDataUIService);
    FIELDS(_scrollView, _premiumGeneratorSubmenu, _permanentBoostersWidget, _shopBuilderWidgetPool,
           indexMinScrollOffset, indexMaxScrollOffset);
}

void OfficeManagerBuildingsTab::InitializeInternal() {
    _premiumGeneratorSubmenu->Initialize();
    _shopBuilderWidgetPool->Initialize();
    _shopBuilderWidgetPool->SetListener(this);
    InitializePermanentBoosters();
}

void OfficeManagerBuildingsTab::InitializePermanentBoosters() {
    // Outside this test the widget is switched off and left uninitialized here, which is why
    // `RefreshPermanentBoosters` makes the same check before touching it.
    if (!TestABUtils::GoldenGatesPromote()) {
        _permanentBoostersWidget->GetNode().SetActive(false);
        return;
    }
    _permanentBoostersWidget->Initialize();
    _permanentBoostersWidget->SetListener(this);
    _permanentBoostersWidget->SetData(_permanentBoostersUIService->GetUIModel());
}

void OfficeManagerBuildingsTab::DisposeInternal() {
    _shopBuilderWidgetPool->Dispose();
    _premiumGeneratorSubmenu->Dispose();
}

void OfficeManagerBuildingsTab::SubscribeToEventsInternal() {
    _shopBuilderWidgetPool->SubscribeToEvents();
}

void OfficeManagerBuildingsTab::UnSubscribeToEventsInternal() {
    _shopBuilderWidgetPool->UnSubscribeToEvents();
}

void OfficeManagerBuildingsTab::TickInternal(float deltaTime) {
    _shopBuilderWidgetPool->Tick(deltaTime);
}

Sequence OfficeManagerBuildingsTab::ShowAnimated(float duration) {
    // The pool must be filled before the sequence runs, because `BeginShow` goes through its
    // widgets.
    SpawnCards();
    _uiSystem->ShowCurrentMoneyType();
    RefreshRating();
    return NewTabSequence()
        .AppendCallback({this, &OfficeManagerBuildingsTab::BeginShow})
        .Append(Tweens::Fade(*_canvasGroup, 1, duration))
        .AppendCallback({this, [this] { _canvasGroup->SetBlocksRaycasts(true); }});
}

Sequence OfficeManagerBuildingsTab::HideAnimated(float duration) {
    const auto beginHide = [this] {
        _uiSystem->ShowCurrentMoneyType();
        _canvasGroup->SetBlocksRaycasts(true);
    };
    return NewTabSequence().AppendCallback({this, beginHide}).Append(Tweens::Fade(*_canvasGroup, 0, duration));
}

void OfficeManagerBuildingsTab::SpawnCards() {
    List<Ref<IShopBuilderWidgetUIModel>> cards;
    // The order of the rides becomes the order of the cards, and `GetScrollPosition` uses a card's
    // index as its place in the list.
    for (const Ref<GeneratorModelBase>& ride : ParkFigures::RidesByArena(*_marketSystem->CurrentIslandModel())) {
        // The cast gives null for a ride of another kind, which then gets no card.
        if (ride.As<GeneratorModelCommon>()) {
            cards.Add(_container->Create<ShopBuilderWidgetUIModel>(ride->id));
        }
    }
    _shopBuilderWidgetPool->ShowWidgets(cards);
}

void OfficeManagerBuildingsTab::BeginShow() {
    // Input stays off until the fade is over, when the last callback of `ShowAnimated` turns it on
    // again.
    _canvasGroup->SetBlocksRaycasts(false);
    for (const Ref<ShopBuilderWidget>& card : _shopBuilderWidgetPool->Widgets()) {
        card->Refresh();
        // A hidden card must not bring up a currency that no visible card asks for.
        if (!card->Model()->Hidden()) {
            _uiSystem->ShowExtraMoneyType(card->Model()->MoneyType());
        }
    }
    _premiumGeneratorSubmenu->Refresh();
    RefreshPermanentBoosters();
    // The scroll position is a fraction of the content's height, so the layout has to settle with
    // the refreshed cards before it is set.
    Layout::Flush();
    _scrollView->SetVerticalNormalizedPosition(GetScrollPosition());
}

/// What the player can build next follows the last ride that was built. Only then come the premium rides, at the top.
float OfficeManagerBuildingsTab::GetScrollPosition() const {
    const List<Ref<ShopBuilderWidget>>& cards = _shopBuilderWidgetPool->Widgets();
    // The number of steps over which the list scrolls. With 10 cards and offsets of 2 and 3 it is
    // 5. Zero or less means too few cards to scroll, and leaving early also keeps the division
    // below from having a zero divisor.
    const int range = cards.Count() - indexMaxScrollOffset - indexMinScrollOffset;
    if (range <= 0 || (!_marketSystem->GetGeneratorsPremiumNotBuiltInCurrentIsland().IsEmpty() &&
                       !_marketSystem->CanBuildNewCommonGenerator())) {
        return ScrollTop;
    }
    int lastBuilt = cards.Count() - 1;
    // Searches from the end, so unbuilt rides between built ones don't matter. With nothing built
    // the index ends at -1, which the clamp below turns into the top.
    while (lastBuilt >= 0 && cards[lastBuilt]->Model()->State() != IShopBuilderWidgetUIModel::eState::BUILT) {
        --lastBuilt;
    }
    // 1 is the top and 0 the bottom. With the numbers above, a last built index of 4 gives 1 - (4
    // - 2) / 5 = 0.6, an index up to 2 gives 1, and one from 7 on gives 0.
    return ScrollTop - Clamp01(static_cast<float>(lastBuilt - indexMinScrollOffset) / static_cast<float>(range));
}

void OfficeManagerBuildingsTab::Refresh() {
    // Seconds and purchase events may arrive while the tab is hidden. Nothing is lost by skipping
    // them, since showing it makes and refreshes the cards anew.
    if (!GetNode().IsActiveInHierarchy()) {
        return;
    }
    _premiumGeneratorSubmenu->Tick(Time::DeltaTime());
    _shopBuilderWidgetPool->RefreshWidgets();
    RefreshRating();
    RefreshPermanentBoosters();
}

void OfficeManagerBuildingsTab::RefreshPermanentBoosters() const {
    if (TestABUtils::GoldenGatesPromote()) {
        _permanentBoostersWidget->Refresh();
    }
}

void OfficeManagerBuildingsTab::OnShopBuilt() {
    // The tab is brought up to date before the listeners of the event hear of the purchase.
    Refresh();
    OnOperationPerformed.Invoke();
}

void OfficeManagerBuildingsTab::OnShopBuilderOpenEvolutions(const std::string& shopId) {
    // The evolution menu is opened from the callback of the hiding, not right after the call.
    _uiSystem->HideTopMostMenu({this, [this] { _uiSystem->ShowIncrementalEvolutionMenu(); }});
}

void OfficeManagerBuildingsTab::OnShopBuilderStartConstructionRequested(const std::string& shopId) {
    // The purchase is tried only if the check passes, and a failure of either one leads to the
    // offer.
    if (_marketSystem->CanPurchaseStartConstruction(shopId) && _marketSystem->TryToPurchaseStartConstruction(shopId)) {
        OnShopBuilt();
    } else {
        OfferMissingResources(shopId);
    }
}

void OfficeManagerBuildingsTab::OfferMissingResources(const std::string& shopId) {
    const Ref<ShopBuilderWidget> card = _shopBuilderWidgetPool->Widgets().FindOrDefault(
        [&](const Ref<ShopBuilderWidget>& each) { return each->Model()->ShopId() == shopId; });
    if (!card) {
        return;
    }

    Map<eResource, double> missing;
    for (const Ref<IResourceUIModel>& cost : card->Model()->ConstructionStartCosts()) {
        // Only the shortfall is offered: a cost of 500 with 320 in hand gives 180, while a
        // resource that suffices is left out.
        const double amount = cost->Amount() - _resourcesUIService->GetResourceAmount(cost->Resource());
        if (amount > 0) {
            missing.Add(cost->Resource(), amount);
        }
    }
    if (!missing.IsEmpty()) {
        // The id is copied because the callback can run after this method has returned. It goes
        // through the whole request again, so a player who is still short gets a new offer.
        const auto startAgain = [this, shopId] { OnShopBuilderStartConstructionRequested(shopId); };
        _uiSystem->ShowPurchasesResourcesMenu({}, missing, false, {this, startAgain});
    }
}

void OfficeManagerBuildingsTab::OnShopBuilderFinishConstructionWithGemsRequested(const std::string& shopId) {
    // `OnShopBuilt` is handed over as the callback, so this method itself refreshes nothing.
    _purchaseConfirmationDataUIService->AskToFinishConstruction(shopId,
                                                                {this, &OfficeManagerBuildingsTab::OnShopBuilt});
}

void OfficeManagerBuildingsTab::OnMissingResourcesButtonClicked() {
    _uiSystem->ShowShopMenu(eShopSection::RESOURCES_TEST_MANAGERS);
}

} // namespace game
