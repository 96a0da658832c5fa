#pragma once

#include "drive/library/ParkProbe.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/variables/GameVariableModel.h"
#include "game/features/managers_event/IManagersEventsService.h"
#include "game/features/managers_event/ManagersEventsAvailabilityService.h"

namespace support {

/// Switches managers events on in the running park, which no player can do. A restart switches them off again.
inline game::IManagersEventsService& AllowManagersEvents() {
    class Available : public game::IManagersEventsAvailabilityService {
    public:
        bool IsAvailable() const override { return true; }
    };

    engine::Container& park = drive::ParkProbe::ParkContainer();
    park.Resolve<game::IGameDynamicModel>()->GetGameVariables().At("arcade_center_evolution")->Value = "0";
    park.Unbind<game::IManagersEventsAvailabilityService>();
    park.Bind<game::IManagersEventsAvailabilityService>().To<Available>();
    const auto service = park.Resolve<game::IManagersEventsService>();
    park.InjectInto(*service);
    return *service;
}

} // namespace support
