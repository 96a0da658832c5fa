/*
 * Holds the state of one run and drives its frames. A new engine makes itself current, after which
 * PerRun fills its slots through Keep, and Step takes the services through the phases. Work from
 * Post waits in the mailbox until Deliver runs it. The destructor shuts down the services first
 * and then destroys the states, newest first.
 */
#include "engine/core/Engine.h"

#include "engine/core/Clock.h"
#include "engine/core/Container.h"
#include "engine/core/Log.h"
#include "engine/core/Time.h"

#include <atomic>
#include <filesystem>
#include <mutex>

namespace engine {

namespace {

constexpr int FramesPerSecond = 60;

Engine* current = nullptr;

std::string ContentBesideProgram() {
    // The content is looked up two levels above the program file, so /a/bin/game counts from /a.
    return std::filesystem::read_symlink("/proc/self/exe").parent_path().parent_path() / ENGINE_SHARE "/content";
}

} // namespace

struct Engine::Mailbox {
    std::mutex mutex;
    std::vector<std::function<void()>> work;
};

// The initializers set the current engine before the body runs, because PerRun looks it up.
// Engines nest, so the newest must be destroyed first.
Engine::Engine(EngineOptions options)
    : _options(std::move(options)), _previous(std::exchange(current, this)), _mailbox(std::make_unique<Mailbox>()) {
    if (_options.contentFolder.empty()) {
        _options.contentFolder = ContentBesideProgram();
    }
    PerRun<Clock>();
    Container::App(); // Early, so that it is shut down after the scenes that rely on it.
}

Engine::~Engine() {
    for (size_t index = _services.size(); index-- > 0;) {
        Guarded("Shutting down", [&] { _services[index]->OnShutdown(); });
    }
    _mailbox->work.clear();

    // An object's destructor may still ask for a service, which then comes back for a moment.
    for (CollectGarbage(); !_slotOrder.empty(); CollectGarbage()) {
        // The slot is emptied before its state is destroyed, so that a PerRun in the destructor
        // makes a new state instead of returning the dying one.
        const Slot slot = std::exchange(_slots[_slotOrder.back()], {});
        _slotOrder.pop_back();
        slot.destroy(slot.state);
    }
    _mailbox->work.clear();
    CollectGarbage();
    current = _previous;
}

Engine& Engine::Current() {
    if (!current) {
        throw Error("No engine is running");
    }
    return *current;
}

bool Engine::Exists() {
    return current;
}

void Engine::Step(float seconds) {
    PerRun<Clock>().BeginFrame(seconds);
    RunPhase(FramePhase::Input);
    Deliver();
    RunPhase(FramePhase::Deliver);
    RunPhase(FramePhase::Start);
    // Time short of a whole step carries over: a debt of 2.5 steps runs two and leaves half a step
    // for later frames.
    for (_fixedStepDebt += Time::DeltaTime(); _fixedStepDebt >= Time::FixedStepSeconds;) {
        _fixedStepDebt -= Time::FixedStepSeconds;
        RunPhase(FramePhase::FixedStep);
    }
    for (const FramePhase phase :
         {FramePhase::Update, FramePhase::Routines, FramePhase::Tweens, FramePhase::Animation, FramePhase::LateUpdate,
          FramePhase::Layout, FramePhase::EndOfFrame, FramePhase::Cleanup}) {
        RunPhase(phase);
    }
    CollectGarbage();
}

void Engine::Run(double seconds) {
    for (int64_t frames = ToInt64(Round(seconds * FramesPerSecond)); frames > 0; --frames) {
        Step(1.0f / FramesPerSecond);
    }
}

void Engine::SkipTime(double seconds) {
    PerRun<Clock>().Skip(seconds);
}

void Engine::Post(std::function<void()> work) {
    const std::lock_guard lock(_mailbox->mutex);
    _mailbox->work.push_back(std::move(work));
}

void Engine::Deliver() {
    std::vector<std::function<void()>> posted;
    {
        // The lock covers just the swap, since work that posts again would otherwise lock the same
        // mutex twice. What it posts waits for the next frame.
        const std::lock_guard lock(_mailbox->mutex);
        posted.swap(_mailbox->work);
    }
    for (const std::function<void()>& work : posted) {
        Guarded("Posted work", work);
    }
}

void Engine::RunPhase(FramePhase phase) {
    // Counted by index, as a phase may make a new service and so grow the list.
    for (size_t index = 0; index < _services.size(); ++index) {
        Guarded("The frame", [&] { _services[index]->OnPhase(phase); });
    }
}

size_t Engine::NextSlotIndex() {
    static std::atomic<size_t> next = 0;
    return next++;
}

void Engine::Keep(size_t index, Slot slot, EngineService* service) {
    // A type has the same index in each engine, so gaps can arise: index 5 with two slots makes
    // six.
    _slots.resize(std::max(_slots.size(), index + 1));
    _slots[index] = slot;
    _slotOrder.push_back(index);
    if (service) {
        _services.push_back(service);
    }
}

} // namespace engine
