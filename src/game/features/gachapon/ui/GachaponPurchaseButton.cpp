/*
 * Extends a buy button with the amount the player holds of the resource it costs, coloured by
 * whether the price can be paid.
 */
#include "game/features/gachapon/ui/GachaponPurchaseButton.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(GachaponPurchaseButton) {
    FIELDS(_currentTicketsLabel, _enoughTicketsColor, _notEnoughTicketsColor);
}

void GachaponPurchaseButton::OnResourcesSet() {
    BuyButtonBasic::OnResourcesSet();
    // Without a cost there is no resource to count, and the label keeps its last text and colour.
    if (const Ref<IResourceUIModel> cost = Cost()) {
        _currentTicketsLabel->SetText(
            NumberUtils::ToReadableValue(_resourcesUIService->GetResourceAmount(cost->Resource())));
        _currentTicketsLabel->SetColor(HasResources() ? _enoughTicketsColor : _notEnoughTicketsColor);
    }
}

} // namespace game
