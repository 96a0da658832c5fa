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
            GoOnWithoutServerCopy();
            return;
        }
        _saveSystem->Load({this, &Task::Complete}, {this, &TaskLoadSave::OnLoadError});
    }

private:
    /// A download that is cut short, or is somebody's error page, has failed like any other.
    void OnLoadError() {
        if (_saveSystem->LoadLocalSave()) {
            Complete();
            return;
        }
        _saveSystem->ServerLoad({this, &Task::Complete}, {this, &TaskLoadSave::OnServerLoadError});
    }

    /// The player has a park that cannot be reached: starting a fresh one would soon overwrite it.
    void OnServerLoadError(int errorCode) {
        if (errorCode == ErrorCodes::ErrorDownloadingGameData) {
            GoOnWithoutServerCopy();
            return;
        }
        Debug::LogError(fmt::format("errorCode: {}, userId: {}", errorCode, _userModel->id_user));
        _messageBus->Notify(LoginErrorEvent{RESULT_CALL_ERROR, errorCode});
    }

    void GoOnWithoutServerCopy() {
        if (!_saveSystem->LoadLocalSave() && _saveSystem->HasMetForeignSave()) {
            _messageBus->Notify(LoginErrorEvent{RESULT_CALL_ERROR, SaveSystem::ForeignSaveErrorCode});
        } else {
            Complete();
        }
    }

    Inject<SaveSystem> _saveSystem;
    Inject<UserModel> _userModel;
    Inject<IMessageBusGlobalSubscriber> _messageBus;
};

DESCRIBE(TaskLoadSave) {
    INJECT(_saveSystem, _userModel, _messageBus);
}

} // namespace game
