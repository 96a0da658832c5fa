/*
 * Runs boosters from start to finish: the base controller counts the time down and a subclass
 * supplies the effect. When time is up the effect is removed first, and then the emitter has the
 * booster destroyed and the menu refreshed.
 */
#include "game/features/orders/boosters/OrderBoosterController.h"

#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/ui/board/OrdersMenu.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(OrderBoosterEmitter) {
    INJECT(_boosterSystem, _uiSystem);
}

void OrderBoosterEmitter::OnOrderBoosterFinished(const std::string& id) {
    // Destroyed before the refresh, so that an open menu is redrawn without it.
    _boosterSystem->DestroyBooster(id);
    OrdersMenu::RefreshIfOpen(*_uiSystem);
}

DESCRIBE(OrderBoosterController) {
    INJECT(_emitter);
}

void OrderBoosterController::Start() {
    ApplyBonus();
    _emitter->OnOrderBoosterStarted(_model->Id());
}

void OrderBoosterController::Tick(float seconds) {
    _model->SetTimeLeft(_model->TimeLeft() - seconds);
    if (_model->TimeLeft() <= 0) {
        Finish();
    }
}

void OrderBoosterController::Finish() {
    UnapplyBonus();
    _emitter->OnOrderBoosterFinished(_model->Id());
}

// Restores the time and the bonus without Start, so a reload does not fill the vault again.
void OrderBoosterController::LoadPersistentData(const OrderBoosterPersistentModel& record) {
    _model->SetTimeLeft(record.timeLeft);
    ApplyBonus();
}

DESCRIBE(BonusOrderBoosterController) {
    INJECT(_bonusesSystem);
}

void BonusOrderBoosterController::ApplyBonus() {
    const Ref<IOrderBoosterStaticModel> booster = Model()->StaticModel();
    _bonusesSystem->UpdateGlobalBonus(booster->Type(), booster->Id(), booster->Value());
}

void BonusOrderBoosterController::UnapplyBonus() {
    const Ref<IOrderBoosterStaticModel> booster = Model()->StaticModel();
    // Must use the same type and id as ApplyBonus, which together identify the bonus.
    _bonusesSystem->RemoveGlobalBonus(booster->Type(), booster->Id());
}

DESCRIBE(FullVaultOrderBoosterController) {
    INJECT(_orderSystem);
}

void FullVaultOrderBoosterController::Start() {
    _orderSystem->FillStarsToFullCapacity();
    OrderBoosterController::Start();
}

} // namespace game
