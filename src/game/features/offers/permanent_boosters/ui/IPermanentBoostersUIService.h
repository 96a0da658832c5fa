#pragma once

#include "game/Game.h"

namespace game {

/// Says which permanent booster to offer.
class IPermanentBoostersMultiPurposeWidgetUIModel : public virtual Object {};

/// Serves the widget that offers the permanent boosters.
class IPermanentBoostersUIService : public virtual Object {
public:
    virtual Ref<IPermanentBoostersMultiPurposeWidgetUIModel> GetUIModel() const = 0;
};

} // namespace game
