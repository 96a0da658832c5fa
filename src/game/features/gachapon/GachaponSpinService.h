#pragma once

#include "game/Game.h"

namespace game {

class GachaPrizesModel;
class GalvoraSpinsAdapter;
class MarketSystem;

/// Has the server draw a prize, and counts the launches.
class IGachaponSpinService : public virtual Object {
public:
    /// `onSuccess` comes before the prizes are added to the park. A spin that fails does not count.
    virtual void LaunchSpin(const std::string& spin, const Action<const List<Ref<GachaPrizesModel>>&>& onSuccess,
                            const Action<int>& onError) = 0;
    /// Without those on an event island.
    virtual int GetSpinsLaunched() const = 0;
};

class GachaponSpinService : public IGachaponSpinService {
public:
    static void Describe(Type<GachaponSpinService>& type);

    void LaunchSpin(const std::string& spin, const Action<const List<Ref<GachaPrizesModel>>&>& onSuccess,
                    const Action<int>& onError) override;
    int GetSpinsLaunched() const override;

private:
    Inject<GalvoraSpinsAdapter> _spinsAdapter;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
