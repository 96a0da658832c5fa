#pragma once

#include "game/base/data/chests/ChestModel.h"
#include "game/base/server/GachaPrizesModel.h"

namespace game {

class BuildingsController;
class CallBase;
class CallFactory;
class IGameDynamicModel;
class ServerTimeController;

/// Opens chests through the server: by waiting, or at once for the premium price of the time that is left.
/// What cannot succeed is refused at once, with its error code.
class ChestSystem : public virtual Object {
public:
    using OnChestStartOpenSuccess = Action<>;
    using OnChestSuccess = Action<const GachaPrizes&>;
    using OnChestError = Action<int>;

    static void Describe(Type<ChestSystem>& type);

    void StartOpen(const std::string& chestId, const OnChestStartOpenSuccess& onStarted, const OnChestError& onError);

    // `inventoryIndex` is the chest's key in the dynamic model.
    void FinishOpen(const std::string& chestId, const std::string& inventoryIndex, const OnChestSuccess& onSuccess,
                    const OnChestError& onError);
    void FinishOpenFree(const std::string& chestId, const OnChestSuccess& onSuccess, const OnChestError& onError);
    void OpenInstantly(const std::string& chestId, const std::string& inventoryIndex, const OnChestSuccess& onSuccess,
                       const OnChestError& onError);
    void FinishOpenInstantly(const std::string& chestId, const std::string& inventoryIndex,
                             const OnChestSuccess& onSuccess, const OnChestError& onError);

    /// Negative once the chest is ready.
    TimeSpan GetOpenTimeLeft(const ChestDynamicModel& chest) const;

    /// The whole opening time for a chest that has not begun to open.
    TimeSpan GetOpenTimeLeft(const ChestModel& chest) const;

    int GetOpenInstantlyPriceQuantity(TimeSpan timeLeft) const;
    int GetOpenInstantlyPriceQuantity(const ChestDynamicModel& chest, TimeSpan& timeLeft) const;
    int GetOpenInstantlyPriceQuantity(const ChestModel& chest, TimeSpan& timeLeft) const;
    std::string GetOpenInstantlyPriceResource() const;

    /// Whether the user can pay for the time that is left.
    bool ValidateResources(const ChestDynamicModel& chest) const;

private:
    enum class Step { Start, Finish, OpenInstantly, FinishInstantly };

    /// A free chest goes before one of the player's.
    Ref<ChestDynamicModel> GetChest(const std::string& chestId) const;
    std::optional<int> FindRefusal(const std::string& chestId, Step step) const;

    template <class Call>
    void Send(const std::string& chestId, Step step, const Action<CallBase&>& onSuccess, const OnChestError& onError);

    /// The action that takes an opened chest away and hands its prizes over.
    Action<CallBase&> WhenOpened(const std::string& chestId, const std::string& inventoryIndex,
                                 const OnChestSuccess& onSuccess);

    Inject<IGameDynamicModel> _dynamicModel;
    Inject<ServerTimeController> _serverTime;
    Inject<BuildingsController> _buildingsController;
    Inject<CallFactory> _callFactory;
    Inject<IWarehouse<ChestModel>> _chestWarehouse;
};

/// Binds the chests.
struct DIChestInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
