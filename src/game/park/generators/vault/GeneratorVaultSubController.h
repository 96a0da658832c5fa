#pragma once

#include "game/base/kernel/time/Throttle.h"
#include "game/park/ui/vault/IGeneratorVaultBarWidgetModel.h"

namespace game {

class GeneratorControllerCommon;
class GeneratorVaultUseCases;
class ICurrenciesSystem;
class IGeneratorManagerAutomatizationArrowWidgetUIModel;
class IGeneratorVaultEventsEmitter;
class VIPSystem;

/// A ride's store of extra money. It fills while the player is here, in a fixed time, and then waits to be emptied. One
/// that is still filling goes on at the next visit, so that short ones count too.
class IGeneratorVaultSubController : public virtual Object {
public:
    virtual void Tick(float deltaTime) = 0;
    virtual float GetGenerationTime() const = 0;
    virtual double GetGenerationAmount() const = 0;
    virtual void SetRemainingTime(float seconds) = 0;

    virtual bool CanBeCollected() const = 0;
    virtual bool CanBeAutoCollected() const = 0;
    /// Pays a full vault out, and answers the amount.
    virtual double Collect() = 0;
};

/// The vault of a ride that has a manager. It is also the model of its bar.
class GeneratorVaultSubController : public IGeneratorVaultSubController,
                                    public IGeneratorVaultBarWidgetModel,
                                    public IProgressBarLabelModel {
public:
    static constexpr const char* CURRENCY_CONTEXT = "VAULT";
    static constexpr float SECONDS_FOR_RIDE_GENERATION = 1;

    static void Describe(Type<GeneratorVaultSubController>& type);

    explicit GeneratorVaultSubController(GeneratorControllerCommon& generator);
    /// Hands the ride's view the models of its widgets.
    void Initialize();

    void Tick(float deltaTime) override;
    float GetGenerationTime() const override;
    double GetGenerationAmount() const override;
    void SetRemainingTime(float seconds) override;
    bool CanBeCollected() const override;
    bool CanBeAutoCollected() const override;
    double Collect() override;

    eState State() const override { return CanBeCollected() ? eState::COMPLETED : eState::IN_PROGRESS; }
    Ref<IProgressBarLabelModel> ProgressBarModel() override { return this; }
    double MoneyGenerated() const override { return GetGenerationAmount(); }
    double CurrentAmount() const override;
    double MaxAmount() const override { return GetGenerationTime(); }
    NumberToText NumberToTextMethod() const override;

private:
    static constexpr float RefreshSeconds = 0.1f;

    void GeneratingTick(float deltaTime);
    void WaitingForCollectTick();
    void RefreshView();
    void RefreshManagerVaultState(bool isAutomated);
    double GetGeneratorProduction(float seconds) const;

    Inject<VIPSystem> _vipSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<GeneratorVaultUseCases> _useCases;
    Inject<IGeneratorVaultEventsEmitter> _eventsEmitter;

    Weak<GeneratorControllerCommon> _generator;
    Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel> _arrowModel;
    Throttle _viewThrottle{RefreshSeconds};
};

/// What every other building has in a vault's place.
class EmptyGeneratorVaultSubController : public IGeneratorVaultSubController {
public:
    explicit EmptyGeneratorVaultSubController(float generationTime) : _generationTime(generationTime) {}

    void Tick(float deltaTime) override {}
    float GetGenerationTime() const override { return _generationTime; }
    double GetGenerationAmount() const override { return 0; }
    void SetRemainingTime(float seconds) override {}
    bool CanBeCollected() const override { return false; }
    bool CanBeAutoCollected() const override { return false; }
    double Collect() override { return 0; }

private:
    float _generationTime;
};

/// Gives a building the kind of vault that it should have.
class IGeneratorVaultFactory : public virtual Object {
public:
    virtual Ref<IGeneratorVaultSubController>
    CreateGeneratorVaultSubController(GeneratorControllerCommon& generator) = 0;
};

class GeneratorVaultFactory : public IGeneratorVaultFactory {
public:
    static void Describe(Type<GeneratorVaultFactory>& type);

    Ref<IGeneratorVaultSubController> CreateGeneratorVaultSubController(GeneratorControllerCommon& generator) override;

private:
    Inject<Container> _container;
};

} // namespace game
