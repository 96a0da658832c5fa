#include "engine/core/Time.h"
#include "engine/graphs/StateMachine.h"

// The actions that any graph may use. Only content names them, so they need no header.
namespace engine::graphs {

/// Finishes after some time.
class Wait : public StateAction {
public:
    static void Describe(Type<Wait>& type);

private:
    void OnEnter() override {
        _waited = 0;
        FinishIfOver();
    }

    void OnUpdate() override {
        _waited += isRealTime ? Time::UnscaledDeltaTime() : Time::DeltaTime();
        FinishIfOver();
    }

    void FinishIfOver() {
        if (_waited >= seconds.Value()) {
            Finish();
        }
    }

    GraphFloat seconds;
    bool isRealTime = false;
    float _waited = 0;
};

DESCRIBE(Wait) {
    FIELDS(seconds, isRealTime);
}

/// Sends an event to its own graph, or to that of another node.
class Send : public StateAction {
public:
    static void Describe(Type<Send>& type);

private:
    void OnEnter() override {
        const Ref<Node> node = target.Value();
        StateMachine& receiver = node ? *node->GetComponent<StateMachine>() : Machine();
        receiver.SendEvent(event);
        Finish();
    }

    GraphEvent event;
    GraphNode target;
};

DESCRIBE(Send) {
    FIELDS(event, target);
}

/// Activates or deactivates a node.
class SetActive : public StateAction {
public:
    static void Describe(Type<SetActive>& type);

private:
    void OnEnter() override {
        target.Value()->SetActive(active.Value());
        Finish();
    }

    GraphNode target;
    GraphBool active{true};
};

DESCRIBE(SetActive) {
    FIELDS(target, active);
}

/// Calls a described method on the first component of a node that has it.
class Call : public StateAction {
public:
    static void Describe(Type<Call>& type);

private:
    void OnEnter() override {
        const Ref<Node> node = target.Value();
        const Ref<Component> receiver = node->Components().FindOrDefault(
            [this](const Ref<Component>& component) { return TypeInfo::Of(*component).FindMethod(method); });
        if (!receiver) {
            throw Error("no component of {} has a method \"{}\"", node->Path(), method);
        }
        CallMethod(*receiver, method, argument);
        Finish();
    }

    GraphNode target;
    std::string method;
    Json argument;
};

DESCRIBE(Call) {
    FIELDS(target, method, argument);
}

} // namespace engine::graphs
