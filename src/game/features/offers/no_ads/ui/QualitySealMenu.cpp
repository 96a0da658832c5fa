/*
 * Shows the seal's offer dressed for the island the player is on. Each refresh lets TimedOfferMenu
 * update the timer, fills in the research view, and then picks a theme for the background, the
 * description and the permanent label.
 */
#include "game/features/offers/no_ads/ui/QualitySealMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/figures/ui/EpicResearchView.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/no_ads/TimedOfferController.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(QualitySealMenu::QualitySealTheme) {
    FIELDS(descriptionKey, background, isPremanent);
}

DESCRIBE(QualitySealMenu) {
    INJECT(_qualitySealController);
    FIELDS(_epicResearchView, _descriptionLabel, _permanentLabel, _themes);
}

void QualitySealMenu::Refresh() {
    TimedOfferMenu::Refresh();
    SetResearch(*_epicResearchView);

    const QualitySealTheme& theme = _themes.At(ThemeKey());
    for (const auto& [islandId, other] : _themes) {
        // Compares the backgrounds and not the keys, so a node shared by two themes stays on when
        // either is current, whatever the order of the loop.
        other.background->SetActive(other.background == theme.background);
    }
    _permanentLabel->SetActive(theme.isPremanent);
    _descriptionLabel->SetText(Localization::Get(theme.descriptionKey));
}

const TimedOfferController& QualitySealMenu::Offer() const {
    return *_qualitySealController;
}

void QualitySealMenu::InitializeInternal() {
    TimedOfferMenu::InitializeInternal();
    context = {"QUALITY_SEAL"};
}

std::string QualitySealMenu::ThemeKey() const {
    const std::string islandId = UiSystem->GetCurrentIslandId();
    // Refresh looks up whatever this returns, so the themes must hold an entry for the main
    // island.
    return _themes.Contains(islandId) ? islandId : GameplaySystem::MAIN_ISLAND_ID;
}

} // namespace game
