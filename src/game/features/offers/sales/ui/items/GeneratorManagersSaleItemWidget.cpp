/*
 * Titles a sale item that grants a generator's manager, with the manager's name looked up by the
 * item's id.
 */
#include "game/features/offers/sales/ui/items/GeneratorManagersSaleItemWidget.h"

#include "engine/core/locale/Localization.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"

namespace game {

DESCRIBE(GeneratorManagersSaleItemWidget) {
    INJECT(_managersUIService);
}

void GeneratorManagersSaleItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    const std::string name = _managersUIService->GetManagerName(_saleItemStaticModel->id);
    // The quantity goes in as the first argument and the name as the second, so translations of
    // the format must follow that numbering.
    ShowTexts(Times(), Localization::GetFormatted(KEY_TITLE_FORMAT, _quantity, name));
}

} // namespace game
