/*
 * Turns a generator's bonus into an icon, a value and a description, and puts them into a row. The
 * model reads the bonus each time it is asked, so a refresh of the row picks up a changed value.
 */
#include "game/park/ui/ride/PremiumRideBonusWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/generators/bonuses/GeneratorBonusModel.h"

namespace game {

DESCRIBE(PremiumRideBonusWidgetUIModel) {
    INJECT(_assetProvider);
}

PremiumRideBonusWidgetUIModel::PremiumRideBonusWidgetUIModel(const Ref<GeneratorBonusModel>& bonus) : _bonus(bonus) {}

Ref<Sprite> PremiumRideBonusWidgetUIModel::BonusIcon() const {
    return _assetProvider->ProvideResourceByName(_bonus->Icon());
}

std::string PremiumRideBonusWidgetUIModel::BonusValueText() const {
    // The value is a fraction and is shown as a percentage with at most two decimals: 0.25 gives
    // "25%" and 0.125 gives "12.5%". The operator in front depends on the bonus's id.
    return BonusesConstants::GetOperator(_bonus->ID()) + Format("{0:0.##}%", _bonus->Value() * 100);
}

std::string PremiumRideBonusWidgetUIModel::BonusDesc() const {
    // The translated text is itself a format, and the finished value text, sign and percent
    // included, goes into it.
    return Format(Localization::Get(_bonus->LocalizationKey() + "_DESC", LanguageConstants::SHEET_RESEARCHES),
                  BonusValueText());
}

DESCRIBE(PremiumRideBonusWidget) {
    OPTIONAL_FIELDS(_bonusImage, _bonusValueLabel, _bonusDescLabel);
}

REGISTER(PremiumRideBonusWidgetPool);

void PremiumRideBonusWidget::RefreshInternal() {
    if (_bonusImage) {
        _bonusImage->SetSprite(_model->BonusIcon());
    }
    if (_bonusValueLabel) {
        _bonusValueLabel->SetText(_model->BonusValueText());
    }
    if (_bonusDescLabel) {
        _bonusDescLabel->SetText(_model->BonusDesc());
    }
}

} // namespace game
