#include "engine/scene/Scene.h"
#include "game/park/points/IPointsSystem.h"

namespace game {

/// Makes its node a point of the park.
class PointView : public Component, public IPointView {
public:
    static void Describe(Type<PointView>& type) { FIELDS(_id); }

    Ref<Node> Transform() const override { return GetNode(); }
    const std::string& Id() const override { return _id; }

private:
    std::string _id;
};
REGISTER(PointView);

/// The points that stood in the park when it was last loaded.
class PointsSystem : public IPointsSystem {
public:
    void Initialize() override {
        _points.Clear();
        for (const Ref<PointView>& point : Scenes::FindComponents<PointView>()) {
            if (!_points.Contains(point->Id())) {
                _points.Add(point->Id(), point);
            }
        }
    }

    void Dispose() override { _points.Clear(); }
    Ref<IPointView> FindPoint(const std::string& id) const override { return _points.GetOr(id); }

private:
    Map<std::string, Ref<IPointView>> _points;
};

/// Binds the system.
struct PointsDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IPointsSystem>().To<PointsSystem>(); }
};

void PointsModuleInstaller::InstallBindings(Container& container) {
    container.Install<PointsDomainInstaller>();
}

} // namespace game
