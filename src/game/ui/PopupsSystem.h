#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace game {

class IBaseQuestModel;
class ClientSaleService;
class PremiumResearchStaticModel;
class RewardChoicePopup;
class RewardChoiceVideoPopup;
class SaleDynamicModel;
class SaleStaticModel;
class UIDraftBoosterModel;
class UIGalvoraBoosterModel;
class UITimeWarpModel;
class WatchVideoForBoosterPopup;
class WatchVIPVideoPopup;

/// Opens the park's popups. They go on the same stack as the menus and there is no queue: each opener hands its popup
/// the data and then pushes it, so the data arrives even when the push is refused. Each is defined beside its popup.
class PopupsSystem : public Component {
public:
    static void Describe(Type<PopupsSystem>& type);

    Sequence ShowPopup(MarketMenu& popup);

    /// The top menu, if that is a popup.
    Ref<PopupMenu> CurrentPopup() const;
    bool HasPopupVisible() const;

    /// Never hides a menu that is no popup.
    Sequence HideCurrentPopup();

    // Messages and questions.

    /// `title` and `description` are keys. `onClose` is called when the player closes it.
    Sequence ShowLabelPopup(const std::string& title, const std::string& description, const Action<>& onClose = {});
    Sequence ShowErrorPopup();
    /// Shows its texts as they are.
    void ShowGenericPopup(const std::string& title, const std::string& description, const Action<>& onClose = {});
    /// Accepting leaves the popup open: `onAccept` hides it.
    void ShowBinaryChoicePopup(const std::string& titleKey, const std::string& descriptionKey, const Action<>& onAccept,
                               const Action<>& onCancel = {});
    /// For the `WaitingService`, which also closes it.
    Sequence ShowWaitingServerResponsePopup();
    /// The explanation of large numbers is shown once.
    bool CanShowQuantitiesPopup() const;
    PopupMenu& ShowQuantitiesPopup();
    void ShowFAQPopup();
    void ShowSocialMediaPopup();
    void ShowMigrationPopup();

    // Videos.

    WatchVIPVideoPopup& ShowWatchVIPVideoPopup();
    WatchVideoForBoosterPopup& ShowWatchVideoForBusBoosterPopup();
    WatchVideoForBoosterPopup& ShowWatchVideoForShopsBoosterPopup();
    WatchVideoForBoosterPopup& ShowWatchVideoForCheckoutsBoosterPopup();
    RewardChoicePopup& ShowRewardChoicePopup();
    RewardChoiceVideoPopup& ShowRewardChoiceVideoPopup();
    void ShowX2VideoPopup();
    void ShowGachaponTicketsVideoPopup();

    // Purchases and offers.

    /// Tells the player that there are not enough gems for a price.
    void ShowBuyTokensPopup(int tokenPrice);
    void ShowBuyPremiumResearchPopup(const Ref<PremiumResearchStaticModel>& premiumResearchStaticModel, int quantity,
                                     int price);
    void ShowBuyDraftBoosterPopup(const Ref<UIDraftBoosterModel>& boosterModel);
    void ShowBuyGalvoraBoosterPopup(const Ref<UIGalvoraBoosterModel>& boosterModel);
    void ShowBuyGalvoraBoosterConfirmationPopup(const Ref<UIGalvoraBoosterModel>& boosterModel);
    void ShowBuyTimeWarpPopup(const Ref<UITimeWarpModel>& timeWarpModel);
    void ShowManagersPackConfirmationPopup(const std::string& managerPackSpinId);
    void ShowSalePopup(const Ref<SaleDynamicModel>& sale);
    void ShowClientSalePopup(const Ref<SaleStaticModel>& sale);

    // Explanations.

    void ShowPiggyBankInfoPopup();
    void ShowNoAdsTemporaryInfoPopup();
    void ShowDraftBoosterMultiplierInfoPopup();
    void ShowCollectionInfoPopup(const std::string& collectionId);
    void ShowGeneratorManagerInfoPopup(const std::string& managerId);
    void ShowSpecialRideLockedPopup(const std::string& rideId);
    void ShowSpecialRideLevelsInfoPopup(const std::string& rideId);

    // Quests, events and minigames.

    void ShowRemoveTemporaryQuestPopup(const Ref<IBaseQuestModel>& model,
                                       const Action<const std::string&>& onRemoveQuest);
    void ShowQuestRotatingEventEntryPopup();
    void ShowQuestRotatingEventEndPopup();
    void ShowPiratesWithdrawPopup();
    void ShowPiratesWinPopup();
    void ShowPiratesGoalCheckPopup();

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<ClientSaleService> _clientSaleService;
};

} // namespace game
