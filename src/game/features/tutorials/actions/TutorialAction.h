#pragma once

#include "engine/graphs/StateAction.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/market/MarketSystem.h"

namespace game::actions {

/// One step of a tutorial's graph. It is injected anew whenever its tutorial starts. None may leave the graph hanging:
/// what misses its object finishes, or sends its event for failure.
class TutorialAction : public StateAction {
public:
    static void Describe(Type<TutorialAction>& type);

protected:
    /// For whatever calls back when it is done.
    Action<> Finishing() { return {this, &StateAction::Finish}; }
    Action<> Sending(const GraphEvent& event);

    /// An active node of the scene; its absence is logged.
    static Ref<Node> FindElement(const std::string& name);
    void LockEverything();

    Inject<game::TutorialSystem> TutorialSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

/// An action that is finished as soon as it has run.
class InstantTutorialAction : public TutorialAction {
protected:
    virtual void Run() = 0;

    void OnEnter() final;
};

} // namespace game::actions
