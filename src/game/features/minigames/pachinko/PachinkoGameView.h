#pragma once

#include "engine/tween/Tween.h"
#include "game/features/minigames/IMinigameController.h"

namespace game {

/// The pachinko's cabinet, whose pictures and labels fade when the player leaves.
class PachinkoGameView : public Component, public IMinigameView {
public:
    static void Describe(Type<PachinkoGameView>& type);

    void Initialize();
    void PreUnload();
    void Dispose();
    Node& OriginPointsPivot() const override;

private:
    void DoFadeAnimation(float alpha, float duration, float delay);

    Ref<Node> originPointsPivot;
    List<Tween> _fadeTweens;
};

} // namespace game
