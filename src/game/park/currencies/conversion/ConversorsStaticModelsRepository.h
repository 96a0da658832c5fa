#pragma once

#include "game/Game.h"

namespace game {

class MarketGameStaticModel;

/// A conversion table: at each place of its two ascending lists, an amount got and the amount paid for it.
class IConversorStaticModel : public virtual Object {
public:
    virtual const std::string& Id() const = 0;
    virtual const std::string& SinkResourceId() const = 0;
    virtual const std::string& EarnResourceId() const = 0;
    virtual const List<int>& EarnAmountIntervals() const = 0;
    virtual const List<int>& SinkResourcePerAmountIntervals() const = 0;
};

/// Finds conversion tables. One that is missing is logged, and the answer is empty.
class IConversorsStaticModelsRepository : public virtual Object {
public:
    virtual Ref<IConversorStaticModel> GetStaticModel(const std::string& id) const = 0;
    virtual Ref<IConversorStaticModel> GetStaticModel(const std::string& sinkId, const std::string& earnId) const = 0;
};

/// Finds them in the table "conversors".
class ConversorsStaticModelsRepository : public IConversorsStaticModelsRepository {
public:
    static void Describe(Type<ConversorsStaticModelsRepository>& type);

    Ref<IConversorStaticModel> GetStaticModel(const std::string& id) const override;
    Ref<IConversorStaticModel> GetStaticModel(const std::string& sinkId, const std::string& earnId) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
