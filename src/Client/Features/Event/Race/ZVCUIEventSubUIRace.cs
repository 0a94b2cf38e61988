/*
 * Draws the race page of an event: both teams' points, who leads, the team the player has backed,
 * the tickets and the races left. Init binds the buttons once, Open ties the page to a tab and
 * decides whether the rules come up first, and Refresh redraws from the static summary and race
 * day. Those two and the event ID are static, so they outlive the page and OpenRace works without
 * an instance; Drop resets them. The start button runs OnClickStartRace, which leads to the race
 * if a team is backed and to the choice of a team if not.
 */
using System.Collections;
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>Two runners and their points today. Whoever has backed one of them may race.</summary>
public sealed class ZVCUIEventSubUIRace : ZVCUIEventSubUIBase
{
    /// <summary>
    /// The key holds no event ID, so one mark covers all race events: the rules come up by
    /// themselves only until it is set.
    /// </summary>
    const string ALREADY_OPENED_KEY = "EVENT_RACE_ALREADY_OPENED";

    static int m_raceDay;
    /// <summary>
    /// Copied from the tab by Open, because the static OpenRace can't reach m_tabTemplet. It is 0
    /// before the first Open and after Drop.
    /// </summary>
    static int m_eventId;

    public Label m_lbDaysElapsed = null!;
    public Label? m_lbEventDesc;
    public Label m_lbTeamRedScore = null!;
    public Label m_lbTeamBlueScore = null!;
    public SceneObject? m_objTeamRedWin;
    public SceneObject? m_objTeamRedSymbol;
    public SceneObject? m_objTeamBlueWin;
    public SceneObject? m_objTeamBlueSymbol;
    public SceneObject? m_objRedTeamSelect;
    public SceneObject? m_objBlueTeamSelect;
    public ZVCUICharacterView m_redTeamCharacter = null!;
    public ZVCUICharacterView m_blueTeamCharacter = null!;
    public ZVCUIComStateButton? m_csbtnHelp;
    public ZVCUIComStateButton? m_csbtnRewardInfo;
    public ZVCUIComStateButton? m_csbtnMission;
    public ZVCUIComStateButton m_csbtnStartRace = null!;
    public Image? m_imgTicket;
    public Label? m_lbRaceRemainCount;
    public Label? m_lbRaceTicketCount;

    /// <summary>Tickets for one race.</summary>
    public Label? m_lbRaceTicketPrice;
    public SceneObject? m_objMissionRedDot;
    public Color m_enableText = Palette.Text;
    public Color m_disableText = Palette.HarmText;
    public int m_guideId;

    /// <summary>The rules are about to be shown, and the buttons wait for that.</summary>
    bool m_bBeginnerOpen;

    /// <summary>As the server told it last.</summary>
    public static ZVMRaceSummary? RaceSummary { get; set; }

    /// <summary>
    /// Counted from zero. Setting it redraws nothing; the label follows at the next Refresh.
    /// </summary>
    public static int RaceDay
    {
        set => m_raceDay = value;
    }

    /// <summary>
    /// Null is read throughout as "no team backed yet", and is also the answer while there is no
    /// summary.
    /// </summary>
    static ZVMRacePrivate? Own => RaceSummary?.racePrivate;

    /// <summary>Only a player who has backed a team gets in.</summary>
    public static void OpenRace()
    {
        if (ZVMEventRaceTemplet.Find(m_eventId) is { } race && Own is { } own)
        {
            ZVCPopupEventRace.Instance?.Open(
                own.SelectTeam,
                RaceTeams.GetSDUnitName(race.TeamAUnitImageType, race.TeamAUnitId),
                RaceTeams.GetSDUnitName(race.TeamBUnitImageType, race.TeamBUnitId)
            );
        }
    }

    public override void Init()
    {
        base.Init();
        // The flag is read inside the lambda, at each click, so binding once is enough although
        // its value changes later.
        SetBindFunction(m_csbtnHelp, () => Unless(m_bBeginnerOpen, OpenHelp));
        SetBindFunction(m_csbtnMission, () => Unless(m_bBeginnerOpen, () => ZVCPopupEventRaceMission.Instance?.Open(EventID)));
        SetBindFunction(m_csbtnRewardInfo, () => Unless(m_bBeginnerOpen, () => ZVCPopupEventRaceReward.Instance?.Open(EventID)));
        SetBindFunction(m_csbtnStartRace, () => Unless(m_bBeginnerOpen, OnClickStartRace));
        SetHotkey(m_csbtnHelp, HotkeyEventType.Help);
        SetHotkey(m_csbtnStartRace, HotkeyEventType.Confirm);
        m_redTeamCharacter.Init();
        m_blueTeamCharacter.Init();
        // Refresh looks the race up by event ID, so the table has to be there before the first
        // Open. A filled table is not loaded again.
        if (ZVMEventRaceTemplet.Values.Count == 0)
        {
            ZVMEventRaceTemplet.Load();
        }
    }

    public override void Open(ZVMEventTabTemplet tabTemplet)
    {
        // This comes first: EventID, SetDateLimit and Refresh all read the tab from here.
        m_tabTemplet = tabTemplet;
        m_eventId = tabTemplet.m_EventID;
        SetLabelText(m_lbEventDesc, GetString(tabTemplet.m_EventHelpDesc));
        SetDateLimit();
        Refresh();
        m_bBeginnerOpen = false;
        if (StoredSettings.Store.GetInt(ALREADY_OPENED_KEY) != 0)
        {
            return;
        }

        // Whoever has backed a team already is not shown the rules; the mark is set at once,
        // without the wait.
        if (Own is not null)
        {
            StoredSettings.Store.SetInt(ALREADY_OPENED_KEY, 1);
            return;
        }

        // Set before the routine starts, so that the buttons are dead during its one second.
        m_bBeginnerOpen = true;
        StartRoutine(ShowRules());
    }

