#include "engine/scene/Scene.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/services/analytics/AppsFlyerCollectors.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"

namespace game {

/// The park's only tag is the player's A/B test and variant.
class CustomAppsFlyerPlayerTagCollector : public IAppsFlyerPlayerTagCollector {
public:
    static void Describe(Type<CustomAppsFlyerPlayerTagCollector>& type);

    std::string GetPlayerTag1() const override { return _userModel->player_tag_1(); }
    std::string GetPlayerTag2() const override { return {}; }
    std::string GetPlayerTag3() const override { return {}; }
    std::string GetPlayerTag4() const override { return {}; }

private:
    Inject<UserModel> _userModel;
};

DESCRIBE(CustomAppsFlyerPlayerTagCollector) {
    INJECT(_userModel);
}

/// The park's progress is its current progress goal.
class CustomAppsFlyerProgressCollector : public IAppsFlyerProgressCollector {
public:
    std::string GetCurrentGoal() const override { return GalvoraProgressGoalsAdapter::GetCurrentProgressGoalID(); }
};

/// Binds what the attribution service asks of the park.
class AppsFlyerGameAnalyticsInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override {
        container.Bind<IAppsFlyerPlayerTagCollector>().To<CustomAppsFlyerPlayerTagCollector>();
        container.Bind<IAppsFlyerProgressCollector>().To<CustomAppsFlyerProgressCollector>();
    }
};

REGISTER(AppsFlyerGameAnalyticsInstaller);

} // namespace game
