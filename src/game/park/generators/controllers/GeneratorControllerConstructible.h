#pragma once

#include "game/park/generators/controllers/GeneratorControllerBase.h"

namespace game {

class GeneratorModelCommon;
class IGeneratorConstructionTimeFactory;
class IGeneratorConstructionTimeSubController;

/// What rides for visitors share: building one takes time, which a popup over the site counts down. Meanwhile, and
/// whenever its looks change, its cabins are empty.
class GeneratorControllerConstructible : public GeneratorControllerBase {
public:
    static void Describe(Type<GeneratorControllerConstructible>& type);

    void Reset() override;
    bool RefreshVisuals(bool changeVisuals, const Action<>& beforeRefreshVisuals = {}) override;
    void OnConstructionStateChanged(bool inProgress) override;

    Ref<GeneratorModelCommon> Model() const;

protected:
    /// Part of `Init`.
    void FollowConstruction();
    void TickConstruction(float deltaTime);

    /// Leaves nobody halfway to or from a cabin, so that the cabins can be emptied.
    virtual void SettleCabins() {}

private:
    void BeforeRefreshVisuals();

    Inject<IGeneratorConstructionTimeFactory> _constructionTimeFactory;
    Ref<IGeneratorConstructionTimeSubController> _constructionTimeSubController;
};

} // namespace game
