#pragma once

#include "engine/core/Callback.h"

#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace engine {

/// The steps of a frame, in their order.
enum class FramePhase {
    Input,
    Deliver, ///< Replies, loads and other work that was posted to the main thread.
    Start,
    FixedStep, ///< Runs as often as fixed steps have passed.
    Update,
    Routines,
    Tweens,
    Animation,
    LateUpdate,
    Layout,
    EndOfFrame,
    Cleanup,
};

/// A part of the engine that has state for one run and takes part in its frames. It is made by the first `PerRun`.
class EngineService {
public:
    virtual ~EngineService() = default;
    virtual void OnPhase(FramePhase phase) {}

    /// The run is ending: let go of the game's objects while every service is still there.
    virtual void OnShutdown() {}
};

struct EngineOptions {
    std::string dataFolder;
    std::string contentFolder; ///< By default, the one beside the program's folder.
    std::optional<uint64_t> seed;

    /// When set, the clocks start at this Unix time and move only with `Step` and `SkipTime`.
    std::optional<double> steppedClockStart;
    std::optional<int> timeZoneOffset; ///< In seconds. By default the system's, or UTC on a stepped clock.
};

/// One run of the engine. All state that would otherwise be global belongs to it, so a test can have a fresh one.
/// The newest one is the current one.
class Engine {
public:
    explicit Engine(EngineOptions options = {});
    Engine(const Engine&) = delete;
    ~Engine();

    static Engine& Current();
    static bool Exists();

    const EngineOptions& Options() const { return _options; }
    bool HasSteppedClock() const { return _options.steppedClockStart.has_value(); }

    /// Runs one frame of the given real length.
    void Step(float seconds = 1.0f / 60);

    /// Runs frames at 60 a second.
    void Run(double seconds);

    /// Lets time pass without frames, as it does in the background. A negative time sets only the device's clock back.
    void SkipTime(double seconds);

    /// Has the main thread do some work in the next frame. Any thread may call it.
    void Post(std::function<void()> work);

    /// Asks whoever runs the frames to quit.
    void RequestQuit() { _isQuitRequested = true; }
    bool IsQuitRequested() const { return _isQuitRequested; }

private:
    template <class T>
    friend T& PerRun();
    struct Slot {
        void* state = nullptr;
        void (*destroy)(void*) = nullptr;
    };
    struct Mailbox;

    static size_t NextSlotIndex();
    void Keep(size_t index, Slot slot, EngineService* service);
    void RunPhase(FramePhase phase);
    void Deliver();

    EngineOptions _options;
    Engine* _previous;
    std::vector<Slot> _slots;
    std::vector<size_t> _slotOrder;
    std::vector<EngineService*> _services;
    std::unique_ptr<Mailbox> _mailbox;
    float _fixedStepDebt = 0;
    bool _isQuitRequested = false;
};

/// The current run's one `T`, made on first use. This is where the engine and the game keep what would be static.
template <class T>
T& PerRun() {
    static const size_t index = Engine::NextSlotIndex();
    Engine& engine = Engine::Current();
    if (index >= engine._slots.size() || !engine._slots[index].state) [[unlikely]] {
        T* state = new T();
        EngineService* service = nullptr;
        if constexpr (std::is_base_of_v<EngineService, T>) {
            service = state;
        }
        engine.Keep(index, {state, [](void* kept) { delete static_cast<T*>(kept); }}, service);
    }
    return *static_cast<T*>(engine._slots[index].state);
}

} // namespace engine
