/*
 * Carries out the two purchases that the draft offers: other figures in place of all those shown,
 * and the tokens of one figure. In both cases the draft is changed only after the payment has gone
 * through, and the caller's callback runs after that, so a refresh inside the callback already
 * finds the new candidates.
 */
#include "game/features/figures/ui/draft/FiguresDraftUIService.h"

#include "game/features/boosters/drafts/GalvoraDraftSystem.h"
#include "game/features/figures/GalvoraPremiumResearchesDraftController.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/draft/FiguresDraftUIModels.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace game {

BIND_UI_SERVICE(IFiguresDraftUIService, FiguresDraftUIService);

DESCRIBE(FiguresDraftUIService) {
    INJECT(_container, _draftSystem, _draftController, _uiSystem, _gemSpending, _premiumResearchSystem);
}

bool FiguresDraftUIService::HasFiguresOnOffer() const {
    return !_draftController->GetOrDrawCandidates().IsEmpty();
}

Ref<IFiguresDraftWidgetsPoolModel> FiguresDraftUIService::GetFiguresDraftWidgetsPoolModel() const {
    // A new model on each call; it holds no state of its own, so callers may keep it or ask again.
    return _container->Create<FiguresDraftWidgetsPoolModel>();
}

void FiguresDraftUIService::RefreshDraft(const Action<bool>& onReroll) {
    const auto reroll = [this, onReroll] {
        _draftSystem->RerollAllPremiumResearches();
        onReroll(true);
    };
    // The price is read when the reroll is asked for. Just one of the two callbacks changes the
    // draft: the first rerolls and reports true, the second reports false and leaves the figures
    // as they were.
    _gemSpending->SpendFor("SHUFFLE_PREMIUM_RESEARCH", _draftController->RerollPrice(), {"PREMIUM_RESEARCH_REROLL"},
                           {this, reroll}, {this, [onReroll] { onReroll(false); }});
}

void FiguresDraftUIService::PurchaseFigure(const std::string& figureId, const Action<bool>& onPurchased) {
    const Ref<PremiumResearchStaticModel> figure = _premiumResearchSystem->GetResearchStaticModel(figureId);
    // The opener is held weakly because the answer may come long after the question.
    const auto onAnswer = [this, figure, opener = onPurchased.Weakly()](bool isBought) {
        if (isBought) {
            // Replaces the bought figure alone and before the opener is told, so that the opener
            // does not deal the old card again.
            _draftSystem->RerollPremiumResearch(*figure);
        }
        opener(isBought);
    };
    _uiSystem->ShowPremiumResearchConfirmationMenu(figureId, _draftController->GetCandidateAmount(*figure),
                                                   {this, onAnswer});
}

} // namespace game
