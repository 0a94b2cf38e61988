/*
 * Lets the player pick one of the two teams and sends the choice to the server. Open clears the
 * marks and locks OK, Select stores the team and unlocks it, and OK closes the popup and sends the
 * request. The answer goes to ZVCPacketHandlersLobby, which keeps the new state and opens the
 * race.
 */
namespace Veltrane.Client;

/// <summary>Asks which team the player backs today. There is no way back.</summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT_PF_RACE", "ZVM_UI_POPUP_EVENT_RACE_TEAM_SELECT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEventRaceTeamSelect : Popup<ZVCPopupEventRaceTeamSelect>
{
    public Image m_imgRedTeamUnit = null!;
    public Image m_imgBlueTeamUnit = null!;
    public SceneObject m_objRedSelected = null!;
    public SceneObject m_objBlueSelected = null!;
    public PointerTriggers? m_eventTriggerBg;
    public ZVCUIComStateButton m_csbtnRedTeamSelect = null!;
    public ZVCUIComStateButton m_csbtnBlueTeamSelect = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;

    /// <summary>
    /// Has a value even before a choice, possibly from the last opening, so only the lock on OK
    /// keeps it from being sent unasked.
    /// </summary>
    RaceTeam m_selectedTeam;

    public override string MenuName => "RACE TEAM SELECT";

    public void Open(int eventId)
    {
        m_objRedSelected.Hide();
        m_objBlueSelected.Hide();
        m_csbtnOK.SetLock(true);
        if (ZVMEventRaceTemplet.Find(eventId) is { } race)
        {
            m_imgRedTeamUnit.Sprite = RaceTeams.GetFaceCard(race.TeamAUnitImageType, race.TeamAUnitId);
            m_imgBlueTeamUnit.Sprite = RaceTeams.GetFaceCard(race.TeamBUnitImageType, race.TeamBUnitId);
        }

        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnRedTeamSelect, () => Select(RaceTeam.TeamA), HotkeyEventType.Left);
        Bind(m_csbtnBlueTeamSelect, () => Select(RaceTeam.TeamB), HotkeyEventType.Right);
        // The team is read when the request is sent, so the last click counts: red and then blue
        // sends TeamB. Cancel and the background send nothing.
        Bind(
            m_csbtnOK,
            () => CloseThen(() => ZVCPacketSender.Send_ZVMPACKET_RACE_TEAM_SELECT_REQ(m_selectedTeam)),
            HotkeyEventType.Confirm
        );
        Bind(m_csbtnCancel, Close);
        ZVCUtil.SetEventTriggerDelegate(m_eventTriggerBg, Close);
    }

    void Select(RaceTeam team)
    {
        m_selectedTeam = team;
        m_objRedSelected.SetActive(team == RaceTeam.TeamA);
        m_objBlueSelected.SetActive(team == RaceTeam.TeamB);
        m_csbtnOK.SetLock(false);
    }
}
