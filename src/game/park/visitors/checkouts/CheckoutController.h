#pragma once

#include "game/park/generators/controllers/GeneratorControllerBase.h"

namespace engine {
class AudioPlayer;
}

namespace game {

class AudioSystem;
class GeneratorModelCommon;
class IBonusesSystem;
class TutorialSystem;

/// Drives one entrance, which serves its queue a visitor at a time and charges each the entrance ticket.
class CheckoutController : public GeneratorControllerBase {
public:
    /// Levels that can be bought at once, and their price.
    struct LevelsAndCost {
        int levels = 0;
        double cost = 0;
    };

    static void Describe(Type<CheckoutController>& type);

    void Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) override;
    void Tick(float deltaTime) override;

    const Ref<GeneratorModelCommon>& Model() const { return _commonModel; }

    /// It is built, and its queue has room.
    bool CanPlaceNew() const;
    int GetQueueSize() const;
    void Place(const Ref<IPeopleController>& visitor);

    /// The same without the walk.
    void SetPeopleOnQueue(const Ref<IPeopleController>& visitor);

    /// The zero vector for one who is not in the queue.
    Vec3 GetPositionInQueue(int peopleId) const;

    /// Without the boosters, which the park adds as it is paid.
    double GetTicketCost() const;
    double GetEntranceTicketBonusPrice() const;
    double GetEntranceTicketPrice() const { return GetTicketCost() + GetEntranceTicketBonusPrice(); }
    LevelsAndCost GetLevelsAndCostForLevelingUp(int levels) const;

protected:
    void OnBoostStarted() override;

private:
    enum class Phase { IDLE, PROCESSING };

    void StartProcessing();
    void TickProcessing(float deltaTime);
    void EndProcessing();
    float CalculateProcessingDuration() const;
    void RefreshQueue();
    void PlayPaySound();

    Inject<AudioSystem> _audioSystem;
    Inject<IBonusesSystem> _bonusesSystem;
    Inject<TutorialSystem> _tutorialSystem;

    Vec3 displacementQueue{}; ///< From one place of the queue to the next.

    Ref<GeneratorModelCommon> _commonModel;
    Ref<AudioPlayer> _audio;
    Phase _phase = Phase::IDLE;

    // In seconds.
    float processingTimeLeft = 0;
    float _processingDuration = 0;
    float _timeToRefreshWidget = 0;
};

} // namespace game
