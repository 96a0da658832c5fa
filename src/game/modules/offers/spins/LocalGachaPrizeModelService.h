#pragma once

#include "game/server/GachaPrizesModel.h"

namespace game::modules {

/// Adds the prizes that the park keeps itself.
class LocalGachaPrizeModelService : public virtual Object {
public:
    /// Saves afterwards.
    void AddLocalPrizes(const List<Ref<GachaPrizesModel>>& prizes, const List<std::string>& context);
};

} // namespace game::modules
