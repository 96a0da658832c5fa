#include "game/base/kernel/tasks/Task.h"

namespace game {

/// The game's ids at a network for which it has no provider.
class IronSourceSettings : public virtual Object {
public:
    static void Describe(Type<IronSourceSettings>& type);

    const std::string& gameId() const {
#ifdef __ANDROID__
        return androidGameId;
#else
        return iosGameId;
#endif
    }

    std::string androidGameId;
    std::string iosGameId;
};

DESCRIBE(IronSourceSettings) {
    FIELDS(androidGameId, iosGameId);
}

/// Completes at once, as there is no such provider to test.
class TaskTestIronsourceIntegration : public Task {};

REGISTER(TaskTestIronsourceIntegration);

} // namespace game
