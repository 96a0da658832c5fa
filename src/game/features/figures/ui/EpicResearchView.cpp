/*
 * Fills two small widgets: one shows a research's icon, amount and description, the other the icon
 * and count of a tier. Both build sprite names or text keys from what they are given and write the
 * results straight to their parts, keeping none of the data.
 */
#include "game/features/figures/ui/EpicResearchView.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(EpicResearchView) {
    INJECT(_assetProvider, _marketSystem);
    FIELDS(_icon);
    OPTIONAL_FIELDS(_amountLabel, _descLabel);
}

void EpicResearchView::RefreshData(const Ref<PremiumResearchStaticModel>& staticModel) {
    if (staticModel) {
        _icon->SetSprite(_assetProvider->ProvideResourceByName(staticModel->icon));
    }
}

// Without a record the icon keeps its earlier sprite, yet the amount is still written: 5 becomes
// "+5".
void EpicResearchView::RefreshData(const Ref<PremiumResearchStaticModel>& staticModel, int amount) {
    RefreshData(staticModel);
    _amountLabel->SetText(fmt::format("+{}", amount));
}

void EpicResearchView::RefreshDescription(const PremiumResearchStaticModel& staticModel) {
    const std::string rideId = _marketSystem->GetGeneratorIdOnIsland(staticModel.shop);
    // An empty id and "none" both mean no ride, and the text then gets an empty name.
    const std::string ride = rideId.empty() || rideId == "none" ? "" : ToLower(Localization::Get(rideId, "SHOPS"));
    const std::string format = Localization::Get(EnumName(staticModel.Type()) + "_DESC", "RESEARCHES");
    // The bonus is stored as a fraction: 0.05 reaches the text as 5.
    _descLabel->SetText(Format(format, staticModel.bonus_per_level * 100, ride));
}

DESCRIBE(EpicResearchTypeWidget) {
    INJECT(_assetProvider, _colorLibrary);
    FIELDS(_icon, _amountLabel);
    OPTIONAL_FIELDS(_titleLabel);
}

void EpicResearchTypeWidget::SetValues(int tier, int amount) {
    // Icon names count tiers from one, while the colour and title keys count from zero: tier 0
    // takes icon_figure_tier_1 but UI_PREMIUM_RESEARCH_TIER_0.
    _icon->SetSprite(_assetProvider->ProvideResourceByName(fmt::format("icon_figure_tier_{}", tier + 1)));
    _amountLabel->SetText(fmt::format("x{}", amount));
    if (_titleLabel) {
        _titleLabel->SetColor(_colorLibrary->GetAssociatedColor(fmt::format("premium_research_widget_tier_{}", tier)));
        _titleLabel->SetText(Localization::Get(fmt::format("UI_PREMIUM_RESEARCH_TIER_{}", tier)));
    }
}

} // namespace game
