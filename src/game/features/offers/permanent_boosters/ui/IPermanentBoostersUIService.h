#pragma once

#include "game/Game.h"

namespace game {

/// Says which permanent booster to offer.
class IPermanentBoostersMultiPurposeWidgetUIModel : public virtual Object {
public:
    enum class eState { NO_ADS, QUALITY_SEAL, SHOP };

    virtual eState State() const = 0;
};
ENUM_NAMES(IPermanentBoostersMultiPurposeWidgetUIModel::eState, NO_ADS, QUALITY_SEAL, SHOP);

/// Serves the widget that offers the permanent boosters.
class IPermanentBoostersUIService : public virtual Object {
public:
    virtual Ref<IPermanentBoostersMultiPurposeWidgetUIModel> GetUIModel() const = 0;
};

} // namespace game
