#include "game/ui/UIServices.h"

namespace game {

/// Has no operations: nothing that the carnival sells is confirmed first.
class IRotatingEventPurchaseConfirmationDataUIService : public virtual Object {};
class RotatingEventPurchaseConfirmationDataUIService : public IRotatingEventPurchaseConfirmationDataUIService {};

BIND_UI_SERVICE(IRotatingEventPurchaseConfirmationDataUIService, RotatingEventPurchaseConfirmationDataUIService);

} // namespace game
