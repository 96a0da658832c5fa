#pragma once

#include "engine/core/Engine.h"
#include "engine/physics/Collider.h"

namespace engine {

/// Knows the colliders of the run, and tells trigger volumes of the bodies that come and go.
class PhysicsWorld final : public EngineService {
public:
    void Add(Collider& collider);

    /// In the order in which they were enabled.
    const std::vector<Weak<Collider>>& EnabledColliders();

    void OnPhase(FramePhase phase) override;

private:
    struct Contact {
        Weak<Collider> trigger;
        Weak<Collider> body;

        bool operator==(const Contact&) const = default;
    };

    List<Contact> FindContacts();
    static void Tell(const Contact& contact, void (ITriggerListener::*hook)(Collider&));

    std::vector<Weak<Collider>> _colliders;
    List<Contact> _contacts;
};

} // namespace engine
