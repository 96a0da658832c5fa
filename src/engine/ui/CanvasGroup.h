#pragma once

#include "engine/scene/Component.h"

namespace engine {

/// Fades everything on and below its node, and can make it deaf or transparent to touches.
class CanvasGroup : public Component {
public:
    static void Describe(Type<CanvasGroup>& type);

    /// What all the enabled groups on and above a node come to.
    static float AlphaAt(const Node& node);
    static bool IsInteractableAt(const Node& node);
    static bool BlocksRaycastsAt(const Node& node);

    float Alpha() const { return _alpha; }
    void SetAlpha(float alpha) { _alpha = Clamp01(alpha); }

    /// When false, the controls below still catch touches but do nothing.
    bool IsInteractable() const { return _isInteractable; }
    void SetIsInteractable(bool isInteractable) { _isInteractable = isInteractable; }

    /// When false, touches go through to what lies behind.
    bool BlocksRaycasts() const { return _blocksRaycasts; }
    void SetBlocksRaycasts(bool blocks) { _blocksRaycasts = blocks; }

    bool IgnoresParentGroups() const { return _ignoresParentGroups; }

private:
    float _alpha = 1;
    bool _isInteractable = true;
    bool _blocksRaycasts = true;
    bool _ignoresParentGroups = false;
};

} // namespace engine