    /// <summary>Whatever has covered the page has ended the wait for the rules.</summary>
    public override void UnHide()
    {
        // If the flag is still up, ShowRules never reached its end. Without a new start the
        // buttons would stay dead, since only that routine or another Open clears the flag.
        if (m_bBeginnerOpen)
        {
            StartRoutine(ShowRules());
        }
    }

    public override void Refresh()
    {
        var result = RaceSummary?.raceResult ?? new();
        var (red, blue) = (result.TeamAPoint, result.TeamBPoint);
        // The day is stored from zero and shown from one: 0 is shown as 1, 6 as 7.
        m_lbDaysElapsed.Text = GetString("SI_PF_EVENT_RACE_COMMON_UI_REWARD_TEXT", m_raceDay + 1);
        (m_lbTeamRedScore.Text, m_lbTeamBlueScore.Text) = ($"{red:N0}", $"{blue:N0}");
        // A tie marks both teams, but no points mark neither: 7 to 3 marks red, 5 to 5 both, 0 to
        // 0 none.
        ShowLead(red >= blue && red > 0, m_objTeamRedWin, m_objTeamRedSymbol);
        ShowLead(blue >= red && blue > 0, m_objTeamBlueWin, m_objTeamBlueSymbol);
        SetGameobjectActive(m_objRedTeamSelect, Own is { SelectTeam: RaceTeam.TeamA });
        SetGameobjectActive(m_objBlueTeamSelect, Own is { SelectTeam: RaceTeam.TeamB });
        // With no race for this event, the characters and the start button keep what they showed
        // before.
        if (ZVMEventRaceTemplet.Find(EventID) is { } race)
        {
            RaceTeams.ShowIn(m_redTeamCharacter, race.TeamAUnitImageType, race.TeamAUnitId);
            RaceTeams.ShowIn(m_blueTeamCharacter, race.TeamBUnitImageType, race.TeamBUnitId);
            SetRaceStartButtonInfo(race);
        }

        SetGameobjectActive(m_objMissionRedDot, ZVCPopupEventRaceMission.Instance?.GetMissionRedDotState(EventID) == true);
    }

    public override void Close() => CleanUp();

    protected override void OnDestroyed() => CleanUp();

    int EventID => m_tabTemplet?.m_EventID ?? 0;

    static void Unless(bool isBusy, Action act)
    {
        if (!isBusy)
        {
            act();
        }
    }

    static void ShowLead(bool leads, params ReadOnlySpan<SceneObject?> marks)
    {
        foreach (var mark in marks)
        {
            SetGameobjectActive(mark, leads);
        }
    }

    /// <summary>
    /// Static state would otherwise carry one player's team and points over to the next.
    /// </summary>
    [DropsPlayer]
    static void Drop() => (RaceSummary, m_raceDay, m_eventId) = (null, 0, 0);

    void SetRaceStartButtonInfo(ZVMEventRaceTemplet race)
    {
        SetImageSprite(m_imgTicket, ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(race.RaceTryItemId));
        var most = ZVMCommonConst.EVENT_RACE_PLAY_COUNT;
        // Without a backed team no race counts as run, so the full number is left. If the limit
        // were 5 and 2 were run, 3 would be left.
        var left = most - (Own?.racePlayCount ?? 0);
        var tickets = ZVCScenManager.CurrentUserData()?.m_InventoryData.GetCountMiscItem(race.RaceTryItemId) ?? 0;
        SetLabelText(m_lbRaceRemainCount, GetString("SI_PF_EVENT_RACE_COMMON_UI_START_COUNT_TEXT", CodeOf(left >= 1), left, most));
        SetLabelText(m_lbRaceTicketPrice, $"{race.RaceTryItemValue}");
        SetLabelText(m_lbRaceTicketCount, $"<color={CodeOf(tickets >= race.RaceTryItemValue)}>{tickets}</color>");
        // Only the races left lock the button. Too few tickets merely change the colour of their
        // number; the click itself checks them through Bill.
        m_csbtnStartRace.SetLock(left < 1);
    }

    string CodeOf(bool isEnough) => $"#{(isEnough ? m_enableText : m_disableText).ToHex()}";

    void OnClickStartRace()
    {
        // The checks stop at the first failure, so the price is looked at only for a running event
        // that has a race. CheckEventTime tells the player itself when the event is over.
        if (
            !CheckEventTime()
            || ZVMEventRaceTemplet.Find(EventID) is not { } race
            || !Bill.Check((race.RaceTryItemId, race.RaceTryItemValue))
        )
        {
            return;
        }

        if (Own is not null)
        {
            OpenRace();
        }
        else
        {
            ZVCPopupEventRaceTeamSelect.Instance?.Open(EventID);
        }
    }

    IEnumerator ShowRules()
    {
        yield return Wait.Seconds(1);
        // Stored only after the wait, so a page left within that second tries again next time.
        StoredSettings.Store.SetInt(ALREADY_OPENED_KEY, 1);
        m_bBeginnerOpen = false;
        OpenHelp();
    }

    void OpenHelp() => ZVCUIPopupTutorialImagePanel.Instance?.Open(m_guideId);

    void CleanUp()
    {
        m_redTeamCharacter.CleanUp();
        m_blueTeamCharacter.CleanUp();
    }
}
