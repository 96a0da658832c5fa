#pragma once

#include "game/Game.h"

namespace game {

/// A named anchor in the park.
class IPointView : public virtual Object {
public:
    virtual Ref<Node> Transform() const = 0;
    virtual const std::string& Id() const = 0;
};

/// Finds the park's anchors by their ids.
class IPointsSystem : public virtual Object {
public:
    /// Collects the points that stand in the loaded scenes now. Of two with one id, the first stays.
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual Ref<IPointView> FindPoint(const std::string& id) const = 0;
};

/// Binds the scene points.
struct PointsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
