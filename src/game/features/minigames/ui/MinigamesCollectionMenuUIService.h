/*
 * Declares the chain of data behind the popup that lists the minigames: a service gives the menu's
 * model, which in turn gives one model per card. Every link is an interface with one
 * implementation here, and the widgets depend on the interfaces alone.
 */
#pragma once

#include "engine/render/models/Model.h"
#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IMinigamesUIService;
class MarketGameStaticModel;

/// One of the arcade's games.
class IMinigameCollectionWidgetUIModel : public virtual Object {
public:
    virtual std::string MinigameId() const = 0;
    virtual Ref<Sprite> Illustration() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string Description() const = 0;
};

class MinigameCollectionWidgetUIModel : public IMinigameCollectionWidgetUIModel {
public:
    static void Describe(Type<MinigameCollectionWidgetUIModel>& type);

    explicit MinigameCollectionWidgetUIModel(std::string minigameId);

    std::string MinigameId() const override { return _minigameId; }
    Ref<Sprite> Illustration() const override;
    std::string Name() const override;
    std::string Description() const override;

private:
    Inject<IMinigamesUIService> _uiService;
    // Copied at construction, so the card model does not depend on the table's key staying in
    // place.
    std::string _minigameId;
};

/// All of the arcade's games.
class IMinigamesCollectionMenuUIModel : public virtual Object {
public:
    // Builds a new list with new card models on every call, so callers should keep the result and
    // not ask in a loop.
    virtual List<Ref<IMinigameCollectionWidgetUIModel>> MinigameCollectionModels() const = 0;
};

class MinigamesCollectionMenuUIModel : public IMinigamesCollectionMenuUIModel {
public:
    static void Describe(Type<MinigamesCollectionMenuUIModel>& type);

    List<Ref<IMinigameCollectionWidgetUIModel>> MinigameCollectionModels() const override;

private:
    Inject<Container> _container;
    Inject<MarketGameStaticModel> _staticModel;
};

/// Serves the list of the arcade's games.
class IMinigamesCollectionMenuUIService : public virtual Object {
public:
    // Takes no id, unlike the ranking result's service, because the model covers the whole table.
    virtual Ref<IMinigamesCollectionMenuUIModel> GetMenuUIModel() const = 0;
};

class MinigamesCollectionMenuUIService : public IMinigamesCollectionMenuUIService {
public:
    static void Describe(Type<MinigamesCollectionMenuUIService>& type);

    Ref<IMinigamesCollectionMenuUIModel> GetMenuUIModel() const override;

private:
    // Needed to create the model, whose own container and table are injected.
    Inject<Container> _container;
};

} // namespace game
