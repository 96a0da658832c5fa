#pragma once

#include "game/base/services/ads/AdInfo.h"

namespace game {

/// Reports what an ad of any format has earned to the analytics and the attribution.
class AdRevenueEventsService : public virtual Object {
public:
    void LogRevenueEvents(const AdInfo& ad) const;
};

} // namespace game
