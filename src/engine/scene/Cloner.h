#pragma once

#include "engine/scene/Node.h"

#include <unordered_map>

namespace engine {

/// Copies a subtree through its described fields. References into the subtree are pointed at the copies; what lies
/// outside is shared.
class Cloner {
public:
    /// The copy has no parent and no scene yet.
    Ref<Node> Clone(const Node& original);
    Object* CopyOf(const Object& original) const;

    /// Copies the fields of `from` to an object of the same class or of a subclass.
    void CopyFields(const Object& from, Object& to);

    /// Hangs a copy into the hierarchy without activating it.
    static void Place(Node& copy, const Ref<Node>& parent);

private:
    Ref<Node> CloneShape(const Node& original);
    void CopyField(const Field& from, const void* fromObject, const Field& to, void* toObject);
    void Remap(const ValueType& type, void* value);
    void RemapReference(const ValueType& type, void* value);
    void CopyIfItPointsInside(const Object& original);

    std::unordered_map<const Object*, Ref<Object>> _copies;
    List<const Component*> _components;
    int _remappedCount = 0;
};

} // namespace engine
