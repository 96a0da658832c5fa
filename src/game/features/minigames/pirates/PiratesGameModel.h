/*
 * Holds the score and flags of a run behind a read-only interface, while the two pirates
 * controllers write the public fields directly.
 */
#pragma once

#include "game/features/minigames/pirates/PiratesStaticModel.h"

namespace game {

class IPiratesActionsPaymentService;

/// The state of a run.
class IPiratesGameModel : public virtual Object {
public:
    virtual std::string MinigameId() const = 0;
    virtual Ref<IPiratesStaticModel> StaticModel() const = 0;
    virtual Ref<IPiratesLevelGameStaticModel> CurrentLevelGameStaticModel() const = 0;
    /// 0 until the first has been loaded.
    virtual int Level() const = 0;
    /// What a skull would leave of the points.
    virtual int LastGoalCheckPoints() const = 0;
    virtual int Points() const = 0;
    virtual bool HasKeys() const = 0;
    virtual bool HasConsumedKey() const = 0;
    virtual bool GameFinished() const = 0;
    virtual bool GamePaused() const = 0;
};

// Has to be injected before HasKeys is called, which PiratesMinigameModel sees to.
class PiratesGameModel : public IPiratesGameModel {
public:
    static void Describe(Type<PiratesGameModel>& type);

    PiratesGameModel(std::string minigameId, Ref<IPiratesStaticModel> staticModel);

    std::string MinigameId() const override { return _minigameId; }
    Ref<IPiratesStaticModel> StaticModel() const override;
    Ref<IPiratesLevelGameStaticModel> CurrentLevelGameStaticModel() const override;
    int Level() const override { return level; }
    int LastGoalCheckPoints() const override { return lastGoalCheckPoints; }
    int Points() const override { return points; }
    bool HasKeys() const override;
    bool HasConsumedKey() const override { return hasConsumedKey; }
    bool GameFinished() const override { return gameFinished; }
    bool GamePaused() const override { return gamePaused; }

    // Counted from 1 once loaded: the difficulty index plus one.
    int level = 0;
    // Catches up with points at a goal check and lags behind them in between.
    int lastGoalCheckPoints = 0;
    // Carried from level to level, and set to 0 when a run ends.
    int points = 0;
    bool hasConsumedKey = false;
    // Set when the run is decided, before its closing animations; the next Initialize clears it.
    bool gameFinished = false;
    // Survives Initialize; LoadGame clears it.
    bool gamePaused = false;

private:
    Inject<IPiratesActionsPaymentService> _paymentService;
    std::string _minigameId;
    Ref<IPiratesStaticModel> _staticModel;
};

} // namespace game
