/*
 * Prices and describes a purchase of a figure's tokens with gems, and carries it out once the
 * player confirms. The service has the container create a model for one research id and token
 * amount, and the model asks other services for its figure, cost, icons and texts when they are
 * read. Confirming takes a separate path: the service passes the id and amount to the conversion
 * use case, then refreshes the open menu or shows an error. The shown cost comes from that same
 * use case.
 */
#include "game/features/figures/ui/purchase/PremiumResearchConfirmationMenuUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/EpicResearchWidgetUIModel.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/currencies/eResource.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/effects/FigureWidget.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

BIND_UI_SERVICE(IPremiumResearchConfirmationMenuUIService, PremiumResearchConfirmationMenuUIService);

DESCRIBE(PremiumResearchConfirmationMenuUIModel) {
    INJECT(_epicResearchesUIService, _resourcesUIService, _conversorsUseCases, _assetProvider, _dynamicModel,
           _premiumResearchSystem);
}

// The lookup needs an injected system, so it waits for this hook instead of running in the
// constructor. BonusIcon and BonusAfter read through the result, so the id has to belong to a
// known research.
void PremiumResearchConfirmationMenuUIModel::OnInject() {
    _research = _premiumResearchSystem->GetResearchStaticModel(_researchId);
}

Ref<IFigureUIModel> PremiumResearchConfirmationMenuUIModel::FigureModel() const {
    return _epicResearchesUIService->GetFigureUIModel(_researchId);
}

Ref<IResourceUIModel> PremiumResearchConfirmationMenuUIModel::Cost() const {
    // Calculated on each call for the whole token amount, not per token.
    const int price = _conversorsUseCases->CalculatePremiumResearchConvertPrize(_researchId, _tokensAmount);
    return _resourcesUIService->GetResourceUIModel(eResource::GEMS, price);
}

Ref<Sprite> PremiumResearchConfirmationMenuUIModel::BonusIcon() const {
    return _assetProvider->ProvideResourceByName(_research->bonus_icon);
}

std::string PremiumResearchConfirmationMenuUIModel::BonusName() const {
    return _epicResearchesUIService->GetBonusName(_researchId);
}

bool PremiumResearchConfirmationMenuUIModel::LevelUp() const {
    // Reaching the remainder exactly is enough: with 5 tokens left, buying 5 completes the level
    // and buying 4 does not.
    return _tokensAmount >= _epicResearchesUIService->GetTokensLeftToLevelUp(_researchId);
}

Ref<Sprite> PremiumResearchConfirmationMenuUIModel::GeneratorIcon() const {
    return _epicResearchesUIService->GetEpicResearchWidgetUIModel(_researchId)->GeneratorIcon();
}

std::string PremiumResearchConfirmationMenuUIModel::BonusAfter(int moreLevels) const {
    const Ref<PremiumResearchDynamicModel> owned = _dynamicModel->GetPremiumResearch(_researchId);
    // The level is capped at max_level: with a maximum of 5, an owned level 4 plus 1 gives 5, and
    // level 5 plus 1 stays at 5. A research that the player does not own yet is shown at level 1,
    // whatever moreLevels is.
    return _research->GetBonusValueFormatted(owned ? std::min(owned->level + moreLevels, _research->max_level) : 1);
}

DESCRIBE(PremiumResearchConfirmationMenuUIService) {
    INJECT(_container, _conversorsUseCases, _uiSystem);
}

Ref<IPremiumResearchConfirmationMenuUIModel>
PremiumResearchConfirmationMenuUIService::GetMenuUIModel(const std::string& premiumResearchId, int tokensAmount) const {
    return _container->Create<PremiumResearchConfirmationMenuUIModel>(premiumResearchId, tokensAmount);
}

void PremiumResearchConfirmationMenuUIService::LevelUpPremiumResearch(const std::string& premiumResearchId,
                                                                      int tokenAmount, const Action<bool>& onLevelUp) {
    // The callback is captured by value because the answer can arrive after this method has
    // returned. The caller hears it first, before the popup or the refresh.
    const auto onAnswer = [this, onLevelUp](bool isBought) {
        onLevelUp(isBought);
        if (!isBought) {
            _uiSystem->Popups->ShowErrorPopup();
        } else if (const Ref<MarketMenu> menu = _uiSystem->CurrentMenu()) {
            // Redraws the menu after the purchase. Without a current menu there is nothing to
            // redraw, and the purchase stands all the same.
            menu->Refresh();
        }
    };
    _conversorsUseCases->ConvertPremiumResearch(premiumResearchId, tokenAmount, {this, onAnswer});
}

} // namespace game
