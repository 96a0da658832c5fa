/*
 * Fills the popup from a booster's static model and ties it to BoostersSystem: Present holds the
 * booster, and the closing actions dismiss it. Present has to run first, because closing dismisses
 * whatever type it stored last.
 */
#include "game/features/boosters/ui/BoosterVideoPopup.h"

#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/videos/ui/FreeUsesVideoButton.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/park/analytics/MarketAnalytics.h"

namespace game {

DESCRIBE(BoosterVideoPopup) {
    INJECT(_boostersSystem);
    FIELDS(_titleLabel, _descriptionLabel, _bonusIcon);
    OPTIONAL_FIELDS(_icon);
}

void BoosterVideoPopup::Present(BoosterType type) {
    _boosterType = type;
    _boostersSystem->HoldBooster(type);
    // A video button without this component is left as it is; one that has it must learn which
    // booster it stands for.
    if (const auto button = _watchVideoButton->Button().GetComponent<BoosterVideoButton>()) {
        button->SetBoosterType(type);
    }
    _boosterStaticModel = _boostersSystem->GetBoosterStaticModel(type);
    _titleLabel->SetKey(_boosterStaticModel->title_key);
    _descriptionLabel->SetKey(_boosterStaticModel->description_key);
    _bonusIcon->SetSpriteByName(_boosterStaticModel->bonus_icon);
    // An optional field, so a layout may lack this icon.
    if (_icon) {
        _icon->SetSpriteByName(_boosterStaticModel->icon);
    }
}

void BoosterVideoPopup::OnClosePopupActions() {
    _boostersSystem->DismissBooster(_boosterType);
}

} // namespace game
