/*
 * Binds a weekday events system that has no events. Find returns an empty list without calling the
 * filter, so a loop over the result runs zero times.
 */
#include "game/events/weekday/IWeekdayEventsSystem.h"

namespace game::events {

namespace {

class PendingWeekdayEventsSystem : public IWeekdayEventsSystem {
public:
    List<Ref<IWeekdayEventController>>
    Find(const std::function<bool(const IWeekdayEventController&)>& filter) const override {
        return {};
    }
};

} // namespace

void WeekdayEventsModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IWeekdayEventsSystem>().To<PendingWeekdayEventsSystem>();
}

} // namespace game::events
