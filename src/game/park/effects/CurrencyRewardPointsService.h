#pragma once

#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace engine {
class RectTransform;
}
namespace game {

class GalvoraUISystem;
class IWorldToUIService;

enum class ECurrencyRewardPointScope { Ui, World };

/// Makes the ends of a flight from elements of a menu and objects of the world.
class ICurrencyRewardPointsService : public virtual Object {
public:
    /// `Ui` for a node with a rectangle.
    static ECurrencyRewardPointScope ScopeOf(const Node& node);

    virtual Ref<ICurrencyRewardOrigin> CreateOriginPoint(ECurrencyRewardPointScope scope, Node& node) const = 0;
    virtual Ref<ICurrencyRewardTarget> CreateTargetPoint(ECurrencyRewardPointScope scope, Node& node) const = 0;

    /// For a scene with a UI and a camera of its own. The container knows from its canvas how it is seen.
    virtual Ref<ICurrencyRewardOrigin> CreateCustomWorldOriginPoint(Node& node, RectTransform& uiContainer,
                                                                    IWorldToUIService& worldToUI) const = 0;
};

/// Measures the points in the park's UI. A point whose node has gone stays where it was last seen.
class CurrencyRewardPointsService : public ICurrencyRewardPointsService {
public:
    static void Describe(Type<CurrencyRewardPointsService>& type);

    Ref<ICurrencyRewardOrigin> CreateOriginPoint(ECurrencyRewardPointScope scope, Node& node) const override;
    Ref<ICurrencyRewardTarget> CreateTargetPoint(ECurrencyRewardPointScope scope, Node& node) const override;
    Ref<ICurrencyRewardOrigin> CreateCustomWorldOriginPoint(Node& node, RectTransform& uiContainer,
                                                            IWorldToUIService& worldToUI) const override;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IWorldToUIService> _worldToUI;
};

} // namespace game
