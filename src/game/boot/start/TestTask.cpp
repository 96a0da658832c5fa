#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Writes to the log when it runs, for trying out a list.
class TestTask : public Task {
public:
    static void Describe(Type<TestTask>& type);

private:
    void DoStart() override;

    std::string id;
};

DESCRIBE(TestTask) {
    FIELDS(id);
}

void TestTask::DoStart() {
    Log::Info("#Test# Test task DoSatart " + id);
    Complete();
    Log::Info("#Test#  Test task Complete " + id);
}

} // namespace game
