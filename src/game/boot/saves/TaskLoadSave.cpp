#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/AppEvents.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/CallBase.h"
#include "game/base/server/ErrorCodes.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"

namespace game {

/// The boot task that fetches the server's copy of the save, if the player has one.
class TaskLoadSave : public Task {
public:
    static void Describe(Type<TaskLoadSave>& type);

protected:
    void DoStart() override {
        if (_userModel->data_save_time < 1) {
            Complete();
            return;
        }
        _saveSystem->Load({this, &Task::Complete}, {this, &TaskLoadSave::OnLoadError});
    }

private:
    /// The whole id is the player's credential, and stays out of the log.
    static constexpr size_t LoggedIdLength = 9;

    void OnLoadError(const std::string& error) {
        // A damaged file is no reason to do without the server's copy.
        if (error == SaveSystem::JSON_ERROR || _saveSystem->LoadLocalSave()) {
            Complete();
            return;
        }
        _saveSystem->ServerLoad({this, &Task::Complete}, {this, &TaskLoadSave::OnServerLoadError});
    }

    /// The player has a park that cannot be reached: starting a fresh one would soon overwrite it.
    void OnServerLoadError(int errorCode) {
        if (errorCode == ErrorCodes::ErrorDownloadingGameData) {
            Complete();
            return;
        }
        Debug::LogError(
            fmt::format("errorCode: {}, userId: {}", errorCode, _userModel->id_user.substr(0, LoggedIdLength)));
        _messageBus->Notify(LoginErrorEvent{RESULT_CALL_ERROR, errorCode});
    }

    Inject<SaveSystem> _saveSystem;
    Inject<UserModel> _userModel;
    Inject<IMessageBusGlobalSubscriber> _messageBus;
};

DESCRIBE(TaskLoadSave) {
    INJECT(_saveSystem, _userModel, _messageBus);
}

} // namespace game
