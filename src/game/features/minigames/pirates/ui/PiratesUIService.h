/*
 * Declares what the pirates' panel may read of a run and the service that provides it. The model
 * stores no figures of its own but works them out on request, so one instance can serve many
 * refreshes.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IMapWidgetUIModel;
class IMinigamesSystem;
class IResourcesCacheService;
class PiratesGameController;

/// The run as the panel shows it: without the points that are still flying.
class IWithdrawWidgetUIModel : public virtual Object {
public:
    // Never below zero.
    virtual int RiskPoints() const = 0;
    virtual int SafePoints() const = 0;
    virtual int Level() const = 0;
    // The same number as the level.
    virtual int Round() const = 0;
    virtual bool CanWithdraw() const = 0;
    // Builds a new map model on each call.
    virtual Ref<IMapWidgetUIModel> MapModel() const = 0;
};

class WithdrawWidgetUIModel : public IWithdrawWidgetUIModel {
public:
    static void Describe(Type<WithdrawWidgetUIModel>& type);

    explicit WithdrawWidgetUIModel(PiratesGameController& game);

    int RiskPoints() const override;
    int SafePoints() const override;
    int Level() const override;
    int Round() const override;
    bool CanWithdraw() const override;
    Ref<IMapWidgetUIModel> MapModel() const override;

private:
    Inject<IResourcesCacheService> _resourcesCache;
    // Weak, so that a panel still holding this model does not keep a finished game alive. The game
    // must still exist whenever a figure is read.
    Weak<PiratesGameController> _game;
};

/// Serves the pirates' panel.
class IPiratesUIService : public virtual Object {
public:
    /// Nothing unless the pirates are being played.
    virtual Ref<IWithdrawWidgetUIModel> GetWithdrawModel() const = 0;
};

class PiratesUIService : public IPiratesUIService {
public:
    static void Describe(Type<PiratesUIService>& type);

    Ref<IWithdrawWidgetUIModel> GetWithdrawModel() const override;

private:
    Inject<Container> _container;
    Inject<IMinigamesSystem> _minigamesSystem;
};

} // namespace game
