/*
 * Shows the boosters on offer as pooled cards, with a countdown to the next automatic reroll and a
 * button that pays gems for one now. RefreshWidgets rebuilds everything, while RefreshRerollTimer
 * touches only the countdown and is cheap enough to run each second. A paid reroll goes through
 * the gem spending service, which is given the callback that draws and rebuilds.
 */
#include "game/features/boosters/ui/DraftBoostersSubmenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/boosters/drafts/GalvoraDraftBoostersDraftController.h"
#include "game/features/boosters/drafts/GalvoraDraftSystem.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/shop/ui/ShopAnalytics.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/waiting/GemSpendingService.h"
#include "game/ui/widgets/prices/ButtonPriceReactive.h"

namespace game {

DESCRIBE(DraftBoostersSubmenu) {
    INJECT(_draftBoostersController, _draftSystem, _gemSpending, _gameStaticModel, _shopAnalytics);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_boostersRerollTimer, _draftBoostersDraftWidgetsParent, _rerollButton);
}

void DraftBoostersSubmenu::SubscribeToEventsInternal() {
    Listen(_rerollButton->button->onClick, {this, &DraftBoostersSubmenu::OnDraftBoostersReroll});
}

void DraftBoostersSubmenu::RefreshWidgets() {
    // Old cards go back to the pool first, or each refresh would add a second set beside them.
    _draftBoosterDraftWidgets.ReturnAll();
    CreateWidgets();
    GetNode().SetActive(!_draftBoosterDraftWidgets.IsEmpty());
    _rerollButton->SetRequiredPrice(_draftBoostersController->RerollPrice());
    RefreshRerollTimer();
}

void DraftBoostersSubmenu::CreateWidgets() {
    // An empty draft is drawn once at no cost. The candidates are read again below, and if there
    // are still none, no card is made and the submenu hides.
    if (_draftBoostersController->GetCandidateIngames().IsEmpty()) {
        DraftBoostersRerollFree();
    }
    for (const Ref<GalvoraInGameStaticModel>& article : _draftBoostersController->GetCandidateIngames()) {
        const auto booster = New<UIDraftBoosterModel>(_gameStaticModel->GetItem(article->item));
        booster->AssociateIngame(article);
        auto& card =
            _draftBoosterDraftWidgets.Take(*_gameplayPool, "DraftBoosterDraft", *_draftBoostersDraftWidgetsParent);
        card.SetData(booster);
        card.Refresh();
    }
}

void DraftBoostersSubmenu::RefreshRerollTimer() {
    // A reroll that is overdue shows as zero: -3 seconds becomes 0.
    const int seconds = std::max(_draftBoostersController->SecondsLeftForNextAutoReroll(), 0);
    _boostersRerollTimer->SetText(ToShortReadableTime(seconds, 2, TIME_UNIT::SECOND, TIME_UNIT::HOUR));
}

void DraftBoostersSubmenu::DraftBoostersRerollFree() {
    _draftSystem->RerollAllDraftBoosters();
}

void DraftBoostersSubmenu::OnDraftBoostersReroll() {
    // Read once before the draw, so that the amount charged and the amount reported to analytics
    // are the same even if the reroll changes the price.
    const int price = _draftBoostersController->RerollPrice();
    const auto reroll = [this, price] {
        DraftBoostersRerollFree();
        RefreshWidgets();
        _shopAnalytics->SendGemsSpent(price, ANALYTICS_ID);
    };
    _gemSpending->SpendFor("SHUFFLE_BOOSTERS", price, {"DRAFT_BOOSTERS_REROLL"}, {this, reroll});
}

} // namespace game
