#pragma once

#include "game/features/tutorials/ETutorial.h"

namespace engine {
class StateMachine;
} // namespace engine

namespace game {

class TutorialConditions;

/// One tutorial of the scene. Its node carries the graph and the conditions too, and is active only while it plays.
class TutorialController : public Component {
public:
    static void Describe(Type<TutorialController>& type);

    void Initialize();
    /// The graph starts over at its next update.
    void Enable();
    void Disable();
    void Dispose() {}

    /// For one whose gift the server has not given: it starts no more until the park has been loaded anew.
    void Postpone() { _isPostponed = true; }

    // Both are false without conditions.
    bool ShouldStart() const;
    bool ShouldBeCompleted() const;

    void SendEvent(const std::string& eventName);

    ETutorial Tutorial = ETutorial::None;
    Ref<engine::StateMachine> StateMachine;

private:
    Inject<Container> _container;
    Ref<TutorialConditions> _conditions;
    bool _isPostponed = false;
};

} // namespace game
