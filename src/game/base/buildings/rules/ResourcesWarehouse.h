#pragma once

#include "engine/core/Map.h"
#include "game/base/buildings/rules/ResourceStaticModel.h"

namespace game {

/// What a template names where it has no cost, product or worker.
inline constexpr const char* NoResource = "none";

/// Seconds are priced as units of this resource.
inline constexpr const char* TimeResource = "time";

/// So many units of one resource.
struct ResourceQuantity {
    std::string resource = NoResource;
    int amount = 0;
};

/// Amounts of resources, and their prices in the premium one. No amount has an upper limit here.
class ResourcesWarehouse : public virtual Object {
public:
    /// Each definition brings its `initial` amount. Resources that are not named keep what they have.
    virtual void Init(const std::string& json);
    virtual void InitWithArray(const List<Ref<ResourceStaticModel>>& resourcesDefinitions);

    virtual void Set(const std::string& resource, int amount);
    /// 0 for a resource that has no amount.
    virtual int Get(const std::string& resource) const;
    virtual Ref<ResourceStaticModel> GetDefinition(const std::string& resource) const;

    /// Both refuse a negative amount, and `Spend` one that is not covered.
    virtual bool Spend(const std::string& resource, int amount);
    virtual bool Store(const std::string& resource, int amount);

    virtual int GetPremium() const;
    /// Empty when no definition is marked `premium`.
    virtual std::string GetPremiumId() const;

    /// 0 for a negative amount and for "none". Throws for a resource without a definition, rather than give it away.
    virtual int CalculateConversionToPremium(const std::string& resource, int amount) const;

    /// The price at the greatest bound that is not above the amount; 0 below the first.
    virtual int ValueByRange(int amount, const List<int>& ranges, const List<int>& values) const;

    /// The price on the line from the origin through the bounds, which goes on past the last; rounded up.
    virtual int InterpolatedValueByRange(int amount, const List<int>& ranges, const List<int>& values) const;

    Map<std::string, int> resources;
    Map<std::string, Ref<ResourceStaticModel>> definitions;
};

/// The part of a refund that fits below a capacity. A balance that is above the capacity stays as it is.
int RefundThatFits(int refund, int held, int capacity);

} // namespace game
