#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class RectTransform;
}

namespace game {

class ScreenPointer;

/// Shows the tutorials' hand over the menus. Positions and offsets are in pixels.
class IScreenPointerService : public virtual Object {
public:
    /// "CLICK" is the hand and "FOCUS" the arrow; any other type shows neither.
    virtual void SetPointerType(const std::string& pointerType) = 0;
    virtual void ShowScreenPointer(const Ref<RectTransform>& element, Vec2 offset, bool shouldFlip, bool isStatic,
                                   const Action<>& onFinished = {}) = 0;
    /// Acts out a drag.
    virtual void ShowPointerAcross(Vec2 startPos, Vec2 endPos, const Action<>& onFinished = {}) = 0;
    virtual void HideScreenPointer(bool instant, const Action<>& onFinished = {}) = 0;
};

/// Keeps the scene's pointer inactive while it is not needed. Without one it does nothing.
class ScreenPointerService : public IScreenPointerService {
public:
    explicit ScreenPointerService(const Ref<ScreenPointer>& pointer);

    void SetPointerType(const std::string& pointerType) override;
    void ShowScreenPointer(const Ref<RectTransform>& element, Vec2 offset, bool shouldFlip, bool isStatic,
                           const Action<>& onFinished) override;
    void ShowPointerAcross(Vec2 startPos, Vec2 endPos, const Action<>& onFinished) override;
    void HideScreenPointer(bool instant, const Action<>& onFinished) override;

private:
    void SetIsActive(bool isActive);

    Ref<ScreenPointer> _pointer;
    Sequence _hideSequence;
};

} // namespace game
