#pragma once

#include "engine/graphs/StateAction.h"
#include "game/Game.h"

namespace game::framework {

class TutorialController;

/// An action of a graph that a `TutorialController` runs. It is finished as soon as it has run.
class TutorialAction : public StateAction {
protected:
    virtual void Run() {}
    void OnEnter() override;
    TutorialController& Controller() const;
};

/// Marks a state at which a tutorial can go on after a restart. A subclass says whether it should.
class ResumableTutorialStep : public TutorialAction {
public:
    static void Describe(Type<ResumableTutorialStep>& type);

    int Step() const { return tutorialStep.Value(); }
    virtual bool ShouldResume() const { return false; }
    virtual void SkipTutorialStep() {}

private:
    GraphInt tutorialStep{-1};
};

/// Ends the tutorial. It sets no progress: a graph does that before.
class FinishTutorialOLD : public TutorialAction {
public:
    virtual void DoFinishTutorial();

    Action<> finishCallback;

protected:
    void OnEnter() override;
};

} // namespace game::framework
