namespace Veltrane.Client;

/// <summary>A new season has begun, and this is what is left of the old standing.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_RANK_NEWSEASON_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGauntletNewSeasonAlarm : SingleScreen<ZVCPopupGauntletNewSeasonAlarm>
{
    /// <summary>Of the season before. Set by whoever opens the popup.</summary>
    public static PvpState? m_PrevZVMPVPData { get; set; }

    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    // TODO(ZVCPopupGauntletNewSeasonAlarm): all that it shows
    public void Open(bool bRank) => UIOpened();

    public void OpenForLeague() => UIOpened();

    [DropsPlayer]
    static void Forget() => m_PrevZVMPVPData = null;
}
