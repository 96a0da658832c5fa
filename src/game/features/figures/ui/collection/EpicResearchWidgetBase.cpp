/*
 * Joins two records of a figure: the static model that describes it, and the player's own, which
 * is empty while there is none. SetResearch looks up both, and RefreshVisuals then picks the
 * colours by whether the player's record exists and fills in the labels, icon and progress.
 * Derived widgets extend these steps through the virtual methods. Taking up records does not
 * redraw, so a caller follows SetResearch or RefreshModels with RefreshVisuals.
 */
#include "game/features/figures/ui/collection/EpicResearchWidgetBase.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/progress/Progress.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/ui/widgets/stats/StarsLevelWidget.h"

namespace game {

DESCRIBE(EpicResearchWidgetBase) {
    INJECT(_colorLibrary, _marketSystem, _premiumResearchSystem, _assetProvider, _marketGameDynamicModel);
    FIELDS(_levelCircle, _bonusLabel, _levelValueLabel, _progressLabel, _titleLabel, _bonusIcon, _slider, _sliderSetup,
           _starsSetup, _starsWidget);
}

void EpicResearchWidgetBase::SetResearch(const std::string& id) {
    _dynamicModel = _marketGameDynamicModel->GetPremiumResearch(id);
    // The player's record names its template; without a record, the id itself is taken as the
    // template's.
    SetStaticModel(_dynamicModel ? _dynamicModel->templateId : id);
}

// Leaves the player's record as it was. If the template is unknown, _staticModel ends up empty,
// and RefreshModels and RefreshVisuals then do nothing until another research is set.
void EpicResearchWidgetBase::SetStaticModel(const std::string& templateId) {
    _staticModel = _premiumResearchSystem->GetResearchStaticModel(templateId);
    if (!_staticModel) {
        Debug::LogError("Static research doesn't exist: " + templateId);
        return;
    }
    SetStaticModelInternal();
}

// Looks the figure up again by its static id, so a record that the player has gained since is
// found. SetStaticModelInternal runs again too.
void EpicResearchWidgetBase::RefreshModels() {
    if (_staticModel) {
        SetResearch(_staticModel->id);
    }
}

void EpicResearchWidgetBase::RefreshVisuals() {
    if (!_staticModel) {
        return;
    }
    if (_dynamicModel) {
        SetColorsAsPurchased();
    } else {
        SetColorsAsNotPurchased();
    }
    // Comes after the colours, so a colour that an override of RefreshData sets is the one that
    // stays.
    RefreshData();
}

void EpicResearchWidgetBase::RefreshData() {
    RefreshProgress();
    _levelValueLabel->SetText(std::to_string(Progress().level));
    _levelCircle->SetColor(_colorLibrary->GetAssociatedColor(_dynamicModel ? "UnlockedLevelCircleCollection"
                                                                           : "LockedLevelCircleCollection"));
    // The text keys are in upper case: an id of "car_a" is looked up as "CAR_A".
    _titleLabel->SetText(Localization::Get(ToUpper(_staticModel->id), LanguageConstants::SHEET_RESEARCHES));
    _bonusIcon->SetSprite(_assetProvider->ProvideResourceByName(_staticModel->bonus_icon));
}

// Stars and slider exclude each other, and only the one that is switched on gets new values.
void EpicResearchWidgetBase::RefreshProgress() {
    const ResearchProgress progress = Progress();
    _starsSetup->SetActive(_staticModel->starsProgress);
    _sliderSetup->SetActive(!_staticModel->starsProgress);
    if (_staticModel->starsProgress) {
        _starsWidget->UpdateWidget(*_assetProvider, _staticModel->max_level, progress.level);
    } else {
        _slider->SetValue(progress.Fraction());
        _progressLabel->SetText(progress.Formatted());
    }
}

void EpicResearchWidgetBase::SetColorsAsNotPurchased() {
    _bonusLabel->SetColor(_colorLibrary->GetAssociatedColor("EpicResearchWidgetBonusColorNotPurchased"));
}

void EpicResearchWidgetBase::SetColorsAsPurchased() {
    _bonusLabel->SetColor(_colorLibrary->GetAssociatedColor("EpicResearchWidgetBonusColorPurchased"));
}

} // namespace game
