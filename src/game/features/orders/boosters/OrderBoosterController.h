#pragma once

#include "game/features/orders/IOrderBoosterSystem.h"

namespace game {

class GalvoraUISystem;
class IBonusesSystem;
class IOrderSystem;

/// Hears a booster begin and end.
class IOrderBoosterEmitter : public virtual Object {
public:
    virtual void OnOrderBoosterFinished(const std::string& id) = 0;
    virtual void OnOrderBoosterStarted(const std::string& id) = 0;
};

/// Takes a booster that has ended out of its system and off the board.
class OrderBoosterEmitter : public IOrderBoosterEmitter {
public:
    static void Describe(Type<OrderBoosterEmitter>& type);

    void OnOrderBoosterFinished(const std::string& id) override;
    void OnOrderBoosterStarted(const std::string& id) override {}

private:
    Inject<IOrderBoosterSystem> _boosterSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

class OrderBoosterModel : public IOrderBoosterModel {
public:
    explicit OrderBoosterModel(const Ref<IOrderBoosterStaticModel>& staticModel)
        : _staticModel(staticModel), _timeLeft(staticModel->Duration()) {}

    std::string Id() const override { return _staticModel->Id(); }
    float TimeLeft() const override { return _timeLeft; }
    void SetTimeLeft(float seconds) override { _timeLeft = seconds; }
    Ref<IOrderBoosterStaticModel> StaticModel() const override { return _staticModel; }
    float Progress() const override { return _timeLeft / _staticModel->Duration(); }

private:
    Ref<IOrderBoosterStaticModel> _staticModel;
    float _timeLeft;
};

/// Runs a booster's clock. A subclass says what the booster does. `ApplyBonus` is for what lasts as long as it runs,
/// since a loaded booster does it again.
class OrderBoosterController : public IOrderBoosterController {
public:
    static void Describe(Type<OrderBoosterController>& type);

    explicit OrderBoosterController(const Ref<IOrderBoosterModel>& model) : _model(model) {}

    Ref<IOrderBoosterModel> Model() const override { return _model; }
    void Initialize() override {}
    void Dispose() override {}
    void Tick(float seconds) override;
    void Start() override;
    void Finish() override;
    void LoadPersistentData(const OrderBoosterPersistentModel& record) override;

protected:
    virtual void ApplyBonus() {}
    virtual void UnapplyBonus() {}

private:
    Inject<IOrderBoosterEmitter> _emitter;
    Ref<IOrderBoosterModel> _model;
};

/// Gives the park the bonus that its type names.
class BonusOrderBoosterController : public OrderBoosterController {
public:
    static void Describe(Type<BonusOrderBoosterController>& type);

    using OrderBoosterController::OrderBoosterController;

protected:
    void ApplyBonus() override;
    void UnapplyBonus() override;

private:
    Inject<IBonusesSystem> _bonusesSystem;
};

/// Fills the vault once, when it is bought.
class FullVaultOrderBoosterController : public OrderBoosterController {
public:
    static void Describe(Type<FullVaultOrderBoosterController>& type);

    using OrderBoosterController::OrderBoosterController;

    void Start() override;

private:
    Inject<IOrderSystem> _orderSystem;
};

} // namespace game
