#pragma once

#include "game/ui/animations/PairStringTransform.h"

namespace engine {
class Camera;
class Canvas;
class ParticleSystem;
} // namespace engine
namespace game {

class MarketSystem;

/// Holds the effects of flying money, gems and event points. Each island has money effects of its own.
class UiEffectsSystem : public Component {
public:
    static void Describe(Type<UiEffectsSystem>& type);

    /// Files the money effects by island, and puts the trails away.
    void Initialize();

private:
    Inject<MarketSystem> _marketSystem;
    Ref<Canvas> _uiCanvas;
    Ref<Camera> _worldCamera;
    Ref<ParticleSystem> _gemsExplosion;
    Ref<ParticleSystem> _gemsTrail;
    Ref<ParticleSystem> _gemsTarget;
    Ref<Node> _piggyBankTransform;
    List<PairStringTransform> _moneyExplosion;
    List<PairStringTransform> _moneyTrail;
    Ref<ParticleSystem> _moneyTarget;
    Ref<ParticleSystem> _eventPointsExplosion;

    Map<std::string, Ref<ParticleSystem>> _moneyExplosionDictionary;
    Map<std::string, Ref<ParticleSystem>> _moneyTrailDictionary;
    Vec2 _uiOffset{0}; ///< Half the canvas.
};

} // namespace game
