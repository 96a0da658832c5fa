/*
 * Turns the XML of a graph into states, transitions and variables for one owner node. It goes over
 * the root's children twice: the first pass gives every state its index and makes the variables,
 * and the second resolves the names that transitions, `next` and `$` attributes use. So a name may
 * be used above the place that declares it. Fields bound to one variable share its storage, which
 * is how actions see each other's changes.
 */
#include "engine/graphs/StateGraph.h"

#include "engine/scene/Authored.h"

namespace engine {
namespace {

/// Reads one graph for one owner.
class GraphReader {
public:
    explicit GraphReader(Node& owner) : _owner(owner) {}

    StateGraph Read(const XmlElement& root) {
        for (const XmlElement& child : root.children) {
            WithPlace(child.place, [&] { Declare(child); });
        }
        // Runs after the first pass, so an unfit child is refused before an unfit root. Past this
        // check state 0 exists, and the machine can enter it.
        if (root.tag != "Graph" || _graph.states.IsEmpty()) {
            throw ContentError(root.place, "a <Graph> with at least one state was asked for");
        }
        for (const XmlElement& child : root.children) {
            if (child.tag == "State") {
                WithPlace(child.place, [&] { ReadState(child); });
            } else if (child.tag == "On") {
                WithPlace(child.place, [&] { ReadTransition(child, _graph.globalTransitions); });
            }
        }
        return std::move(_graph);
    }

private:
    void Declare(const XmlElement& element) {
        if (element.tag == "State") {
            AllowAttributes(element, "name next");
            const std::string& name = RequiredAttribute(element, "name");
            // The count before the add is the state's index: the first gets 0, the second 1.
            _stateIndices.Add(name, _graph.states.Count());
            _graph.states.Add({name});
        } else if (element.tag != "On") {
            // Any other tag is taken for a variable, and `ReadVariable` refuses those it does not
            // know.
            AllowAttributes(element, "name value");
            _graph.variables.Add(RequiredAttribute(element, "name"), ReadVariable(element));
        }
    }

    GraphVariable ReadVariable(const XmlElement& element) const {
        if (element.tag == "Bool") {
            return GraphBool(AttributeOr(element, "value", false));
        }
        if (element.tag == "Int") {
            return GraphInt(AttributeOr(element, "value", 0));
        }
        if (element.tag == "Float") {
            return GraphFloat(AttributeOr(element, "value", 0.0f));
        }
        if (element.tag == "Text") {
            return GraphText(element.GetOr("value"));
        }
        if (element.tag == "Vec2") {
            return GraphVec2(AttributeOr(element, "value", Vec2(0)));
        }
        if (element.tag == "Vec3") {
            return GraphVec3(AttributeOr(element, "value", Vec3(0)));
        }
        if (element.tag == "Node") {
            return GraphNode(_owner, element.GetOr("value"));
        }
        RefuseElement(element);
    }

    void ReadState(const XmlElement& element) {
        // The reference holds through the loop, as the second pass adds no more states.
        StateGraph::State& state = _graph.states[IndexOf(element.GetOr("name"))];
        if (const std::string* next = element.Find("next")) {
            state.next = IndexOf(*next);
        }
        for (const XmlElement& child : element.children) {
            if (child.tag == "On") {
                WithPlace(child.place, [&] { ReadTransition(child, state.transitions); });
            } else {
                state.actions.Add(WithPlace(child.place, [&] { return ReadAction(child); }));
            }
        }
    }

    void ReadTransition(const XmlElement& element, Map<std::string, int>& transitions) const {
        AllowAttributes(element, "event to");
        transitions.Add(RequiredAttribute(element, "event"), IndexOf(RequiredAttribute(element, "to")));
    }

    Ref<StateAction> ReadAction(const XmlElement& element) const {
        const Ref<Object> action = CreateSubclass(typeid(StateAction), element.tag);
        for (const auto& [name, text] : element.attributes) {
            const Field& field = RequiredField(TypeInfo::Of(*action), name);
            // `$fadeTime` looks up the variable `fadeTime`, so no constant can begin with a dollar
            // sign.
            if (text.starts_with('$')) {
                Bind(*action, field, Variable(text.substr(1)));
            } else if (*field.type->type == typeid(GraphNode)) {
                // Built here with the owner, since GraphNode's `ReadJson` sets only the path and
                // would leave no node to start from.
                Bind(*action, field, GraphNode(_owner, text));
            } else {
                SetField(*action, field, text);
            }
        }
        return action.Cast<StateAction>();
    }

    // The assignment copies a slot's shared pointer, not its value, so a `SetValue` through the
    // variable or a field bound to it is seen by them all. The kinds must match exactly, since the
    // cast writes to the field's raw address: an Int variable does not fit a GraphFloat field. A
    // property is refused too, since this writes to memory and calls no setter.
    static void Bind(Object& action, const Field& field, const GraphVariable& variable) {
        const auto share = [&]<class Slot>(const Slot& slot) {
            if (*field.type->type != typeid(Slot) || field.IsProperty()) {
                throw Error("\"{}\" cannot stand for a variable of that kind", field.name);
            }
            *static_cast<Slot*>(field.In(AddressOf(action))) = slot;
        };
        std::visit(share, variable);
    }

    const GraphVariable& Variable(const std::string& name) const {
        if (!_graph.variables.Contains(name)) {
            throw Error("there is no variable \"{}\"", name);
        }
        return _graph.variables.At(name);
    }

    int IndexOf(const std::string& state) const {
        if (!_stateIndices.Contains(state)) {
            throw Error("there is no state \"{}\"", state);
        }
        return _stateIndices.At(state);
    }

    Node& _owner;
    StateGraph _graph;
    Map<std::string, int> _stateIndices;
};

} // namespace

StateGraph StateGraph::Load(const std::string& name, Node& owner) {
    return GraphReader(owner).Read(ReadAuthored("graphs", name));
}

} // namespace engine
