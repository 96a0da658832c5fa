#pragma once

#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopupUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestNewManagerPackOfferPopupUIModel : public NewManagerPackOfferPopupUIModel {};

} // namespace game
