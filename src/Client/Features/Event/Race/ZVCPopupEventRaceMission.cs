/*
 * Lists the missions of a race event in rows and tells whether any can be claimed. Open and
 * GetMissionRedDotState both go through SetMissionData, which takes the missions from MissionsOf,
 * makes rows until there are enough and fills them. Rows stay in m_missionSlotList and are used
 * again at the next call.
 */
namespace Veltrane.Client;

/// <summary>The missions of a race, which bring its tickets.</summary>
[ScreenLayout(Bundle, "ZVM_UI_POPUP_EVENT_RACE_MISSION", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEventRaceMission : Popup<ZVCPopupEventRaceMission>
{
    const string Bundle = "AB_UI_ZVM_UI_EVENT_PF_RACE";

    public ScrollView m_scrollRect = null!;
    public PointerTriggers? m_eventTriggerBg;
    public ZVCUIComStateButton m_csbtnClose = null!;

    readonly List<ZVCUIMissionAchieveSlot> m_missionSlotList = [];

    public override string MenuName => "RACE MISSION";

    public void Open(int eventId)
    {
        SetMissionData(eventId);
        UIOpened();
    }

    /// <summary>The race's page asks for this whenever it is refreshed, which keeps the rows up to date.</summary>
    public bool GetMissionRedDotState(int eventId)
    {
        SetMissionData(eventId);
        // Without a user no mission counts as claimable; the rows have been filled all the same.
        return ZVCScenManager.CurrentUserData() is { } user
            && MissionsOf(eventId).Exists(mission => ZVMMissionManager.GetMissionStateData(mission, user).IsMissionCanClear);
    }

    protected override void InitUI()
    {
        Bind(m_csbtnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_eventTriggerBg, Close);
        ZVCUtil.SetScrollHotKey(m_scrollRect, this);
    }

    /// <summary>The missions of all tabs, one tab after another.</summary>
    static List<ZVMMissionTemplet> MissionsOf(int eventId) =>
        [.. ZVCEventMissionTemplet.Find(eventId)?.m_lstMissionTab.SelectMany(ZVMMissionManager.GetMissionTempletListByType) ?? []];

    void SetMissionData(int eventId)
    {
        var missions = MissionsOf(eventId);
        // Makes only the rows that are missing: with 3 there and 5 missions, two are added. It
        // stops early if no row can be made.
        while (
            m_missionSlotList.Count < missions.Count
            && ZVCUIMissionAchieveSlot.GetNewInstance(m_scrollRect.Content, Bundle, "ZVM_UI_POPUP_EVENT_RACE_MISSION_SLOT") is { } row
        )
        {
            m_missionSlotList.Add(row);
        }

        foreach (var (row, mission) in m_missionSlotList.ShowFor(missions))
        {
            // Both actions ask the row for its mission when they run, so a row that has been given
            // another mission acts on the new one.
            row.SetData(mission, static row => row.GetZVMMissionTemplet()?.Follow(), static row => row.GetZVMMissionTemplet()?.Claim());
        }
    }
}
