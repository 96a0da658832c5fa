/*
 * Keeps one list of enabled colliders and, on each fixed step, compares the trigger overlaps found
 * now with those of the step before. Pairs that are gone are told of an exit first, then new pairs
 * of an enter. The `_isListed` flag on a collider keeps it from being listed twice, and
 * EnabledColliders drops dead and disabled entries whenever it is called.
 */
#include "engine/physics/PhysicsWorld.h"

#include "engine/core/Log.h"

namespace engine {

void PhysicsWorld::Add(Collider& collider) {
    if (!std::exchange(collider._isListed, true)) {
        _colliders.emplace_back(collider);
    }
}

const std::vector<Weak<Collider>>& PhysicsWorld::EnabledColliders() {
    std::erase_if(_colliders, [](const Weak<Collider>& collider) {
        if (collider) {
            // Clearing the flag as the entry goes lets a later Add list the collider again, then
            // at the end.
            collider->_isListed = collider->IsActiveAndEnabled();
        }
        return !collider || !collider->_isListed;
    });
    return _colliders;
}

void PhysicsWorld::OnPhase(FramePhase phase) {
    if (phase != FramePhase::FixedStep) {
        return;
    }
    const List<Contact> before = std::exchange(_contacts, FindContacts());
    for (const Contact& contact : before) {
        if (!_contacts.Contains(contact)) {
            Tell(contact, &ITriggerListener::OnTriggerExit);
        }
    }
    for (const Contact& contact : _contacts) {
        if (!before.Contains(contact)) {
            Tell(contact, &ITriggerListener::OnTriggerEnter);
        }
    }
}

List<PhysicsWorld::Contact> PhysicsWorld::FindContacts() {
    List<Collider*> triggers;
    for (const Weak<Collider>& collider : EnabledColliders()) {
        if (collider->isTrigger) {
            triggers.Add(collider.Get());
        }
    }
    if (triggers.IsEmpty()) {
        return {};
    }

    List<Contact> contacts;
    // EnabledColliders has just swept this list, so the entries are used without a test for null.
    for (const Weak<Collider>& body : _colliders) {
        if (!body->GetComponent<RigidBody>()) {
            continue;
        }
        for (Collider* trigger : triggers) {
            if (&trigger->GetNode() != &body->GetNode() && trigger->Overlaps(*body)) {
                contacts.Add({trigger, body});
            }
        }
    }
    return contacts;
}

void PhysicsWorld::Tell(const Contact& contact, void (ITriggerListener::*hook)(Collider&)) {
    if (!contact.trigger) {
        return;
    }
    for (const Ref<ITriggerListener>& listener : contact.trigger->GetNode().GetComponents<ITriggerListener>()) {
        // Both are tested again for each listener, because the hook of an earlier one may have
        // destroyed either.
        if (listener && contact.body) {
            Guarded("a trigger volume", [&] { (*listener.*hook)(*contact.body); });
        }
    }
}

} // namespace engine
