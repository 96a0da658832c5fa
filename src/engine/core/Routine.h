#pragma once

#include "engine/core/Callback.h"

#include <coroutine>
#include <exception>
#include <functional>
#include <optional>
#include <span>
#include <string_view>

namespace engine {

class RoutineRun;

/// What a routine waits for. Waits are looked at once a frame, after the components' updates.
struct Wait {
    enum class Kind { Frame, EndOfFrame, Seconds, RealSeconds, Condition };

    Kind kind = Kind::Frame;
    double seconds = 0;
    std::function<bool()> isOver;
    std::exception_ptr failure; ///< What the condition has thrown, for the routine that waits.

    bool await_ready() const { return kind == Kind::Condition && isOver(); }
    template <class Promise>
    void await_suspend(std::coroutine_handle<Promise> routine) {
        routine.promise().Suspend(routine, *this);
    }
    void await_resume() const {
        if (failure) {
            std::rethrow_exception(failure);
        }
    }
};

Wait NextFrame();
Wait EndOfFrame();
Wait Seconds(double seconds);
Wait RealSeconds(double seconds);

/// Goes on at once when the condition already holds. What the condition throws is thrown at the routine.
Wait Until(std::function<bool()> condition);

/// The part of a routine's state that does not depend on its result.
struct RoutinePromise {
    struct Finish {
        bool await_ready() const noexcept { return false; }
        template <class Promise>
        std::coroutine_handle<> await_suspend(std::coroutine_handle<Promise> routine) const noexcept {
            return routine.promise().caller;
        }
        void await_resume() const noexcept {}
    };

    RoutinePromise();
    ~RoutinePromise();

    std::suspend_always initial_suspend() const noexcept { return {}; }
    Finish final_suspend() const noexcept { return {}; }
    void unhandled_exception() { failure = std::current_exception(); }
    void Suspend(std::coroutine_handle<> at, Wait& wait);

    RoutineRun* run = nullptr;
    std::coroutine_handle<> caller = std::noop_coroutine();
    std::exception_ptr failure;
    Handle<Hold::Pin> receiver; ///< The object whose method this is.
};

template <class T>
struct RoutineResult : RoutinePromise {
    void return_value(T value) { result = std::move(value); }
    T Take() { return std::move(*result); }

    std::optional<T> result;
};

template <>
struct RoutineResult<void> : RoutinePromise {
    void return_void() {}
    void Take() {}
};

/// Owns the frame of a routine.
class RoutineFrame {
public:
    RoutineFrame(std::coroutine_handle<> frame, RoutinePromise& promise) : _frame(frame), _promise(&promise) {}
    RoutineFrame(RoutineFrame&& other) noexcept
        : _frame(std::exchange(other._frame, nullptr)), _promise(other._promise) {}
    ~RoutineFrame();

protected:
    friend class RoutineRun;

    std::coroutine_handle<> _frame;
    RoutinePromise* _promise;
};

/// A method that can wait: `co_await Seconds(2)`, `co_await Until(...)`, `co_await AnotherRoutine()`.
/// It does nothing until it is started or awaited. Its result, or its failure, goes to whoever awaits it.
/// Write a routine as a method or a function, never as a lambda, and pass its arguments by value.
template <class T>
class [[nodiscard]] RoutineOf : public RoutineFrame {
public:
    struct promise_type : RoutineResult<T> {
        promise_type() = default;

        template <class Receiver, class... Args>
            requires std::is_base_of_v<Object, std::remove_cvref_t<Receiver>>
        explicit promise_type(Receiver&& object, Args&&...) {
            this->receiver = {nullptr, &object.GetLifetime()};
        }

        RoutineOf get_return_object() { return {std::coroutine_handle<promise_type>::from_promise(*this), *this}; }
    };

    using RoutineFrame::RoutineFrame;

    bool await_ready() const { return false; }
    template <class Promise>
    std::coroutine_handle<> await_suspend(std::coroutine_handle<Promise> caller) {
        _promise->caller = caller;
        _promise->run = caller.promise().run;
        return _frame;
    }
    T await_resume() {
        if (_promise->failure) {
            std::rethrow_exception(_promise->failure);
        }
        return static_cast<promise_type*>(_promise)->Take();
    }
};

using Routine = RoutineOf<void>;

/// A started routine, for stopping or awaiting it. An empty handle counts as finished.
class RoutineHandle {
public:
    RoutineHandle() = default;
    explicit RoutineHandle(Ref<RoutineRun> run) : _run(std::move(run)) {}

    bool IsRunning() const;

    /// A stopped routine never resumes. One that stops itself runs on to its next wait.
    void Stop();

    /// Waits until it has finished or was stopped; its failure is thrown at the waiter.
    Routine Join() const;

private:
    Ref<RoutineRun> _run;
};

/// Runs a routine at once up to its first wait. It keeps its owner alive, and stops when that is destroyed.
/// A failure that nobody awaits is a fault.
RoutineHandle StartRoutine(Object& owner, RoutineFrame routine);

/// The same for a routine that also stops with `StopActiveRoutines`: a component's, when its node is deactivated.
RoutineHandle StartActiveRoutine(Object& owner, RoutineFrame routine);
void StopActiveRoutines(const Object& owner);
void StopAllRoutines(const Object& owner);

/// A result that a callback delivers and a routine awaits:
///
///     Promise<bool> paid;
///     shop->Buy(id, paid.Resolver());
///     if (co_await paid.Result()) { ... }
template <class T = bool>
class Promise {
public:
    bool IsResolved() const { return _result->has_value(); }
    void Resolve(T value) const { *_result = std::move(value); }

    Action<T> Resolver() const {
        return Unowned([result = _result](T value) { *result = std::move(value); });
    }

    /// A callback without arguments that delivers a fixed value.
    Action<> ResolverWith(T value) const {
        return Unowned([result = _result, value] { *result = value; });
    }

    RoutineOf<T> Result() const { return Await(_result); }

private:
    static RoutineOf<T> Await(std::shared_ptr<std::optional<T>> result) {
        co_await Until([&result] { return result->has_value(); });
        co_return **result;
    }

    std::shared_ptr<std::optional<T>> _result = std::make_shared<std::optional<T>>();
};

template <class T>
constexpr bool IsBorrowed = std::is_reference_v<T> || std::is_same_v<T, std::string_view>;
template <class T, size_t extent>
constexpr bool IsBorrowed<std::span<T, extent>> = true;

} // namespace engine

/// `First` is the receiver of a method, the closure of a lambda, or a function's first parameter. Only an `Object` may
/// be borrowed there, since the routine keeps that in memory.
template <class T, class First, class... Rest>
struct std::coroutine_traits<engine::RoutineOf<T>, First, Rest...> {
    static_assert(!engine::IsBorrowed<First> || std::is_convertible_v<std::remove_cvref_t<First>*, engine::Object*>,
                  "a routine outlives its caller: it is a method of an Object, or a function with arguments by value");
    static_assert(!(engine::IsBorrowed<Rest> || ...),
                  "a routine outlives its caller, so it takes its arguments by value");
    using promise_type = typename engine::RoutineOf<T>::promise_type;
};
