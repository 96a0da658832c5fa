/*
 * Runs work once, either directly, on a thread or as a routine, and then the actions chained
 * behind it. Direct and threaded work is simply the first action in the list, so an exception from
 * it skips the rest and goes to the error action. A routine is kept apart and reports its failure
 * through a flag. After success `Dispose` drops the actions and the handler, releasing what they
 * captured.
 */
#include "game/base/kernel/tasks/MicroTask.h"

namespace game {

namespace {

// The default throws from inside the handler, so the failure reaches the caller of `Run` or, on a
// thread, the catch there.
MicroTask::ErrorAction OrDefault(MicroTask::ErrorAction onError) {
    return onError ? onError : [](const std::exception&) { throw Error("task failed"); };
}

} // namespace

MicroTask::MicroTask(std::function<void()> work, ErrorAction onError) : taskOnError(std::move(onError)) {
    Then(std::move(work));
}

MicroTask& MicroTask::Then(std::function<void()> action) {
    // `AsyncStepMicroTask` passes null work to the base constructor, which must add no action.
    if (action) {
        _actions.Add(std::move(action));
    }
    return *this;
}

void MicroTask::SafeExecution() {
    try {
        RunActions();
    } catch (const std::exception& error) {
        if (taskOnError) {
            taskOnError(error);
        }
    }
    Dispose();
}

void MicroTask::Dispose() {
    _actions.Clear();
    taskOnError = nullptr;
}

void MicroTask::RunActions() {
    // Iterates over a copy, so an action may call `Then` without disturbing the loop.
    for (const std::function<void()>& action : List(_actions)) {
        action();
    }
}

void AsyncMicroTask::Run() {
    _thread = std::jthread([this] {
        try {
            SafeExecution();
        } catch (const std::exception& error) {
            // An exception that left the thread would terminate the program. Its text is copied
            // because the exception does not outlive this handler.
            Engine::Current().Post([message = std::string(error.what())] { Faults::Report(message); });
        }
    });
}

AsyncStepMicroTask::AsyncStepMicroTask(Component& host, RoutineMaker work, ErrorAction onError)
    : MicroTask(nullptr, nullptr), host(host), taskToRun(std::move(work)) {
    // Sets the flag before passing the error on, so `RunSteps` skips the follow-ups even when the
    // routine ends normally. `onError` must not be empty here; the factory's `OrDefault` sees to
    // that.
    taskOnError = [this, onError](const std::exception& error) {
        fail = true;
        onError(error);
    };
}

void AsyncStepMicroTask::SafeExecution() {
    try {
        // No `Dispose` follows, since the routine needs the maker, the actions and the handler in
        // later frames and disposes of them itself.
        host->StartRoutine(RunSteps());
    } catch (const std::exception& error) {
        if (taskOnError) {
            taskOnError(error);
        }
    }
}

void AsyncStepMicroTask::Dispose() {
    MicroTask::Dispose();
    taskToRun = nullptr;
    host = nullptr;
}

Routine AsyncStepMicroTask::RunSteps() {
    co_await taskToRun(taskOnError);
    if (!fail) {
        RunActions();
    }
    Dispose();
}

Ref<MicroTask> MicroTaskFactory::CreateMicroTask(std::function<void()> work, MicroTask::ErrorAction onError) {
    return New<MicroTask>(std::move(work), OrDefault(std::move(onError)));
}

Ref<MicroTask> MicroTaskFactory::CreateAsyncMicroTask(std::function<void()> work, MicroTask::ErrorAction onError) {
    return New<AsyncMicroTask>(std::move(work), OrDefault(std::move(onError)));
}

Ref<MicroTask> MicroTaskFactory::CreateAsyncStepMicroTask(Component& host, AsyncStepMicroTask::RoutineMaker work,
                                                          MicroTask::ErrorAction onError) {
    return New<AsyncStepMicroTask>(host, std::move(work), OrDefault(std::move(onError)));
}

} // namespace game
