/*
 * Wraps a figure's widget as a list entry and remembers whether the figure is owned. The answer is
 * looked up in RefreshVisuals and cached, so IsResearchActive is only as fresh as the last call;
 * the premium car entry switches its parts by it.
 */
#include "game/features/figures/ui/collection/EpicResearchMenuWidget.h"

#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/collection/EpicResearchWidget.h"

namespace game {

DESCRIBE(EpicResearchMenuWidget) {
    INJECT(_premiumResearchSystem);
    PARTS(_researchWidget);
}

void EpicResearchMenuWidget::SetResearchData(const std::string& id) {
    _researchID = id;
    _researchWidget->SetResearch(id);
    // Needs the new id in place. The call is virtual, so a premium car entry also switches its
    // backgrounds here.
    RefreshVisuals();
}

void EpicResearchMenuWidget::RefreshResearch() {
    // Records come first, since the drawing reads them.
    _researchWidget->RefreshModels();
    _researchWidget->RefreshVisuals();
}

void EpicResearchMenuWidget::RefreshVisuals() {
    _isResearchActive = _premiumResearchSystem->HasPremiumResearch(_researchID);
}

DESCRIBE(PremiumCarMenuWidget) {
    FIELDS(_lockedBackground, _unlockedBackground, _bonusTab);
    OPTIONAL_FIELDS(_levelLabel, _lockedTab);
}

void PremiumCarMenuWidget::RefreshVisuals() {
    // The base call updates the ownership that is read next.
    EpicResearchMenuWidget::RefreshVisuals();
    const bool isOwned = IsResearchActive();
    _unlockedBackground->SetActive(isOwned);
    _bonusTab->SetActive(isOwned);
    _lockedBackground->SetActive(!isOwned);
    if (_levelLabel) {
        _levelLabel->SetActive(isOwned);
    }
    if (_lockedTab) {
        _lockedTab->SetActive(!isOwned);
    }
}

} // namespace game
