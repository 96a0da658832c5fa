#include "engine/input/Gestures.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/rotating_events/RotatingEventEvents.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/selection/SelectSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/popups/WaitingServerResponsePopup.h"

namespace game {
namespace {

/// Answers what the player does and achieves in the park with a sound. What happens at one moment, such as a new ride
/// that also completes a quest, is heard as the greatest of it.
class ParkSounds : public virtual Object {
public:
    static void Describe(Type<ParkSounds>& type);

    void OnInject() override {
        // From the least to the greatest.
        _messageBus->Subscribe<PopUpOpenedEvent>({this, &ParkSounds::OnPopupOpened});
        _sounds.Add("ui_open_popup");
        PlayOn<HireEmployeeEvent, QueueExpandedEvent, CheckoutSecurityHiredEvent, ParkingCamerasBought,
               ParkingSecurityBought>("purchase");
        PlayOn<ProductUpgradedEvent, SpeedLevelUpEvent, ParkingUpgradedEvent, ParkingMarketingUpgradedEvent>("upgrade");
        PlayOn<PermanentResearchUpgradeClickedEvent>("level_up");
        PlayOn<ShopBuildEvent>("unlock");
        _questSystem->SetListener({this, [this, rank = _sounds.Count()] { Play(rank); }});
        PlayOn<RotatingEventQuestCompletedEvent>("quest_complete");

        // This comes before the building's own answer to the tap, while it can still be asked for.
        Gestures::Current().simpleTap.Add({this, &ParkSounds::OnTap});
    }

private:
    /// A held button buys many levels a second.
    static constexpr double ShortestGapSeconds = 0.3;
    static constexpr int Silence = -1;
    static constexpr int PopupRank = 0;

    template <class... Events>
    void PlayOn(const char* sound) {
        (_messageBus->Subscribe<Events>({this, [this, rank = _sounds.Count()] { Play(rank); }}), ...);
        _sounds.Add(sound);
    }

    void Play(int rank) {
        _greatest = std::max(_greatest, rank);
        if (!_moment.IsRunning()) {
            _moment = StartRoutine(*this, PlayGreatest());
        }
    }

    Routine PlayGreatest() {
        co_await NextFrame();
        while (_greatest != Silence) {
            _audioSystem->Play(_sounds[std::exchange(_greatest, Silence)]);
            co_await Seconds(ShortestGapSeconds);
        }
    }

    void OnPopupOpened(const PopUpOpenedEvent& event) {
        if (!event.Popup.As<WaitingServerResponsePopup>()) {
            Play(PopupRank);
        }
    }

    void OnTap(const Gesture& tap) {
        if (!tap.isOverUI && _selectSystem->IsAcceptingTaps() && _selectSystem->FindAt(tap.position)) {
            _audioSystem->Play(Sounds::Click);
        }
    }

    Inject<AudioSystem> _audioSystem;
    Inject<IMessageBus> _messageBus;
    Inject<MarketQuestSystem> _questSystem;
    Inject<SelectSystem> _selectSystem;
    List<std::string> _sounds;
    int _greatest = Silence;
    RoutineHandle _moment;
};

DESCRIBE(ParkSounds) {
    INJECT(_audioSystem, _messageBus, _questSystem, _selectSystem);
}

const bool IsBound = UIServices::Add([](Container& container) { container.Bind<ParkSounds>().Eager(); });

} // namespace
} // namespace game
