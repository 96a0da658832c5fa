/*
 * Builds the two ends of a flight as small objects that work out their position whenever they are
 * asked, so a moving node can be followed. NodePoint holds the node weakly and supplies its
 * position in the world; UiPoint and WorldPoint turn that into a position within the UI container,
 * the first by the container's transform, the second by way of the screen. The service picks the
 * class from the scope and passes in the park's container, or the caller's own for a custom world
 * origin.
 */
#include "game/park/effects/CurrencyRewardPointsService.h"

#include "engine/ui/RectTransform.h"
#include "engine/ui/UISpace.h"
#include "game/park/ui/world/IWorldToUIService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

/// An end of a flight that follows a node.
template <class End>
class NodePoint : public End {
public:
    // The position is stored at once, so a node that goes away before the first query still leaves
    // a usable point.
    NodePoint(Node& node, RectTransform& uiContainer)
        : _uiContainer(uiContainer), _node(node), _lastPosition(node.Position()) {}

    Vec3 WorldPosition() const override { return NodePosition(); }

protected:
    Vec3 NodePosition() const {
        // Each query with a living node refreshes the stored position, which is why the field is
        // mutable in a const method.
        if (_node) {
            _lastPosition = _node->Position();
        }
        return _lastPosition;
    }

    // The container has to outlive the point, since every UIPosition call dereferences it.
    Weak<RectTransform> _uiContainer;

private:
    Weak<Node> _node;
    mutable Vec3 _lastPosition;
};

/// At an element of a menu, measured from the container's centre.
template <class End>
class UiPoint : public NodePoint<End> {
public:
    using NodePoint<End>::NodePoint;

    Vec2 UIPosition() const override {
        const RectTransform& container = *this->_uiContainer;
        // Local coordinates start at the pivot, so the rectangle's centre is subtracted. With a
        // centre of (960, 540), a node at local (1000, 500) gives (40, -40); with a centred pivot
        // the subtraction changes nothing.
        return Vec2(container.GetNode().InverseTransformPoint(this->NodePosition())) - container.GetRect().Center();
    }
};

/// Where the screen shows an object of the world, measured from the container's pivot.
template <class End>
class WorldPoint : public NodePoint<End> {
public:
    WorldPoint(Node& node, RectTransform& uiContainer, IWorldToUIService& worldToUI)
        : NodePoint<End>(node, uiContainer), _worldToUI(worldToUI) {}

    Vec2 UIPosition() const override {
        const Vec2 screenPoint = _worldToUI->ConvertToScreenSpaceUiPosition(this->NodePosition());
        // If the screen point cannot be mapped onto the container, the result is zero, which is
        // the container's pivot.
        return UISpace::ScreenToLocal(this->_uiContainer->GetNode(), screenPoint).value_or(Vec2(0));
    }

private:
    Ref<IWorldToUIService> _worldToUI;
};

using CurrencyRewardUiOrigin = UiPoint<ICurrencyRewardOrigin>;
using CurrencyRewardUiTarget = UiPoint<ICurrencyRewardTarget>;
using CurrencyRewardWorldOrigin = WorldPoint<ICurrencyRewardOrigin>;

/// The icons fly in the UI's plane, so they aim at the point of it that covers the object.
class CurrencyRewardWorldTarget : public WorldPoint<ICurrencyRewardTarget> {
public:
    using WorldPoint::WorldPoint;

    // The local point gets a depth of 0, which puts it in the container's plane, and is then taken
    // back to world space. The origin class has no such override and reports the object's real
    // position.
    Vec3 WorldPosition() const override { return _uiContainer->GetNode().TransformPoint(Vec3(UIPosition(), 0)); }
};

} // namespace

ECurrencyRewardPointScope ICurrencyRewardPointsService::ScopeOf(const Node& node) {
    return node.GetComponent<RectTransform>() ? ECurrencyRewardPointScope::Ui : ECurrencyRewardPointScope::World;
}

DESCRIBE(CurrencyRewardPointsService) {
    INJECT(_uiSystem, _worldToUI);
}

Ref<ICurrencyRewardOrigin> CurrencyRewardPointsService::CreateOriginPoint(ECurrencyRewardPointScope scope,
                                                                          Node& node) const {
    if (scope == ECurrencyRewardPointScope::Ui) {
        return New<CurrencyRewardUiOrigin>(node, _uiSystem->UIContainer());
    }
    return CreateCustomWorldOriginPoint(node, _uiSystem->UIContainer(), *_worldToUI);
}

Ref<ICurrencyRewardTarget> CurrencyRewardPointsService::CreateTargetPoint(ECurrencyRewardPointScope scope,
                                                                          Node& node) const {
    if (scope == ECurrencyRewardPointScope::Ui) {
        return New<CurrencyRewardUiTarget>(node, _uiSystem->UIContainer());
    }
    return New<CurrencyRewardWorldTarget>(node, _uiSystem->UIContainer(), *_worldToUI);
}

Ref<ICurrencyRewardOrigin>
CurrencyRewardPointsService::CreateCustomWorldOriginPoint(Node& node, RectTransform& uiContainer,
                                                          IWorldToUIService& worldToUI) const {
    return New<CurrencyRewardWorldOrigin>(node, uiContainer, worldToUI);
}

} // namespace game
