/*
 * Separates what the map menu reads from where it is found: the menu holds the interface, and the
 * class behind it draws on settings, a service and the container. The menu fetches a new instance
 * whenever its data is set and takes the nested widget models from it.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

// Names suffice for types that appear just inside Ref and Inject.
class IBrandBonusWidgetUIModel;
class IEvolutionUIService;
class IIslandCompletedRewardInfoPopupModel;
class IWorldMapIslandsWidgetUIModel;
class NewIslandMenuUISettings;

/// What the map shows around its page, and how it presents a new island.
class IWorldMapMenuUIModel : public virtual Object {
public:
    virtual Ref<IBrandBonusWidgetUIModel> BrandBonusModel() const = 0;
    virtual Ref<IWorldMapIslandsWidgetUIModel> IslandsModel() const = 0;
    // The getters for a new island take its id on each call, because the model is not tied to one
    // island. During an inauguration the menu asks about the next island while its panels still
    // belong to the present one.
    virtual Color GetNewIslandBackgroundColor(const std::string& islandId) const = 0;
    virtual Color GetNewIslandGradientColor(const std::string& islandId) const = 0;
    virtual Color GetNewIslandIconBackgroundColor(const std::string& islandId) const = 0;
    virtual Ref<Sprite> GetNewIslandIcon(const std::string& islandId) const = 0;
    virtual Ref<Sprite> GetNewIslandIllustration(const std::string& islandId) const = 0;
    virtual std::string GetNewIslandName(const std::string& islandId) const = 0;
    // Also takes the id, so SelectIsland() can ask for the island it is about to show before the
    // model is replaced.
    virtual Ref<IIslandCompletedRewardInfoPopupModel> GetRewardInfoModel(const std::string& islandId) const = 0;
};

class WorldMapMenuUIModel : public IWorldMapMenuUIModel {
public:
    static void Describe(Type<WorldMapMenuUIModel>& type);

    Ref<IBrandBonusWidgetUIModel> BrandBonusModel() const override;
    Ref<IWorldMapIslandsWidgetUIModel> IslandsModel() const override;
    Color GetNewIslandBackgroundColor(const std::string& islandId) const override;
    Color GetNewIslandGradientColor(const std::string& islandId) const override;
    Color GetNewIslandIconBackgroundColor(const std::string& islandId) const override;
    Ref<Sprite> GetNewIslandIcon(const std::string& islandId) const override;
    Ref<Sprite> GetNewIslandIllustration(const std::string& islandId) const override;
    std::string GetNewIslandName(const std::string& islandId) const override;
    Ref<IIslandCompletedRewardInfoPopupModel> GetRewardInfoModel(const std::string& islandId) const override;

private:
    // Filled by the container, so create the model through it, as the menu service does.
    Inject<Container> _container;
    Inject<NewIslandMenuUISettings> _settings;
    Inject<IEvolutionUIService> _evolutionUIService;
};

} // namespace game
