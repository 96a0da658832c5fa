/*
 * Deals a pooled card for each figure on offer, and shows the reroll price and the time left. The
 * cards handle their own purchases, so this grid deals only with the reroll. A paid reroll deals
 * the cards anew; a refused one leaves everything as it is.
 */
#include "game/features/figures/ui/draft/PremiumResearchesDraftGridWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/figures/GalvoraPremiumResearchesDraftController.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/ui/draft/FiguresDraftUIModels.h"
#include "game/features/figures/ui/draft/FiguresDraftUIService.h"
#include "game/features/shop/ui/ShopAnalytics.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(PremiumResearchesDraftGridWidget) {
    INJECT(_premiumResearchController, _figuresDraftUIService, _shopAnalytics);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_premiumResearchesDraftWidgetsParent, _premiumRerollTimer, _rerollPriceLabel);
    PARTS(_rerollButton);
}

void PremiumResearchesDraftGridWidget::SubscribeToEventsInternal() {
    Listen(_rerollButton->onClick, {this, &PremiumResearchesDraftGridWidget::OnPremiumResearchReroll});
}

void PremiumResearchesDraftGridWidget::Refresh() {
    // Returns the old cards first, so they can be used again for the new figures and do not stay
    // beside them.
    _premiumResearchDraftWidgets.ReturnAll();
    for (const Ref<PremiumResearchStaticModel>& candidate : _premiumResearchController->GetOrDrawCandidates()) {
        // Cards are taken in the order of the candidates, and each gets its figure at once, since
        // a card from the pool may still show an earlier one.
        _premiumResearchDraftWidgets.Take(*_gameplayPool, "PremiumResearchDraft", *_premiumResearchesDraftWidgetsParent)
            .SetResearch(candidate);
    }
    _rerollPriceLabel->SetText(NumberUtils::ToReadableValueNoDecimals(_premiumResearchController->RerollPrice()));
    // With no other figures to bring in, a reroll would cost gems for nothing, so the button is
    // switched off.
    _rerollButton->SetInteractable(_premiumResearchController->HasOthers());
    // Writes the countdown now, rather than leaving the old text until the next second.
    OnSecondElapsedInternal();
}

void PremiumResearchesDraftGridWidget::OnSecondElapsedInternal() {
    // Goes through the shared model so that the time is clamped and formatted as in the other form
    // of the draft.
    _premiumRerollTimer->SetText(_figuresDraftUIService->GetFiguresDraftWidgetsPoolModel()->RerollTimeLeft());
}

void PremiumResearchesDraftGridWidget::OnPremiumResearchReroll() {
    const auto onReroll = [this](bool isPaid) {
        if (isPaid) {
            Refresh();
            _shopAnalytics->SendGemsSpent(_premiumResearchController->RerollPrice(), ANALYTICS_ID);
        }
    };
    _figuresDraftUIService->RefreshDraft({this, onReroll});
}

} // namespace game
