/*
 * Declares what the tier list needs: a model for a tier, a model that lists the tiers, the service
 * that finds that list by ride id, and the menu. The menu knows the data only through these
 * interfaces, and it keeps the id given to SetGeneratorId for PreShow to use.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Sprite;
}

namespace game {

class RideLevelWidgetPool;

/// One tier of a ride.
class IRideLevelWidgetUIModel : public virtual Object {
public:
    enum class eState { LOCKED, UNLOCKED };

    virtual eState State() const = 0;
    /// At which it starts.
    virtual int Level() const = 0;
    virtual float Multiplier() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
};
ENUM_NAMES(IRideLevelWidgetUIModel::eState, LOCKED, UNLOCKED);

class IRideLevelsInfoMenuUIModel : public virtual Object {
public:
    virtual List<Ref<IRideLevelWidgetUIModel>> RideLevelModels() const = 0;
};

class IRideLevelsInfoMenuUIService : public virtual Object {
public:
    virtual Ref<IRideLevelsInfoMenuUIModel> GetMenuUIModel(const std::string& generatorId) = 0;
};

/// Lists the tiers of a ride, over its sheet.
class RideLevelsInfoMenu : public MarketMenu {
public:
    static void Describe(Type<RideLevelsInfoMenu>& type);

    void SetGeneratorId(const std::string& generatorId) { _generatorId = generatorId; }
    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }

protected:
    void PreShow() override;

private:
    Inject<IRideLevelsInfoMenuUIService> _uiService;
    Ref<RideLevelWidgetPool> _rideLevelWidgetPool;
    // Empty until the first PreShow, so Refresh must not be called before it.
    Ref<IRideLevelsInfoMenuUIModel> _model;
    std::string _generatorId;
};

} // namespace game
