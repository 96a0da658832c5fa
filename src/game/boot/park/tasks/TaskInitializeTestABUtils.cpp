/*
 * Hands the dynamic model and the JSON system to the static `TestABUtils`, which is no injected
 * object, so code that relies on it has to run after this task.
 */
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/json/IJsonSystem.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

class TaskInitializeTestABUtils : public Task {
public:
    static void Describe(Type<TaskInitializeTestABUtils>& type);

protected:
    void DoStart() override {
        TestABUtils::Initialize(_dynamicModel, _jsonSystem);
        Complete();
    }

private:
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<IJsonSystem> _jsonSystem;
};

DESCRIBE(TaskInitializeTestABUtils) {
    INJECT(_dynamicModel, _jsonSystem);
}

} // namespace game
