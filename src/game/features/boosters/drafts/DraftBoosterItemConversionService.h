#pragma once

#include "game/features/boosters/drafts/DraftBoosterPersistentGeneratorService.h"

namespace game {

/// Holds an old save's boosters until the server has made items of them.
class DraftBoosterItemConversionService : public virtual Object {
public:
    std::optional<List<DraftBoosterPersistentModel>> pendingData;
};

} // namespace game
