/*
 * Joins the machines and the figure draft in one section of the shop, and acts as listener for
 * both. The draft comes in two forms, of which one is switched on at the start by a test setting;
 * later refreshes follow that choice. Taps on the machines go back to them as an offer, while
 * rerolls and purchases go to the draft service, which calls the card pool when it is done.
 */
#include "game/features/figures/ui/machines/GachaShopSection.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/figures/ui/draft/FiguresDraftUIService.h"
#include "game/features/figures/ui/draft/PremiumResearchesDraftGridWidget.h"
#include "game/features/figures/ui/machines/GachaMachinesWidget.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"

namespace game {

DESCRIBE(GachaShopSection) {
    INJECT(_tutorialSystem, _messageBus, _figuresDraftUIService);
    FIELDS(_onOffer, _figuresDraftWidgetContent);
    PARTS(_machines, _premiumResearchesDraftGridWidget, _figuresDraftWidget);
}

void GachaShopSection::InitializeInternal() {
    _machines->SetListener(this);
    // Must come before the first refresh, since the pool hands its listener to each card as it
    // spawns.
    _figuresDraftWidget->SetListener(this);
    _figuresDraftWidgetContent->SetActive(!TestABUtils::PremiumBonuses());
    _premiumResearchesDraftGridWidget->GetNode().SetActive(TestABUtils::PremiumBonuses());
}

void GachaShopSection::RefreshInternal() {
    _machines->Refresh();
    _onOffer->SetActive(_figuresDraftUIService->HasFiguresOnOffer());
    // Asks the node rather than the test setting, so that the form being filled is the one
    // switched on at the start.
    if (_figuresDraftWidgetContent->IsActiveSelf()) {
        _figuresDraftWidget->SetData(_figuresDraftUIService->GetFiguresDraftWidgetsPoolModel());
    } else {
        _premiumResearchesDraftGridWidget->Refresh();
    }
}

void GachaShopSection::OnSecondElapsedInternal() {
    // Just the grid needs this call; the card pool rewrites its own countdown on every tick.
    _premiumResearchesDraftGridWidget->OnSecondElapsedInternal();
}

void GachaShopSection::OnSpinButtonClicked(const std::string& spinId) {
    _machines->OfferSpin(spinId);
    // Told after the offer has been made, and whichever popup that opened, so that a running
    // tutorial can move on.
    if (_tutorialSystem->IsAnyTutorialRunning()) {
        _messageBus->Notify(FreeDraftClickedEvent{});
    }
}

void GachaShopSection::OnRerollButtonClicked() {
    // Refresh runs after a refusal too, and that frees the reroll button again.
    _figuresDraftUIService->RefreshDraft({_figuresDraftWidget, &FiguresDraftWidgetPool::Refresh});
}

void GachaShopSection::OnBuyButtonClicked(const std::string& figureId) {
    _figuresDraftUIService->PurchaseFigure(figureId, {_figuresDraftWidget, &FiguresDraftWidgetPool::Refresh});
}

} // namespace game
