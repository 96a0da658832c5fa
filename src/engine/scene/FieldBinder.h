#pragma once

#include "engine/core/Log.h"
#include "engine/scene/Component.h"

#include <unordered_map>

namespace engine {

/// Runs one step of reading content, and reports its failure as a fault at that place.
template <class Work>
void AtPlace(const std::string& place, Work work) {
    try {
        work();
    } catch (const ContentError& error) {
        const std::string message = error.what();
        Faults::Report(message.starts_with(place) ? message : place + ": " + message);
    } catch (const std::exception& error) {
        Faults::Report(place + ": " + error.what());
    }
}

/// Puts the texts of a scene or prefab into fields. Whatever names other nodes waits until all nodes are there.
class FieldBinder {
public:
    /// Sets a field of `target`, which is `node` or one of its components.
    void Assign(Node& node, Object& target, const std::string& field, const std::string& text,
                const std::string& place);

    /// Offers a node to the nearest components above it that have this field.
    void Offer(Node& node, const std::string& field, const std::string& place);

    void NotePlace(const Component& component, const std::string& place) { _places[&component] = place; }
    void Retarget(const Component& from, Component& to);

    /// Carries out what has waited, and reports the required references that are still empty.
    void Finish(const List<Ref<Node>>& roots);

    /// By a path from the node, or by a path from any node below it; the shallowest one wins.
    static Ref<Node> FindBelow(Node& node, const std::string& path);

private:
    struct Assignment {
        Ref<Node> node;
        Ref<Object> target; ///< Empty for an offer.
        std::string field;
        std::string text;
        std::string place;
    };

    void Write(const Assignment& assignment) const;
    void Wire(const Assignment& assignment, EventBase& event) const;
    void Accept(const Assignment& offer) const;
    Ref<Object> Resolve(Node& from, const std::string& text, const ValueType& reference) const;
    Ref<Node> FindAround(Node& from, const std::string& path) const;
    void CheckRequiredFields(const Component& component) const;

    List<Assignment> _waiting;
    List<Ref<Node>> _roots;
    std::unordered_map<const Component*, std::string> _places;
};

} // namespace engine
