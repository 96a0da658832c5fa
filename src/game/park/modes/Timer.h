#pragma once

#include "game/ui/widgets/base/DisplayerBase.h"

namespace engine {
class Label;
}
namespace game {

class IMessageBus;
class IParkModesSystem;
class MarketModel;

namespace modes {

/// A label with the park's mode and the time that it has been running, refreshed every second.
class Timer : public DisplayerBase<MarketModel> {
public:
    static void Describe(Type<Timer>& type);

    void Refresh() override;

protected:
    void ShowInternal(const Ref<MarketModel>& element) override {}
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;

private:
    void OnSecondElapsedEvent() { Refresh(); }

    Inject<IMessageBus> _messageBus;
    Inject<IParkModesSystem> _parkModesSystem;
    Ref<Label> _label;
};

} // namespace modes

} // namespace game
