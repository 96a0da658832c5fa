/*
 * Serves the menus with figure models, research ids, upgrade checks and the marks for new levels.
 * Questions about progress join the fixed record with the player's record at the moment of the
 * call. For the marks it keeps the level last seen for each research: Initialize fills that map,
 * the HasNew and AnyNew questions compare against it, and the Update calls bring it up to date.
 * Initialize must run before those questions mean anything.
 */
#include "game/features/figures/ui/EpicResearchesUIService.h"

#include "engine/core/locale/Localization.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/EpicResearchWidgetUIModel.h"
#include "game/features/figures/ui/FigureEpicResearchUIModel.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/currencies/eResource.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/ui/effects/FigureWidget.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

void EpicResearchesUIInstaller::InstallBindings(Container& container) {
    container.Bind<IEpicResearchesUIService>().To<EpicResearchesUIService>();
}

DESCRIBE(EpicResearchesUIService) {
    INJECT(_container, _dynamicModel, _conversorsUseCases, _resourcesUIService, _premiumResearchSystem);
}

void EpicResearchesUIService::Initialize() {
    // Drops the levels of an earlier run first, then takes the present ones as seen, so that
    // nothing is marked new at the start.
    researchLevelsChecked.Clear();
    MarkAsSeen(_premiumResearchSystem->GetResearchesTemplateIds());
}

Ref<IFigureUIModel> EpicResearchesUIService::GetFigureUIModel(const std::string& researchId) const {
    return _container->Create<FigureEpicResearchUIModel>(_premiumResearchSystem->GetResearchStaticModel(researchId));
}

Ref<IEpicResearchWidgetUIModel>
EpicResearchesUIService::GetEpicResearchWidgetUIModel(const std::string& researchId) const {
    // Created through the container so that the model gets its injections, and with them its
    // research record.
    return _container->Create<EpicResearchWidgetUIModel>(researchId);
}

List<std::string> EpicResearchesUIService::GetResearchIDsByType(eResearchType type) const {
    return _premiumResearchSystem->GetResearchTemplatesIDsByType(type);
}

List<std::string> EpicResearchesUIService::GetResearchIDsByCategory(eResearchCategory category,
                                                                    const std::string& shopId) const {
    return _premiumResearchSystem->GetResearchTemplatesIDsByCategory(category, shopId);
}

std::string EpicResearchesUIService::GetBonusName(const std::string& researchId) const {
    const eResearchType type = _premiumResearchSystem->GetResearchStaticModel(researchId)->Type();
    // The text depends on the type alone, so researches of one type share a bonus name.
    return Localization::Get(EnumName(type) + "_SIMPLE_DESC", LanguageConstants::SHEET_RESEARCHES);
}

int EpicResearchesUIService::GetTokensLeftToLevelUp(const std::string& researchId) const {
    return ProgressOf(researchId).TokensLeft();
}

bool EpicResearchesUIService::CanUpgradePremiumResearch(const std::string& researchId) const {
    const ResearchProgress progress = ProgressOf(researchId);
    // Leaves before any price is asked for, since a maxed research has no next level to buy.
    if (progress.isMaxed) {
        return false;
    }
    // Prices only the missing tokens: with 10 needed and 7 owned, the gems for 3 have to be there.
    const int price = _conversorsUseCases->CalculatePremiumResearchConvertPrize(researchId, progress.TokensLeft());
    return _resourcesUIService->HasEnoughResource(eResource::GEMS, price);
}

bool EpicResearchesUIService::HasNewLevelToCheck(const std::string& researchId) const {
    // Any difference counts, not only a rise. Seen at level 2 and now at 3, a research stays new
    // until an Update call stores the 3.
    return LevelOf(researchId) != researchLevelsChecked.GetOr(researchId);
}

bool EpicResearchesUIService::AnyNewLevelsToCheck(eResearchType type) const {
    return AnyNewLevels(GetResearchIDsByType(type));
}

bool EpicResearchesUIService::AnyNewLevelsToCheck(eResearchCategory category, const std::string& generatorId) const {
    return AnyNewLevels(GetResearchIDsByCategory(category, generatorId));
}

void EpicResearchesUIService::UpdateResearchLevelsChecks(eResearchType type) {
    // Marks the same ids that AnyNewLevelsToCheck asks about for this type, so that question turns
    // false right after.
    MarkAsSeen(GetResearchIDsByType(type));
}

void EpicResearchesUIService::UpdateResearchLevelsChecks(eResearchCategory category, const std::string& generatorId) {
    MarkAsSeen(GetResearchIDsByCategory(category, generatorId));
}

ResearchProgress EpicResearchesUIService::ProgressOf(const std::string& researchId) const {
    return {*_premiumResearchSystem->GetResearchStaticModel(researchId), _dynamicModel->GetPremiumResearch(researchId)};
}

int EpicResearchesUIService::LevelOf(const std::string& researchId) const {
    const Ref<PremiumResearchDynamicModel> owned = _dynamicModel->GetPremiumResearch(researchId);
    // A research that the player does not own has no record and counts as level 0.
    return owned ? owned->level : 0;
}

bool EpicResearchesUIService::AnyNewLevels(const List<std::string>& researchIds) const {
    // Stops at the first research with a new level.
    return researchIds.Any([this](const std::string& id) { return HasNewLevelToCheck(id); });
}

void EpicResearchesUIService::MarkAsSeen(const List<std::string>& researchIds) {
    for (const std::string& id : researchIds) {
        // Researches not yet owned are stored as 0, so gaining one at level 1 shows up as new.
        researchLevelsChecked.Set(id, LevelOf(id));
    }
}

} // namespace game
