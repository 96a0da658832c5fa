#pragma once

#include "game/base/services/notifications/IGameNotificationsPlatform.h"

#include <filesystem>

namespace game {

/// Keeps notifications in a little-endian binary file. A failure is only logged.
class DefaultSerializer : public IPendingNotificationsSerializer {
public:
    explicit DefaultSerializer(std::filesystem::path file) : _file(std::move(file)) {}

    void Serialize(const List<Ref<QueuedNotification>>& notifications) override;
    List<Ref<IGameNotification>> Deserialize(IGameNotificationsPlatform& platform) override;

private:
    std::filesystem::path _file;
};

} // namespace game
