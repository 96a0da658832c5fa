#pragma once

#include "engine/physics/plane/Collider2D.h"
#include "game/Game.h"

namespace game {

enum class eDetectionType { ALL, TRIGGERS, COLLISIONS };
ENUM_NAMES(eDetectionType, ALL, TRIGGERS, COLLISIONS);

/// The base of what an obstacle does when a ball meets it, by a solid contact or inside its trigger.
class PachinkoBallCollisionDetector : public Component, public IContactListener2D {
public:
    static void Describe(Type<PachinkoBallCollisionDetector>& type);

    void OnContactEnter(const Contact2D& contact) final;
    void OnContactStay(const Contact2D& contact) final;
    void OnContactExit(const Contact2D& contact) final;

protected:
    virtual void HandleEnterInternal(const Contact2D& contact) {}
    virtual void HandleStayInternal(const Contact2D& contact) {}
    virtual void HandleExitInternal(const Contact2D& contact) {}

    bool isTargetInside = false;

private:
    bool Detects(const Contact2D& contact) const;

    eDetectionType detectionType = eDetectionType::ALL;
};

} // namespace game
