#include "engine/core/Routine.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Time.h"

namespace engine {

/// One started routine, with all the routines that it is awaiting.
class RoutineRun final : public Object {
public:
    RoutineRun(Object& owner, RoutineFrame frame, bool stopsWhenInactive)
        : _owner(nullptr, &owner.GetLifetime()),
          _root(std::move(frame)),
          _resumeAt(_root->_frame),
          _stopsWhenInactive(stopsWhenInactive) {
        _root->_promise->run = this;
    }

    bool IsRunning() const { return !_isOver; }
    bool IsOwnedBy(const Object& owner) const { return _owner.GetLifetime() == &owner.GetLifetime(); }
    bool StopsWhenInactive() const { return _stopsWhenInactive; }

    void Resume() {
        _isExecuting = true;
        _resumeAt.resume();
        _isExecuting = false;
        if (_root->_frame.done()) {
            Finish(_root->_promise->failure);
        } else if (_isOver) {
            Stop();
        }
    }

    /// The wait is a part of the routine's frame, and stays there until the routine goes on.
    void Suspend(std::coroutine_handle<> at, Wait& wait) {
        _resumeAt = at;
        _wait = &wait;
        _suspendedInFrame = Time::FrameCount();
        _deadline = ClockOfWait() + wait.seconds;
    }

    void Poll(FramePhase phase) {
        if (!_owner) {
            Stop();
        }
        if (_isOver || _isExecuting) {
            return;
        }
        // A condition may stop its own routine, which must not free it while it runs.
        _isExecuting = true;
        bool isWaitOver = true;
        try {
            isWaitOver = IsWaitOver(phase);
        } catch (const std::exception&) {
            _wait->failure = std::current_exception();
        }
        _isExecuting = false;
        if (_isOver) {
            Finish(_wait->failure);
        } else if (isWaitOver) {
            Resume();
        }
    }

    void Stop() {
        _isOver = true;
        if (!_isExecuting) {
            _root.reset();
            _owner = {};
        }
    }

    static Routine Join(Ref<RoutineRun> run) {
        if (!run) {
            co_return;
        }
        run->_isAwaited = true;
        co_await Until([&run] { return !run->IsRunning(); });
        if (run->_failure) {
            std::rethrow_exception(run->_failure);
        }
    }

private:
    /// Sums of frame times fall a hair short of round numbers.
    static constexpr double ClockSlackSeconds = 1e-6;

    double ClockOfWait() const {
        return _wait->kind == Wait::Kind::RealSeconds ? Time::RealSinceStart() : Time::SinceStart();
    }

    bool IsWaitOver(FramePhase phase) const {
        if (phase == FramePhase::EndOfFrame || _wait->kind == Wait::Kind::EndOfFrame) {
            return phase == FramePhase::EndOfFrame && _wait->kind == Wait::Kind::EndOfFrame;
        }
        if (_wait->kind == Wait::Kind::Condition) {
            return _wait->isOver();
        }
        return Time::FrameCount() > _suspendedInFrame && !(ClockOfWait() + ClockSlackSeconds < _deadline);
    }

    void Finish(std::exception_ptr failure) {
        _failure = failure;
        Stop();
        if (failure && !_isAwaited) {
            Guarded("A routine", [&] { std::rethrow_exception(failure); });
        }
    }

    Handle<Hold::Pin> _owner;
    std::optional<RoutineFrame> _root;
    std::coroutine_handle<> _resumeAt;
    Wait* _wait = nullptr;
    std::exception_ptr _failure;
    double _deadline = 0;
    int _suspendedInFrame = 0;
    bool _stopsWhenInactive;
    bool _isExecuting = false;
    bool _isOver = false;
    bool _isAwaited = false;
};

namespace {

class Scheduler : public EngineService {
public:
    RoutineHandle Start(Object& owner, RoutineFrame routine, bool stopsWhenInactive) {
        if (owner.IsDestroyed()) {
            return {};
        }
        const Ref<RoutineRun> run = _runs.Add(New<RoutineRun>(owner, std::move(routine), stopsWhenInactive));
        run->Resume();
        return RoutineHandle(run);
    }

    template <class Predicate>
    void StopWhere(Predicate matches) {
        for (int index = 0; index < _runs.Count(); ++index) {
            if (RoutineRun& run = *_runs[index]; matches(run)) {
                run.Stop();
            }
        }
    }

    void OnPhase(FramePhase phase) override {
        if (phase != FramePhase::Routines && phase != FramePhase::EndOfFrame) {
            return;
        }
        for (int index = 0, count = _runs.Count(); index < count; ++index) {
            _runs[index]->Poll(phase);
        }
        _runs.RemoveAll([](const Ref<RoutineRun>& run) { return !run->IsRunning(); });
    }

    void OnShutdown() override {
        StopWhere([](const RoutineRun&) { return true; });
    }

private:
    List<Ref<RoutineRun>> _runs;
};

} // namespace

Wait NextFrame() {
    return {Wait::Kind::Frame};
}

Wait EndOfFrame() {
    return {Wait::Kind::EndOfFrame};
}

Wait Seconds(double seconds) {
    return {Wait::Kind::Seconds, seconds};
}

Wait RealSeconds(double seconds) {
    return {Wait::Kind::RealSeconds, seconds};
}

Wait Until(std::function<bool()> condition) {
    return {Wait::Kind::Condition, 0, std::move(condition)};
}

RoutinePromise::RoutinePromise() = default;
RoutinePromise::~RoutinePromise() = default;

void RoutinePromise::Suspend(std::coroutine_handle<> at, Wait& wait) {
    run->Suspend(at, wait);
}

RoutineFrame::~RoutineFrame() {
    if (_frame) {
        _frame.destroy();
    }
}

bool RoutineHandle::IsRunning() const {
    return _run && _run->IsRunning();
}

void RoutineHandle::Stop() {
    if (_run) {
        _run->Stop();
    }
}

Routine RoutineHandle::Join() const {
    return RoutineRun::Join(_run);
}

RoutineHandle StartRoutine(Object& owner, RoutineFrame routine) {
    return PerRun<Scheduler>().Start(owner, std::move(routine), false);
}

RoutineHandle StartActiveRoutine(Object& owner, RoutineFrame routine) {
    return PerRun<Scheduler>().Start(owner, std::move(routine), true);
}

void StopActiveRoutines(const Object& owner) {
    PerRun<Scheduler>().StopWhere(
        [&](const RoutineRun& run) { return run.IsOwnedBy(owner) && run.StopsWhenInactive(); });
}

void StopAllRoutines(const Object& owner) {
    PerRun<Scheduler>().StopWhere([&](const RoutineRun& run) { return run.IsOwnedBy(owner); });
}

} // namespace engine
