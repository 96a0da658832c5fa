#pragma once

#include "game/Game.h"

namespace game {

class CallBase;
class GalvoraUISystem;
class IWebCallEngine;

/// One wait behind the waiting popup. It makes the callbacks that end it.
class Waiting {
public:
    /// A callback that closes the popup and then passes its arguments on: `waiting.Then<bool>({this, &Shop::OnPaid})`.
    template <class... Args>
    Action<Args...> Then(const std::type_identity_t<Action<Args...>>& next) const {
        return Unowned([waiting = *this, next](Args... args) {
            waiting.Answer(Unowned([next, ... kept = Kept<Args>(args)] { next(Unwrap<Args>(kept)...); }));
        });
    }

private:
    friend class WaitingService;

    struct State {
        std::optional<Action<>> answer;
        bool isGivenUp = false;
    };

    /// The arguments outlast the popup's closing: an object by a reference, anything else as a copy.
    template <class T>
    static constexpr bool IsObject = std::is_convertible_v<std::remove_cvref_t<T>*, Object*>;
    template <class T>
    using Kept = std::conditional_t<IsObject<T>, Ref<std::remove_reference_t<T>>, std::remove_cvref_t<T>>;

    template <class T>
    static decltype(auto) Unwrap(const Kept<T>& kept) {
        if constexpr (IsObject<T>) {
            return *kept;
        } else {
            return kept;
        }
    }

    void Answer(const Action<>& next) const;

    std::shared_ptr<State> _state = std::make_shared<State>();
};

/// Keeps the player behind the waiting popup while the server is asked, and closes that popup on every path: an answer,
/// a refusal, silence, a throw, another menu on top. Callbacks run once it has gone, so they may open menus. Waits that
/// overlap share the popup.
class WaitingService : public virtual Object {
public:
    static void Describe(Type<WaitingService>& type);

    /// Sends a call.
    void Call(Ref<CallBase> call, const Action<CallBase&>& onSuccess, const Action<CallBase&>& onFailure);

    /// Runs `ask`, which hands callbacks made by `Waiting::Then` to whoever will answer. `onNoAnswer` follows when
    /// `ask` throws, or when no call is under way any more and still none of them has been called.
    void While(const Action<const Waiting&>& ask, const Action<>& onNoAnswer = {});

    /// Runs a routine, to its end even if the one that awaits it is stopped. Its failure is thrown at the caller.
    Routine Around(Routine work);

    /// For a restart that has to wait for its turn: the popup stays until the park is gone.
    void CoverUntilRestart();

    /// For a journey that has to wait for its turn: the popup stays until nothing is under way.
    void CoverErrands();

    /// True until the callbacks of every wait have run.
    static bool IsWaiting();

private:
    Routine Run(Action<const Waiting&> ask, Action<> onNoAnswer);
    Routine AwaitAnswer(Action<const Waiting&> ask, Waiting waiting);
    Routine Cover(Routine work);
    Routine OpenPopup();
    Routine AwaitErrands();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<IWebCallEngine> _webCalls;
    int _coveredWaits = 0;
};

} // namespace game
