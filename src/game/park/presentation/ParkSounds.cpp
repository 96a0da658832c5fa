#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/UIServices.h"

namespace game {
namespace {

/// Answers what the player achieves in the park with a sound.
class ParkSounds : public virtual Object {
public:
    static void Describe(Type<ParkSounds>& type);

    void OnInject() override {
        PlayOn<ProductUpgradedEvent, SpeedLevelUpEvent, ParkingUpgradedEvent, ParkingMarketingUpgradedEvent>("upgrade");
        PlayOn<HireEmployeeEvent, QueueExpandedEvent, CheckoutSecurityHiredEvent, ParkingCamerasBought,
               ParkingSecurityBought>("purchase");
        PlayOn<PermanentResearchUpgradeClickedEvent>("level_up");
        PlayOn<ShopBuildEvent>("unlock");
        PlayOn<EvolutionTutorialFinishedEvent>("fanfare");
        PlayOn<PopUpOpenedEvent>("ui_open_popup");
        _questSystem->SetListener({this, [this] { Play("quest_complete"); }});
    }

private:
    /// A held button buys many levels a second.
    static constexpr double ShortestGapSeconds = 0.3;

    template <class... Events>
    void PlayOn(const char* sound) {
        (_messageBus->Subscribe<Events>({this, [this, sound] { Play(sound); }}), ...);
    }

    void Play(const std::string& sound) {
        if (double& nextTime = _nextTimes.GetOrAdd(sound); Time::SinceStart() >= nextTime) {
            nextTime = Time::SinceStart() + ShortestGapSeconds;
            _audioSystem->Play(sound);
        }
    }

    Inject<AudioSystem> _audioSystem;
    Inject<IMessageBus> _messageBus;
    Inject<MarketQuestSystem> _questSystem;
    Map<std::string, double> _nextTimes;
};

DESCRIBE(ParkSounds) {
    INJECT(_audioSystem, _messageBus, _questSystem);
}

const bool IsBound = UIServices::Add([](Container& container) { container.Bind<ParkSounds>().Eager(); });

} // namespace
} // namespace game
