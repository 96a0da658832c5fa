/*
 * Answers what a figure's card asks, from three sources: the fixed research record, the player's
 * record and the UI service. The fixed record is looked up once on injection, while progress is
 * rebuilt at each question, so a model that is kept still gives current values. Ride name and icon
 * both go through GeneratorId, which settles whether there is a ride at all.
 */
#include "game/features/figures/ui/EpicResearchWidgetUIModel.h"

#include "engine/core/locale/Culture.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/progress/Progress.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/ui/effects/FigureWidget.h"

namespace game {

DESCRIBE(EpicResearchWidgetUIModel) {
    INJECT(_marketSystem, _dynamicModel, _epicResearchesUIService, _assetProvider, _premiumResearchSystem);
}

// The lookup has to wait for injection, because the constructor has only the id and no systems
// yet.
void EpicResearchWidgetUIModel::OnInject() {
    _research = _premiumResearchSystem->GetResearchStaticModel(_id);
}

IEpicResearchWidgetUIModel::eRideFigureWidgetState EpicResearchWidgetUIModel::State() const {
    return _premiumResearchSystem->IsResearchActive(_id) ? eRideFigureWidgetState::UNLOCKED
                                                         : eRideFigureWidgetState::LOCKED;
}

Ref<IFigureUIModel> EpicResearchWidgetUIModel::FigureUIModel() const {
    return _epicResearchesUIService->GetFigureUIModel(_id);
}

std::string EpicResearchWidgetUIModel::NameLocalized() const {
    // The text keys are the ids in upper case.
    return Localization::Get(ToUpper(_id), LanguageConstants::SHEET_RESEARCHES);
}

std::string EpicResearchWidgetUIModel::LevelFormatted() const {
    return Localization::GetFormatted("UI_ISLAND_LEVEL", Progress().level);
}

Ref<Sprite> EpicResearchWidgetUIModel::BonusIcon() const {
    return _assetProvider->ProvideResourceByName(_research->bonus_icon);
}

std::string EpicResearchWidgetUIModel::BonusName() const {
    return _epicResearchesUIService->GetBonusName(_id);
}

std::string EpicResearchWidgetUIModel::BonusFormatted() const {
    // The bonus is worked out for ShownLevel, whereas the level text uses the plain level.
    return _research->GetBonusValueFormatted(Progress().ShownLevel());
}

std::string EpicResearchWidgetUIModel::GeneratorName() const {
    const std::string id = GeneratorId();
    // An empty id means the whole park, which has a label of its own in place of a ride's name.
    return ToUpperInvariant(id.empty() ? Localization::Get(PARK_IMPROVEMENT_LABEL_KEY)
                                       : Localization::Get(id, LanguageConstants::SHEET_SHOPS));
}

Ref<Sprite> EpicResearchWidgetUIModel::GeneratorIcon() const {
    const std::string id = GeneratorId();
    // The sprite name takes the id in lower case, so "Wheel" would ask for "icon_wheel".
    return id.empty() ? nullptr : _assetProvider->ProvideResourceByName("icon_" + ToLower(id));
}

bool EpicResearchWidgetUIModel::CanLevelUp() const {
    return _epicResearchesUIService->CanUpgradePremiumResearch(_id);
}

ResearchProgress EpicResearchWidgetUIModel::Progress() const {
    return {*_research, _dynamicModel->GetPremiumResearch(_id)};
}

std::string EpicResearchWidgetUIModel::GeneratorId() const {
    const std::string id = _marketSystem->GetGeneratorIdOnIsland(_research->shop);
    // Folds "none" into the empty string, so that callers have a single case to test.
    return id == "none" ? std::string() : id;
}

} // namespace game
