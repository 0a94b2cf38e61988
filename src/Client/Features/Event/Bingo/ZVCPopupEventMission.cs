/*
 * Lists the missions in the bingo event's mission tab and lets the player claim them. A claim
 * first passes the time check from Open, then goes to the server. The reply arrives in OnRecv,
 * which closes the popup and reports the tile to the callback from Open.
 */
namespace Veltrane.Client;

/// <summary>The missions of a bingo board. Each marks a tile when it is claimed.</summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT", "ZVM_UI_POPUP_EVENT_BINGO_SPECIALMISSION", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEventMission : Popup<ZVCPopupEventMission>
{
    /// <summary>
    /// A result of false stops the claim. OnTouchComplete passes true for bShowPopup.
    /// </summary>
    public delegate bool CheckTime(bool bShowPopup);

    public delegate void OnComplete(int eventID, int tileIndex);

    public ZVCUIComStateButton m_btnBack = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public List<ZVCPopupEventMissionSlot> m_listSlot = [];

    ZVMEventBingoTemplet? m_bingoTemplet;
    CheckTime? dCheckTime;
    OnComplete? dOnComplete;

    public override string MenuName => "Spacial Mission";

    public void Open(ZVMEventBingoTemplet bingoTemplet, CheckTime checkEventTime, OnComplete onComplete)
    {
        (m_bingoTemplet, dCheckTime, dOnComplete) = (bingoTemplet, checkEventTime, onComplete);
        Refresh();
        UIOpened();
    }

    public void Refresh()
    {
        // Before the first Open there is no templet, and the missions of tab 0 are asked for.
        var missions = ZVMMissionManager.GetMissionTempletListByType(m_bingoTemplet?.m_BingoMissionTabId ?? 0);
        foreach (var (row, mission) in m_listSlot.ShowFor(missions))
        {
            row.SetData(mission);
        }
    }

    public void OnRecv(ZVMPacket_MISSION_COMPLETE_ACK sPacket)
    {
        // Ignores unknown missions and those of any other type, so the popup stays open for them.
        if (ZVMMissionManager.GetMissionTemplet(sPacket.missionID) is { m_TabTemplet.m_MissionType: ZVM_MISSION_TYPE.BINGO } mission)
        {
            var tile = mission.m_MissionReward.FirstOrDefault();
            // Closed before the callback runs, so the popup is no longer in the way when the tile
            // is reported.
            Close();
            // The mission's first reward describes the tile: its id is the event and its value the
            // index, so id 12 with value 7 reports tile 7 of event 12. Without a reward, 0 and -1
            // are reported.
            dOnComplete?.Invoke(tile?.reward_id ?? 0, tile?.reward_value ?? -1);
        }
    }

    protected override void InitUI()
    {
        Bind(m_btnBack, Close);
        Bind(m_btnClose, Close);
        m_listSlot.ForEach(row => row.Init(MissionActions.Follow, OnTouchComplete));
    }

    void OnTouchComplete(ZVMMissionTemplet mission)
    {
        // Only a clear false stops the claim; without a callback the result is null and the claim
        // goes on.
        if (dCheckTime?.Invoke(true) != false)
        {
            mission.Claim();
        }
    }
}
