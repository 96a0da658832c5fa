#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class EpicResearchWidget;
class PremiumResearchSystem;

/// An entry of a list of figures, which knows whether its figure is owned.
class EpicResearchMenuWidget : public BaseWidget {
public:
    static void Describe(Type<EpicResearchMenuWidget>& type);

    virtual void SetResearchData(const std::string& id);
    void RefreshResearch();
    virtual void RefreshVisuals();
    bool IsResearchActive() const { return _isResearchActive; }

private:
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Ref<EpicResearchWidget> _researchWidget;
    bool _isResearchActive = false;
    std::string _researchID;
};

/// That of a premium car, which is locked until it is owned.
class PremiumCarMenuWidget : public EpicResearchMenuWidget {
public:
    static void Describe(Type<PremiumCarMenuWidget>& type);

    void RefreshVisuals() override;

private:
    Ref<Node> _levelLabel;
    Ref<Node> _lockedTab;
    Ref<Node> _lockedBackground;
    Ref<Node> _unlockedBackground;
    Ref<Node> _bonusTab;
};

} // namespace game
