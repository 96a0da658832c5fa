// Not built yet: the HUD's buttons for offers. They are empty.

#include "game/features/offers/ui/HudOfferWidgets.h"

namespace game {

REGISTER(ClientSaleButtonsContainer);
REGISTER(NoAdsMainMenuWidget);
REGISTER(QualitySealMainMenuWidget);
REGISTER(GeneralManagerMainMenuWidget);
REGISTER(NoAdsQualitySealComboMainMenuWidget);
REGISTER(NoAdsManagerWidget);
REGISTER(PermanentBoostWidget);

} // namespace game
