/*
 * Titles one shelf and decides whether it shows. SetResearchGroup only stores the values, so
 * RefreshVisuals has to follow it before the shelf changes.
 */
#include "game/features/figures/ui/collection/EpicResearchGroupWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(EpicResearchGroupWidget) {
    INJECT(_marketSystem);
    FIELDS(_titleLabel, _researchesWidgetParent);
}

void EpicResearchGroupWidget::SetResearchGroup(const std::string& id, bool hasShopAssociated, int categoryIndex) {
    _groupId = id;
    _hasShopAssociated = hasShopAssociated;
    _categoryIndex = categoryIndex;
}

void EpicResearchGroupWidget::RefreshVisuals() {
    _titleLabel->SetText(Localization::Get(_groupId, LanguageConstants::SHEET_SHOPS));
    // The group id doubles as the shop's id here. A shelf without a shop, or the events shelf,
    // shows without asking the market.
    GetNode().SetActive(!_hasShopAssociated || _groupId == EVENTS_CATEGORY ||
                        _marketSystem->HasShopBeenBuilded(_groupId));
}

} // namespace game
