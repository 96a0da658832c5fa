/*
 * Brings the player into the game through a chain of callbacks: locate by IP address, log in or
 * register, announce the result on the bus, then download images. The task completes only at the
 * end of that last routine, so whatever waits for it can count on the user's data and on the
 * downloads having been attempted.
 */
#include "game/boot/start/TaskLoginOrRegister.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/variables/GameVariableImageHelper.h"
#include "game/base/data/variables/GameVariableModel.h"
#include "game/base/kernel/bus/AppEvents.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/CallUserController.h"
#include "game/base/server/CoreServerSettings.h"

namespace game {

DESCRIBE(TaskLoginOrRegister) {
    INJECT(_container, _gameData, _dynamicModel, _callUserController, _callGeoIp, _serverSettings, _messageBus);
}

void TaskLoginOrRegister::DoStart() {
    _container->InjectInto(*_dynamicModel);
    // Success and failure lead to the same method, so a failed location does not stop the login.
    _callGeoIp->Localize({this, &TaskLoginOrRegister::OnLocalized}, {this, &TaskLoginOrRegister::OnLocalized});
}

void TaskLoginOrRegister::OnLocalized() {
    // A known local user or a forced id means login. Only with an empty id and no forced one does
    // the player go straight to registration.
    if (!_gameData->LocalUserId().empty() || _serverSettings->ForceUserId()) {
        Login();
    } else {
        Register();
    }
}

void TaskLoginOrRegister::Login() {
    _callUserController->Login({this, &TaskLoginOrRegister::OnEntered}, {this, &TaskLoginOrRegister::OnLoginFailed},
                               _callGeoIp->geoData());
}

void TaskLoginOrRegister::Register() {
    _callUserController->Register({this, &TaskLoginOrRegister::OnEntered}, {this, &TaskLoginOrRegister::OnFailed},
                                  _callGeoIp->geoData());
}

void TaskLoginOrRegister::OnLoginFailed(int result, int errorCode) {
    // A failed login turns into a registration only if both settings are on. With ForceUserId
    // alone, the error is published.
    if (_serverSettings->ForceUserId() && _serverSettings->ForceRegister()) {
        Register();
    } else {
        OnFailed(result, errorCode);
    }
}

void TaskLoginOrRegister::OnFailed(int result, int errorCode) {
    _messageBus->Notify(LoginErrorEvent{result, errorCode});
}

void TaskLoginOrRegister::OnEntered() {
    _messageBus->Notify(LoginOkEvent{});
    StartRoutine(FetchImageVariables());
}

Routine TaskLoginOrRegister::FetchImageVariables() {
    const auto variables = _dynamicModel->GetGameVariables();
    for (const auto& [key, variable] : variables) {
        // The key can decide the type: "hero+ImageSprite" is marked as an image here, and so
        // passes the next test too.
        if (Contains(key, "+ImageSprite")) {
            variable->Type = GameVariableType::TYPE_IMAGE;
        }
        if (variable->Type == GameVariableType::TYPE_IMAGE) {
            // Downloads run one after another, so Complete waits for the last one.
            co_await ImageHelper()->Download(variable);
        }
    }
    Complete();
}

Ref<GameVariableImageHelper> TaskLoginOrRegister::ImageHelper() {
    Ref<GameVariableImageHelper> helper = GetComponent<GameVariableImageHelper>();
    // The helper is created on first use and found again for later variables. Being added by hand,
    // it needs its injection here.
    if (!helper) {
        helper = GetNode().AddComponent<GameVariableImageHelper>();
        _container->InjectInto(*helper);
    }
    return helper;
}

} // namespace game
