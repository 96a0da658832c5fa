#pragma once

#include "engine/tween/Tween.h"
#include "game/features/minigames/ducks/DuckGameModel.h"
#include "game/features/minigames/ducks/DuckSlotController.h"
#include "game/features/minigames/ducks/DucksPersistentData.h"

namespace game {

class AudioSystem;
class DuckGameView;
class DuckLineController;
class DuckSettings;
class IDuckActionsPaymentService;
class IDuckColorsService;
class IDucksEventsEmitter;
class SceneObjectPool;

/// The rules of the booth. Each duck hides one colour, and the gun fires one shot of each; the player chooses at whom.
/// Hits stay, and a line with a miss goes on the shelf and is tried again for another ticket.
class DuckGameController : public IDucksSlotEventsEmitter {
public:
    static void Describe(Type<DuckGameController>& type);

    DuckGameController(Ref<DuckGameModel> model, Ref<DuckGameView> view);

    /// Keeps a record for the next level that is loaded.
    void LoadPersistentData(const Ref<DucksPersistentData>& record) { _dataToLoad = record; }
    void Initialize(int numberOfSlots);
    void Dispose();

    DuckGameModel& Model() const;
    DuckGameView& View() const;
    Ref<DuckLineController> CurrentLine() const;
    const List<Ref<DuckLineController>>& CachedLines() const;
    bool HasAnyDiscoveredSlot() const;
    void PauseGame();
    void ResumeGame();

    bool HasBullets() const;
    bool NeedsToPay() const;
    /// Answers whether the attempt is paid now. Without tickets, the play-again menu opens.
    bool TryPayLine();
    void TryReloadBullets();
    void OnResourceConverted();

    void OnSlotSelected(int slotIndex) override;
    void OnSlotUnselected(int slotIndex) override;
    void OnSlotShooted(int slotIndex) override;
    /// Fires the next value at a duck. The model changes at once, and the views when the shot lands.
    void DiscoverSlot(int slotIndex);

    Ref<DucksPersistentData> GeneratePersistentData() const;
    void PrintLogs() const;

private:
    void LoadLevel(int numberOfSlots);
    void LoadNewLevel(int numberOfSlots);
    void LoadLevelFromPersistence(const DucksPersistentData& record);
    void UnloadLevel();
    Ref<DuckLineController> CreateLine(Node& parent);
    void Shelve(const DuckLinePersistentData& attempt);
    /// A line that has been shot through is no attempt to pay for.
    void PayInAdvance();

    void CheckEndOfGameIfAllShot();
    Routine CheckEndOfGame();
    void RestoreLine();
    /// A wave runs through the ducks, and then all bounce together.
    Sequence PlayFinishLevelAniamtion();

    Inject<IDuckActionsPaymentService> _paymentService;
    Inject<SceneObjectPool> _gameplayPool;
    Inject<Container> _container;
    Inject<IDucksEventsEmitter> _emitter;
    Inject<IDuckColorsService> _colorsService;
    Inject<AudioSystem> _audioSystem;
    Inject<DuckSettings> _duckSettings;

    Ref<DuckGameModel> _model;
    Ref<DuckGameView> _view;
    List<Ref<DuckLineController>> _cachedLines; ///< Oldest first.
    Ref<DucksPersistentData> _dataToLoad;
    RoutineHandle _endCheck;
    Sequence _finishAnimation;
};

} // namespace game
