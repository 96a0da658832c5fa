/*
 * Injects dependencies into the configuration held by the static model. The configuration is
 * dereferenced unchecked, so the static model must already have one when this task starts.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

class TaskInjectStaticModels : public Task {
public:
    static void Describe(Type<TaskInjectStaticModels>& type);

protected:
    void DoStart() override {
        _container->InjectInto(*_staticModel->GetConfiguration());
        Complete();
    }

private:
    Inject<Container> _container;
    Inject<MarketGameStaticModel> _staticModel;
};

DESCRIBE(TaskInjectStaticModels) {
    INJECT(_container, _staticModel);
}

} // namespace game
