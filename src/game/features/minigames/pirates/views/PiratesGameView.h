/*
 * Declares the minigame's scene as one component, through which the outside reaches its panel,
 * camera and animations. The accessors return references to nodes and components set in the
 * fields, so those must be filled in before use.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/features/minigames/IMinigameController.h"

namespace engine {
class Camera;
}

namespace game {

class IPiratesChestController;
class IPiratesGameModel;
class PiratesGameAnimations;
class PiratesUI;

/// The beach, with its chests and its panel.
class PiratesGameView : public Component, public IMinigameView {
public:
    static void Describe(Type<PiratesGameView>& type);

    void Initialize();
    void Dispose();
    void SetData(const Ref<IPiratesGameModel>& model, const List<Ref<IPiratesChestController>>& chests);
    void AnimateLevelChests(const Action<>& onComplete, const Action<>& onChestShow);
    Sequence ShowWinMessage();
    void PreUnload();

    PiratesGameAnimations& Animations() const;
    Camera& MinigameCamera() const;
    PiratesUI& UI() const;
    Node& OriginPointsPivot() const override;

private:
    Ref<PiratesUI> _piratesUI;
    Ref<PiratesGameAnimations> _animations;
    Ref<Camera> _minigameCamera;
    Ref<Node> _winLabel;
    Ref<Node> _originPointsPivot;
    // Kept from ShowWinMessage so that Dispose can stop a message that is still showing.
    Sequence _winMessage;
};

} // namespace game
