#pragma once

#include "game/features/offers/permanent_boosters/ui/PermanentBoostersUIModels.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestPermanentBoostersMultiPurposeWidgetUIModel : public IPermanentBoostersMultiPurposeWidgetUIModel {
public:
    eState State() const override { return eState::NO_ADS; }
};

} // namespace game
