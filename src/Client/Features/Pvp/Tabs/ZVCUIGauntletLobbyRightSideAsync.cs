using static Veltrane.Client.ZVCUIDeckViewer;

namespace Veltrane.Client;

/// <summary>The own season in strategy matches, and the squad that fights while the player is away.</summary>
public sealed class ZVCUIGauntletLobbyRightSideAsync : ZVCUIGauntletLobbyRightSideBase
{
    static readonly int[] resources = [ZVMMain.IMI_ASYNC_PVP_TICKET, ZVMMain.IMI_PVP_POINT, ZVMMain.IMI_QUARTZ];

    public ZVCUIComStateButton m_csbtnAsyncDefenseDeck = null!;

    /// <summary>Called when the squad screen has been left.</summary>
    [NotInLayout]
    public Action? m_dOnBackButton;

    protected override PvpState? GetPvpData() => ZVCScenManager.CurrentUserData()?.m_AsyncData;

    public override void InitUI()
    {
        base.InitUI();
        ZVCUtil.SetBindFunction(m_csbtnAsyncDefenseDeck, OpenDefence);
    }

    static bool Differ(ZVMDeckData one, ZVMDeckData other) =>
        (one.m_ShipUID, one.m_LeaderIndex, one.m_OperatorUID) != (other.m_ShipUID, other.m_LeaderIndex, other.m_OperatorUID)
        || one.m_listDeckUnitUID.Zip(other.m_listDeckUnitUID).Any(static pair => pair.First != pair.Second);

    void OpenDefence() =>
        ZVCUIDeckViewer.Instance?.Open(
            new DeckViewerOption
            {
                MenuName = ZVCUtilString.GET_STRING_GAUNTLET,
                eDeckviewerMode = DeckViewerMode.AsyncPvpDefenseDeck,
                dOnDeckSideButtonConfirmForAsync = Confirm,
                DeckIndex = new(ZVM_DECK_TYPE.NDT_PVP_DEFENCE, 0),
                dOnBackButton = m_dOnBackButton,
                SelectLeaderUnitOnOpen = true,
                bEnableDefaultBackground = true,
                upsideMenuShowResourceList = resources,
                bUseAsyncDeckSetting = true,
                StageBattleStrID = "",
            }
        );

    void Confirm(ZVMDeckIndex index, ZVMDeckData before)
    {
        if (ZVCScenManager.CurrentUserData()?.m_ArmyData.GetDeckData(index) is { } deck && Differ(deck, before))
        {
            ZVCPacketSender.Send_ZVMPacket_UPDATE_DEFENCE_DECK_REQ(deck);
        }

        m_dOnBackButton?.Invoke();
    }
}
