#pragma once

#include "game/park/presentation/IProfitsWorldViewSystem.h"

namespace game {

class IProfitsWorldViewSpawnService;

/// Tells the rest of the screen that the income labels have been switched.
class IProfitsWorldViewEventsEmitter : public virtual Object {
public:
    virtual void OnProfitsWorldViewToggled(bool isActive) = 0;
};

/// Keeps the income labels in step with the player's switch.
class ProfitsWorldViewSystem : public IProfitsWorldViewSystem {
public:
    static void Describe(Type<ProfitsWorldViewSystem>& type);

    void Initialize() override;
    void Dispose() override;
    bool IsEnabled() const override { return _isInitialized; }
    bool IsShowing() const override;
    void Toggle() override;
    void TrySpawnNewViews() override;
    void Tick(float deltaTime) override;
    void HideAllViews() override;

private:
    Inject<IProfitsWorldViewSpawnService> _spawnService;
    Inject<IProfitsWorldViewEventsEmitter> _eventsEmitter;
    bool _isInitialized = false;
};

} // namespace game
