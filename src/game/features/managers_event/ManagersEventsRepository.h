#pragma once

#include "game/Game.h"

namespace game {

class IManagersEventStaticModel;
class MarketGameStaticModel;

/// The table of managers events.
class IManagersEventsRepository : public virtual Object {
public:
    /// The event's own row, or else the default one, or else nothing.
    virtual Ref<IManagersEventStaticModel> GetManagersEventStaticModel(const std::string& eventId) const = 0;
};

class ManagersEventsRepository : public IManagersEventsRepository {
public:
    static void Describe(Type<ManagersEventsRepository>& type);

    static constexpr const char* DEFAULT_KEY = "DEFAULT";

    Ref<IManagersEventStaticModel> GetManagersEventStaticModel(const std::string& eventId) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
