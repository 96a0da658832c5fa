/*
 * Feeds small XML graphs to a StateMachine and watches which states it enters. Load publishes a
 * graph under a fixed name and hands it to a new machine, whose Jot actions append words to the
 * log variable, so Jotted shows which of them ran and in what order. Two tests move time on with
 * the engine, while the event test calls no Step and so sees just what happens inside SendEvent.
 */
#include "engine/graphs/StateMachine.h"

#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"

#include <gmock/gmock.h>

namespace engine {
namespace {

/// Adds a word to a variable.
class Jot : public StateAction {
public:
    static void Describe(Type<Jot>& type);

private:
    void OnEnter() override {
        into.SetValue(into.Value() + word);
        Finish();
    }

    GraphText into;
    std::string word;
};

DESCRIBE(Jot) {
    FIELDS(into, word);
}

class StateMachineTest : public testing::Test {
protected:
    void Load(const std::string& states) {
        // The graph is a single line of text unless states brings line breaks of its own, which is
        // why a mistake can be expected at TestGraph.xml:1.
        Content::Provide("graphs/TestGraph.xml",
                         R"(<Graph><Text name="log"/><Node name="lamp"/>)" + states + "</Graph>");
        machine = Node::Create("Guide")->AddComponent<StateMachine>();
        machine->SetGraphName("TestGraph");
    }
    std::string Jotted() const { return machine->FindVariable<GraphText>("log")->Value(); }

    Ref<StateMachine> machine;
};

TEST_F(StateMachineTest, GoesOnWhenAllActionsHaveFinishedAndStartsOverWhenEnabled) {
    Load(R"(<State name="A" next="B"><Wait seconds="1"/><Jot into="$log" word="a"/></State>
            <State name="B"><SetActive target="$lamp" active="false"/><Jot into="$log" word="b"/></State>)");
    const Ref<Node> lamp = Node::Create("Lamp");
    machine->FindVariable<GraphNode>("lamp")->SetValue(lamp);
    Engine::Current().Run(0.9);
    EXPECT_EQ(Jotted(), "a");
    // Now 1.1 seconds have passed, more than the Wait of one second that kept A open after its Jot
    // had finished.
    Engine::Current().Run(0.2);
    EXPECT_EQ(Jotted(), "ab");
    EXPECT_FALSE(lamp->IsActiveSelf());

    machine->SetComponentEnabled(false);
    machine->SetComponentEnabled(true);
    Engine::Current().Step();
    EXPECT_EQ(Jotted(), "aba");
}

TEST_F(StateMachineTest, AnEventMovesAtOnceAlsoFromInsideAnAction) {
    Load(R"(<State name="A"><On event="Go" to="B"/></State>
            <State name="B" next="A"><Send event="Skip"/><Jot into="$log" word="never"/></State>
            <State name="C"><Jot into="$log" word="c"/></State>
            <On event="Skip" to="C"/>)");
    machine->SendEvent("Unknown");
    EXPECT_EQ(machine->ActiveStateName(), "A");
    // Go enters B, whose Send raises Skip on the spot. The graph-wide On then leads to C, so
    // neither the Jot after the Send nor B's next is reached.
    machine->SendEvent("Go");
    EXPECT_EQ(machine->ActiveStateName(), "C");
    EXPECT_EQ(Jotted(), "c");
}

TEST_F(StateMachineTest, AMistakeIsReportedOnce) {
    const std::pair<const char*, const char*> cases[] = {
        {R"(<State name="A" next="A"/>)", "circle"},
        {R"(<State name="A" next="Z"/>)", "TestGraph.xml:1: there is no state"},
        {R"(<State name="A"><Dance/></State>)", "Dance"},
        {R"(<State name="A"><Wait minutes="1"/></State>)", "minutes"},
        {R"(<State name="A"><Wait seconds="$log"/></State>)", "kind"},
    };
    for (const auto& [states, message] : cases) {
        Load(states);
        // Time goes on after the mistake, so one that was reported again later would break the
        // match with exactly one fault.
        Engine::Current().Run(0.1);
        EXPECT_THAT(Faults::Take(), testing::ElementsAre(testing::HasSubstr(message)));
    }
}

} // namespace
} // namespace engine
