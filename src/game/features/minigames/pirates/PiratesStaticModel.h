#pragma once

#include "game/Game.h"

namespace game {

class PiratesMinigameGameStaticModel;

enum class eShuffleAnimation { RANDOM, DISPLACEMENT, INVERSE_DISPLACEMENT, RANDOM_DISPLACEMENT };
ENUM_NAMES(eShuffleAnimation, RANDOM, DISPLACEMENT, INVERSE_DISPLACEMENT, RANDOM_DISPLACEMENT);

/// One level of a run.
class IPiratesLevelGameStaticModel : public virtual Object {
public:
    virtual int Level() const = 0;
    /// From 2 to 5.
    virtual int ChestsAmount() const = 0;
    virtual int SkullsAmount() const = 0;
    virtual int MinPoints() const = 0;
    virtual int MaxPoints() const = 0;
    /// Passing it makes the run's points safe.
    virtual bool GoalCheck() const = 0;
    virtual std::string ChestVisual() const = 0;
    virtual int ShuffleCycles() const = 0;
    virtual float ShuffleCycleDuration() const = 0;
    virtual List<eShuffleAnimation> ShuffleAnimations() const = 0;
    /// How many moves first gather the chests in the middle.
    virtual int ShuffleCenterAnimations() const = 0;
};

class PiratesLevelGameStaticModel : public IPiratesLevelGameStaticModel {
public:
    explicit PiratesLevelGameStaticModel(Ref<PiratesMinigameGameStaticModel> row);

    int Level() const override;
    int ChestsAmount() const override;
    int SkullsAmount() const override;
    int MinPoints() const override;
    int MaxPoints() const override;
    bool GoalCheck() const override;
    std::string ChestVisual() const override;
    int ShuffleCycles() const override;
    float ShuffleCycleDuration() const override;
    List<eShuffleAnimation> ShuffleAnimations() const override;
    int ShuffleCenterAnimations() const override;

private:
    Ref<PiratesMinigameGameStaticModel> _row;
};

/// The levels of a run, which count from 1.
class IPiratesStaticModel : public virtual Object {
public:
    virtual const List<Ref<IPiratesLevelGameStaticModel>>& LevelStaticModels() const = 0;
    virtual int MaxLevel() const = 0;
    /// A level that does not exist is logged, and gives nothing.
    virtual Ref<IPiratesLevelGameStaticModel> GetStaticLevelInfo(int level) const = 0;
};

class PiratesStaticModel : public IPiratesStaticModel {
public:
    explicit PiratesStaticModel(List<Ref<IPiratesLevelGameStaticModel>> levels);

    const List<Ref<IPiratesLevelGameStaticModel>>& LevelStaticModels() const override;
    int MaxLevel() const override;
    Ref<IPiratesLevelGameStaticModel> GetStaticLevelInfo(int level) const override;

private:
    List<Ref<IPiratesLevelGameStaticModel>> _levels;
};

} // namespace game
