/*
 * Separates the quests' code from the park's tables: users see just the interface, and the
 * implementation behind it fetches rows from the injected MarketGameStaticModel.
 */
#pragma once

#include "game/Game.h"

namespace game {

// Names are enough here, since the header merely passes references to these types; whoever reads a
// row must include its header.
class IRotatingEventQuestStaticModel;
class IRotatingEventQuestsGroupStaticModel;
class MarketGameStaticModel;

/// Reads the quests' tables.
class IRotatingEventQuestsStaticModelRepository : public virtual Object {
public:
    virtual Ref<IRotatingEventQuestsGroupStaticModel> GetGroupStaticModel(const std::string& groupId) const = 0;

    /// The templates of all groups.
    virtual List<Ref<IRotatingEventQuestStaticModel>> GetQuestStaticModels() const = 0;
};

/// Reads the park's tables.
class RotatingEventQuestsStaticModelRepository : public IRotatingEventQuestsStaticModelRepository {
public:
    static void Describe(Type<RotatingEventQuestsStaticModelRepository>& type);

    Ref<IRotatingEventQuestsGroupStaticModel> GetGroupStaticModel(const std::string& groupId) const override;
    List<Ref<IRotatingEventQuestStaticModel>> GetQuestStaticModels() const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
