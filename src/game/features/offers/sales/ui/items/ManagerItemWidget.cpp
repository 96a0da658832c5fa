/*
 * Fills a general manager's tile from its sale record: the park picks both the name and the
 * backdrop.
 */
#include "game/features/offers/sales/ui/items/ManagerItemWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"

namespace game {

DESCRIBE(ManagerPerParkInfo) {
    FIELDS(ParkKey, Background);
}

DESCRIBE(ManagerItemWidget) {
    FIELDS(_background, _managersInfo);
}

void ManagerItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    const std::string& park = _saleItemStaticModel->park;
    // Park "lava" gives "UI_DIRECTOR_NAME_LAVA"; the empty first text blanks the figure.
    ShowTexts({}, Localization::Get(MANAGER_TITLE_LABEL_KEY + ToUpper(park)));
    const auto isOfPark = [&](const ManagerPerParkInfo& info) { return info.ParkKey == park; };
    // A park without an entry yields a default one with no sprite, and the current backdrop stays.
    if (const Ref<Sprite> background = _managersInfo.FindOrDefault(isOfPark).Background) {
        _background->SetSprite(background);
    }
}

} // namespace game
