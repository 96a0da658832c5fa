#pragma once

#include "game/Game.h"

namespace game {

class WorldPointer;

/// Shows the tutorials' hand in the park.
class IWorldPointerService : public virtual Object {
public:
    virtual void ShowWorldPointer(Vec3 worldPoint, const Action<>& onFinished = {}) = 0;
    /// The hand stays with the object, less the offset.
    virtual void ShowWorldPointer(Node& worldObject, Vec3 offset, const Action<>& onFinished = {}) = 0;
    virtual void HideWorldPointer(bool instant, const Action<>& onFinished = {}) = 0;
};

/// Keeps the scene's pointer inactive while it is not needed. Without one it does nothing.
class WorldPointerService : public IWorldPointerService {
public:
    explicit WorldPointerService(const Ref<WorldPointer>& pointer);

    void ShowWorldPointer(Vec3 worldPoint, const Action<>& onFinished) override;
    void ShowWorldPointer(Node& worldObject, Vec3 offset, const Action<>& onFinished) override;
    void HideWorldPointer(bool instant, const Action<>& onFinished) override;

private:
    Ref<WorldPointer> _pointer;
};

} // namespace game
