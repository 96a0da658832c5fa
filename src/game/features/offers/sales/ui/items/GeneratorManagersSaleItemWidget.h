/*
 * Declares a sale tile for managers that overrides how its data is shown, with an injected service
 * for their UI and a text key for its title.
 */
#pragma once

#include "game/Game.h"
#include "game/features/offers/sales/ui/items/SaleItemWidget.h"

namespace game {

class IGeneratorManagersUIService;

/// Cards of a ride's manager.
class GeneratorManagersSaleItemWidget : public SaleItemWidget {
public:
    static constexpr const char* KEY_TITLE_FORMAT = "UI_GENERATOR_MANAGER_SALE_ITEM_TITLE_FORMAT";

    static void Describe(Type<GeneratorManagersSaleItemWidget>& type);

private:
    void SetDataInternal() override;

    Inject<IGeneratorManagersUIService> _managersUIService;
};

} // namespace game
