/*
 * Builds a previewable pirates map out of small models that nest: a map lists connections, a
 * connection joins a left and a right node path, and a node path wraps one node. The withdraw
 * panel's model sits on top and holds the map beside its points. Nothing is generated, so a
 * preview assembles the chain by hand.
 */
#pragma once

#include "game/features/minigames/pirates/ui/MapWidgetUIModel.h"
#include "game/features/minigames/pirates/ui/PiratesUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestNodeWidgetUIModel : public INodeWidgetUIModel {
public:
    eState State() const override { return state; }
    int Level() const override { return level; }

    // Does not follow from the map's currentLevel, so nodes already passed must be given their
    // state one by one.
    eState state = eState::UNREACHED;
    int level = 0;
};

class TestNodePathWidgetUIModel : public INodePathWidgetUIModel {
public:
    Ref<INodeWidgetUIModel> NodeModel() const override { return node; }

    Ref<INodeWidgetUIModel> node;
};

class TestNodePathConnectionWidgetUIModel : public INodePathConnectionWidgetUIModel {
public:
    Ref<INodePathWidgetUIModel> LeftNodePathModel() const override { return left; }
    Ref<INodePathWidgetUIModel> RightNodePathModel() const override { return right; }
    bool HasConnection() const override { return hasConnection; }

    Ref<INodePathWidgetUIModel> left;
    Ref<INodePathWidgetUIModel> right;
    // Stays false even when left and right are both set, so a preview of a linked pair needs this
    // flag as well.
    bool hasConnection = false;
};

class TestMapWidgetUIModel : public IMapWidgetUIModel {
public:
    List<Ref<INodePathConnectionWidgetUIModel>> NodePathConnectionModels() const override { return connections; }
    int CurrentLevel() const override { return currentLevel; }

    List<Ref<INodePathConnectionWidgetUIModel>> connections;
    // Separate from the level in the withdraw model that holds this map. To preview level 3, set
    // both to 3, as neither is passed on to the other.
    int currentLevel = 0;
};

/// Previews the panel without a park.
class TestWithdrawWidgetUIModel : public IWithdrawWidgetUIModel {
public:
    int RiskPoints() const override { return riskPoints; }
    int SafePoints() const override { return safePoints; }
    int Level() const override { return level; }
    int Round() const override { return level; }
    bool CanWithdraw() const override { return canWithdraw; }
    Ref<IMapWidgetUIModel> MapModel() const override { return map; }

    int riskPoints = 0;
    int safePoints = 0;
    int level = 0;
    bool canWithdraw = false;
    Ref<IMapWidgetUIModel> map;
};

} // namespace game
