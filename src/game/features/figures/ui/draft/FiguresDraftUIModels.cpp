/*
 * Turns the state of the draft controller into texts and card models for the screen. Nothing is
 * cached: each getter asks the controller or a service again, so a refresh shows the current
 * values. The pool model makes the card models, and each of those looks up its own amount and
 * price.
 */
#include "game/features/figures/ui/draft/FiguresDraftUIModels.h"

#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/figures/GalvoraPremiumResearchesDraftController.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/ui/EpicResearchWidgetUIModel.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(FigureDraftWidgetModel) {
    INJECT(_draftController, _conversorsUseCases, _epicResearchesUIService);
}

Ref<IEpicResearchWidgetUIModel> FigureDraftWidgetModel::ResearchModel() const {
    return _epicResearchesUIService->GetEpicResearchWidgetUIModel(_candidate->id);
}

std::string FigureDraftWidgetModel::DraftAmount() const {
    return NumberUtils::ToReadableValueNoDecimals(_draftController->GetCandidateAmount(*_candidate));
}

std::string FigureDraftWidgetModel::Price() const {
    const int amount = _draftController->GetCandidateAmount(*_candidate);
    // The price covers the whole amount: for 20 tokens the conversion is asked about 20 at once,
    // not about one token that is then multiplied.
    return NumberUtils::ToReadableValueNoDecimals(
        _conversorsUseCases->CalculatePremiumResearchConvertPrize(_candidate->id, amount));
}

DESCRIBE(FiguresDraftWidgetsPoolModel) {
    INJECT(_draftController, _container);
}

std::string FiguresDraftWidgetsPoolModel::RerollPrice() const {
    return NumberUtils::ToReadableValueNoDecimals(_draftController->RerollPrice());
}

bool FiguresDraftWidgetsPoolModel::CanReroll() const {
    return _draftController->HasOthers();
}

std::string FiguresDraftWidgetsPoolModel::RerollTimeLeft() const {
    // Clamps at zero, so a countdown that has run over, say to -3 seconds, is formatted as 0 and
    // not as a negative time.
    return ToShortReadableTime(std::max(_draftController->SecondsLeftForNextAutoReroll(), 0), 2, TIME_UNIT::SECOND,
                               TIME_UNIT::HOUR);
}

List<Ref<IFigureDraftWidgetModel>> FiguresDraftWidgetsPoolModel::DraftWidgets() const {
    return _draftController->GetOrDrawCandidates().Select(
        [this](const auto& candidate) -> Ref<IFigureDraftWidgetModel> {
            // Builds a new model for each candidate on every call, in the candidates' order. The
            // container makes it so that its injected services get filled in, which a plain
            // constructor call would not do.
            return _container->Create<FigureDraftWidgetModel>(candidate);
        });
}

} // namespace game
