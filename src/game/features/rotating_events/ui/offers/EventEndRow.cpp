#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/rotating_events/RotatingEventsService.h"

namespace game {

/// Says when the event ends, beside what is sold for the rest of it.
class EventEndRow : public Component {
public:
    static void Describe(Type<EventEndRow>& type) {
        INJECT(_rotatingEventsService);
        FIELDS(_timeLeftLabel);
    }

private:
    void OnEnable() override { OnUpdate(); }

    void OnUpdate() override {
        if (_rotatingEventsService->hasEvent()) {
            _timeLeftLabel->SetText(
                ToCountdown(std::max(_rotatingEventsService->eventController()->timeToFinish(), 0)));
        }
    }

    Inject<RotatingEventsService> _rotatingEventsService;
    Ref<Label> _timeLeftLabel;
};
REGISTER(EventEndRow);

} // namespace game
