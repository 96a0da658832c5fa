/*
 * Fills a caption with the multiplier of the current evolution and then plays the rise of the
 * total multiplier. PreShow fetches a model and Refresh draws from it. The total first appears at
 * its old value, and after _updateDelay the brand bonus widget rolls it to the new one.
 */
#include "game/features/world_map/ui/prestige/WorldPrestigeMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/world_map/ui/prestige/BrandBonusPrestigeWidget.h"
#include "game/features/world_map/ui/prestige/WorldPrestigeMenuUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(WorldPrestigeMenu) {
    INJECT(_uiService);
    PARTS(_brandBonusPrestigeWidget);
    FIELDS(_titleLabel, _prestigeMultiplierLabel, _background, _brandBonuses, _updateDelay);
}

// The model must be in place before Refresh, which reads it without a null check.
void WorldPrestigeMenu::PreShow() {
    Model = _uiService->GetMenuUIModel();
    Refresh();
}

// Without a bonus to show, both nodes are switched off and the labels keep their old texts.
void WorldPrestigeMenu::Refresh() {
    _background->SetActive(ShouldShowBrandBonus());
    _brandBonuses->SetActive(ShouldShowBrandBonus());
    if (ShouldShowBrandBonus()) {
        _titleLabel->SetText(
            Localization::Get(Model->IsIslandNew() ? "UI_WORLD_ISLAND_OPENED" : "UI_WORLD_PARK_OPENED"));
        _prestigeMultiplierLabel->SetText(NumberUtils::ToReadableValue(Model->PrestigeMultiplier()));
        RefreshTotalMultiplier();
    }
}

// A multiplier of exactly 1 leaves the income as it is, so it doesn't count as a bonus.
bool WorldPrestigeMenu::ShouldShowBrandBonus() const {
    return Model->PrestigeMultiplier() > 1;
}

void WorldPrestigeMenu::RefreshTotalMultiplier() {
    _brandBonusPrestigeWidget->SetMultiplier(Model->PrevMultiplierAmount());
    // With equal amounts there is nothing to roll, and the value set above stays.
    if (Model->PrevMultiplierAmount() == Model->MultiplierAmount()) {
        return;
    }
    // Reads the amounts when the delay ends, not when it is scheduled.
    const auto roll = [this] {
        _brandBonusPrestigeWidget->PlayBrandBonusUpdate(Model->PrevMultiplierAmount(), Model->MultiplierAmount());
    };
    // The link ties the delayed call to this menu.
    Tweens::After(_updateDelay, {this, roll}).SetLink(*this);
}

} // namespace game
