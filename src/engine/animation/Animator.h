#pragma once

#include "engine/animation/Animated.h"

namespace engine {

class Animator;
class AnimatorController;

/// Where an animator stands.
struct AnimatorStateInfo {
    bool IsName(std::string_view stateName) const { return name == stateName; }

    std::string name;
    float length = 0;         ///< Of the state's clip, in seconds.
    float normalizedTime = 0; ///< 1 at the clip's end, and counting on from there.
    bool isLooping = false;
};

/// Code that a state carries, as in `<Behaviour type="FinishReporter"/>`. Each animator has objects of its own.
/// Animators have a single layer, so `layerIndex` is 0.
class StateBehaviour : public virtual Object {
public:
    virtual void OnStateEnter(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {}
    virtual void OnStateUpdate(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {}
    virtual void OnStateExit(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {}
};

/// Plays the states of a file in content/animations, and moves among them as its parameters say:
/// `<Node as="Animator" controller="Car"/>`. Orders take effect at its next update, which is later in the same frame.
/// It starts over in its first state whenever its node is activated. An unknown name is a warning in the log.
class Animator : public Animated {
public:
    static void Describe(Type<Animator>& type);

    Animator();
    ~Animator() override;

    const Ref<AnimatorController>& Controller() const { return _controller; }
    void SetController(Ref<AnimatorController> controller);

    /// A trigger stays set until a transition uses it.
    void SetTrigger(const std::string& name) { SetFloat(name, 1); }
    void ResetTrigger(const std::string& name) { SetFloat(name, 0); }
    void ResetAllTriggers();
    void SetBool(const std::string& name, bool value) { SetFloat(name, value); }
    void SetFloat(const std::string& name, float value);
    bool GetBool(const std::string& name) const { return GetFloat(name) != 0; }
    float GetFloat(const std::string& name) const;
    bool HasParameter(const std::string& name) const;

    /// Enters a state, from a part of its length on. An empty name means the current state.
    void Play(const std::string& state, float normalizedTime = 0);
    bool HasState(const std::string& state) const;
    AnimatorStateInfo CurrentState() const;

    /// Back to the first state, with the parameters and all that was animated as they were at first.
    void Rebind();

    void Update(float seconds) override;

    /// The behaviours of all its states that are a `T`.
    template <class T>
    List<Ref<T>> GetBehaviours() {
        List<Ref<T>> found;
        for (const List<Ref<StateBehaviour>>& ofState : Behaviours()) {
            for (const Ref<StateBehaviour>& behaviour : ofState) {
                if (Ref<T> match = behaviour.template As<T>()) {
                    found.Add(match);
                }
            }
        }
        return found;
    }

    Event<const AnimatorStateInfo&> stateEntered;
    Event<const AnimatorStateInfo&> stateExited;

protected:
    void OnDisable() override;

private:
    static constexpr int NoState = -1;

    struct Entry {
        int state = NoState;
        float normalizedTime = 0;
    };
    using Hook = void (StateBehaviour::*)(Animator&, const AnimatorStateInfo&, int);

    const List<List<Ref<StateBehaviour>>>& Behaviours();
    void Reset();
    float NormalizedTime() const;
    bool EnterNext();
    void PlayState(float seconds);
    void ChooseTransition();
    void Tell(Hook hook);
    void WarnOfUnknown(const char* kind, const std::string& name) const;

    Ref<AnimatorController> _controller;
    List<float> _parameters;
    List<List<Ref<StateBehaviour>>> _behaviours; ///< By state.
    Entry _next;
    int _state = NoState;
    double _time = 0;
    bool _isPosed = false;
    bool _isUpdating = false;
};

} // namespace engine
