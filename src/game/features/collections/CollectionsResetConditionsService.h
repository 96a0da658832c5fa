#pragma once

#include "game/Game.h"

namespace game {

class ServerTimeController;

/// When the collections are emptied, in the server's seconds.
class ICollectionsResetConditionsService : public virtual Object {
public:
    virtual int GetCurrentTime() const = 0;
    /// The last second of this month, in UTC.
    virtual int GetNextResetTime() const = 0;
};

class CollectionsResetConditionsService : public ICollectionsResetConditionsService {
public:
    static void Describe(Type<CollectionsResetConditionsService>& type);

    int GetCurrentTime() const override;
    int GetNextResetTime() const override;

private:
    Inject<ServerTimeController> _serverTime;
};

} // namespace game
