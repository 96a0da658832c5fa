#pragma once

#include "game/features/minigames/IMinigameController.h"

namespace game {

class BiGameEventUseCases;
class IMinigameDifficultySubController;
class IMinigameModel;

/// What the minigames have in common. Unless it says otherwise, a kind has no power-up and nothing to tick.
class BaseMinigameController : public IMinigameController {
public:
    static void Describe(Type<BaseMinigameController>& type);

    explicit BaseMinigameController(Ref<IMinigameModel> model);

    Ref<IMinigameModel> Model() const final;
    std::string Id() const final;
    std::string TemplateId() const final;
    IMinigameDifficultySubController& DifficultySubController() const override;

    void Initialize() override;
    void Tick(float deltaTime) override {}
    void TryActivatePowerup(const Action<>& onSuccess, const Action<>& onFail) override;
    void PreUnloadGame() override {}
    int GetPowerupCost() const override;
    void SendTicketUsedAnalytics(float pointsGenerated) final;
    void OnResourceConverted() override {}

protected:
    int DifficultyIndex() const;
    /// Fills in what the records of all kinds hold.
    Ref<MinigamePersistentData> Stamped(Ref<MinigamePersistentData> record) const;

    Ref<IMinigameDifficultySubController> _difficultySubController;

private:
    Inject<BiGameEventUseCases> _gameEvents;
    Ref<IMinigameModel> _model;
};

} // namespace game
