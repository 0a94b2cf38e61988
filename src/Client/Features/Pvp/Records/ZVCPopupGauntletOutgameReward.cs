namespace Veltrane.Client;

/// <summary>The reward of a week or a season.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_RANK_REWARD_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGauntletOutgameReward : SingleScreen<ZVCPopupGauntletOutgameReward>
{
    /// <summary>The standing that was rewarded. Set by whoever opens the popup.</summary>
    public static PvpState? m_ZVMPVPData { get; set; }

    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    // TODO(ZVCPopupGauntletOutgameReward): all that it shows, and the new season's popup after it
    public void Open(bool bWeeklyReward, ZVMRewardData? cZVMRewardData, bool bRank, bool bChangeScore) => UIOpened();

    public void OpenForLeague(ZVMRewardData? cZVMRewardData) => UIOpened();

    [DropsPlayer]
    static void Forget() => m_ZVMPVPData = null;
}
