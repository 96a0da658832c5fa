/*
 * Reports the user's A/B tag to the cloud services, as a user property and as a crash key, and
 * completes within the same call.
 */
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/tasks/Task.h"
#include "platform/kits/CloudServices.h"

namespace game {

/// Tells those services which variant of an A/B test the user plays.
class TaskSetFirebaseUserProperties : public Task {
public:
    static void Describe(Type<TaskSetFirebaseUserProperties>& type);

protected:
    void DoStart() override;

private:
    Inject<UserModel> _userModel;
};

DESCRIBE(TaskSetFirebaseUserProperties) {
    INJECT(_userModel);
}

void TaskSetFirebaseUserProperties::DoStart() {
    constexpr size_t MAX_CHARACTERS = 35;
    // A tag of 40 bytes keeps its first 35; a shorter or empty one passes unchanged.
    const std::string tag = _userModel->player_tag_1().substr(0, MAX_CHARACTERS);
    platform::CloudServices::Default().SetUserProperty("player_tag_1", tag);
    platform::CloudServices::Default().SetCrashKey("TestAB", tag);
    Complete();
}

} // namespace game
