// Not built yet: the HUD's buttons for offers. They are empty.

#include "game/ui/shop/offers/HudOfferWidgets.h"

namespace game::ui {

REGISTER(ClientSaleButtonsContainer);
REGISTER(NoAdsMainMenuWidget);
REGISTER(QualitySealMainMenuWidget);
REGISTER(GeneralManagerMainMenuWidget);
REGISTER(NoAdsQualitySealComboMainMenuWidget);
REGISTER(NoAdsManagerWidget);
REGISTER(PermanentBoostWidget);

} // namespace game::ui
