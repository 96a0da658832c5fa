/*
 * Builds the models for the figures popup through the container, first the menu's own and from it
 * the draft's.
 */
#include "game/features/figures/ui/purchase/FiguresPurchasesMenuUIService.h"

#include "game/features/figures/ui/draft/FiguresDraftUIModels.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(IFiguresPurchasesMenuUIService, FiguresPurchasesMenuUIService);

DESCRIBE(FiguresPurchasesMenuUIModel) {
    INJECT(_container);
}

Ref<IFiguresDraftWidgetsPoolModel> FiguresPurchasesMenuUIModel::DraftModel() const {
    // Makes a model on each call, so a caller that needs the same one twice has to keep it.
    return _container->Create<FiguresDraftWidgetsPoolModel>();
}

DESCRIBE(FiguresPurchasesMenuUIService) {
    INJECT(_container);
}

Ref<IFiguresPurchasesMenuUIModel> FiguresPurchasesMenuUIService::GetMenuUIModel() const {
    return _container->Create<FiguresPurchasesMenuUIModel>();
}

} // namespace game
