/*
 * Runs the co-op part of the guild lobby page: status text, countdown, red dot and button.
 * InitCoop binds the button, ShowCoop fills everything whenever the page gets its data, and
 * between those calls the page's one-second tick runs only SetCoopStatusTime while the co-op is
 * open. Once the known state has outlived its time, AskAnew requests a new one, and ShowCoop must
 * run again before it may send another.
 */
using static ClientPacket.Guild.GuildDungeonState;
using static Veltrane.Client.ZVCGuildCoopManager;

namespace Veltrane.Client;

// The co-op's state, with a countdown to its next turn. What comes then only the server knows.
public sealed partial class ZVCUIGuildLobbyInfo
{
    const double SecondsBetweenRequests = 10;

    /// <summary>One request for each time that the page is filled.</summary>
    bool m_bCoopStatusChanged;

    /// <summary>In service time.</summary>
    DateTime m_tLastPacketSendTime;

    public SceneObject m_objCoopNotice = null!;
    public Label m_lbCoopStatus = null!;
    public Label m_lbCoopRemainTime = null!;
    public ZVCUIComStateButton m_btnConsortiumCoop = null!;
    public SceneObject m_objGuildCoopRedDot = null!;

    static bool IsCoopOpen => ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_DUNGEON) && CheckFirstSeasonStarted();

    /// <summary>
    /// Tells only that the date has passed; where a request depends on it, HasNextSession is asked
    /// as well.
    /// </summary>
    static bool IsNextSessionDue => ZVCSynchronizedTime.IsFinished(m_NextSessionStartDateUTC);

    static bool HasNextSession => HasNextSessionData(m_NextSessionStartDateUTC);

    void InitCoop()
    {
        // A locked button must still report the click, so that OnClickCoop can tell the player why
        // the co-op is closed.
        m_btnConsortiumCoop.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_btnConsortiumCoop, OnClickCoop);
    }

    void ShowCoop()
    {
        // Cleared before SetCoopStatusTime below, which may send a request and set it again.
        m_bCoopStatusChanged = false;
        var key = m_GuildDungeonState switch
        {
            SeasonOut or SessionOut => "SI_PF_CONSORTIUM_LOBBY_MESSAGE_NOT_IN_PROGRESS",
            Adjust => "SI_PF_CONSORTIUM_LOBBY_MESSAGE_CALCULATE",
            PlayableGuildDungeon => "SI_PF_CONSORTIUM_LOBBY_MESSAGE_IN_PROGRESS",
            _ => null,
        };
        // A state without a text of its own, such as Invalid, leaves the label as it was.
        m_lbCoopStatus.Text = key is null ? m_lbCoopStatus.Text : ZVCStringTable.GetString(key);
        m_objGuildCoopRedDot.SetActive(CheckSeasonRewardEnable());
        m_btnConsortiumCoop.SetLock(!IsCoopOpen);
        m_objCoopNotice.SetActive(IsCoopOpen && m_GuildDungeonState != Invalid);
        if (m_objCoopNotice.ActiveSelf)
        {
            SetCoopStatusTime();
        }
    }

    void SetCoopStatusTime()
    {
        // The guarded cases must stay on top. SeasonOut shows why: before the next start it falls
        // to the default and counts down; after it, it asks anew if there is a next session and
        // hides the notice if there is none. Invalid may ask too, as the tick comes here even
        // while the notice is hidden.
        switch (m_GuildDungeonState)
        {
            case PlayableGuildDungeon or SessionOut when IsStateOld:
            case SeasonOut or Invalid when IsNextSessionDue && HasNextSession:
                AskAnew();
                break;
            case PlayableGuildDungeon:
                ShowTimeUntil(m_SessionEndDateUTC);
                break;
            case Invalid:
            case SeasonOut when IsNextSessionDue:
                m_objCoopNotice.Hide();
                break;
            default:
                // An old SessionOut has been caught above, so this serves states such as Adjust,
                // which ask and still show the countdown.
                if (IsStateOld)
                {
                    AskAnew();
                }

                m_objCoopNotice.Show();
                ShowTimeUntil(m_NextSessionStartDateUTC);
                break;
        }
    }

    void ShowTimeUntil(DateTime end)
    {
        // An end that passed five seconds ago gives minus five seconds and is shown as zero.
        var left = end - ZVCSynchronizedTime.GetServerUTCTime();
        m_lbCoopRemainTime.Text = ZVCUtilString.GetTimeSpanStringDay(left > TimeSpan.Zero ? left : TimeSpan.Zero);
    }

    void AskAnew()
    {
        var now = ServiceTime.Recent;
        // The send comes last, so it is tried only when the first two conditions hold, and flag
        // and time are set only when it reports success; otherwise the next tick tries again.
        // After a request at 12:00:00, a page filled again at 12:00:01 still waits until more than
        // ten seconds have gone by.
        if (
            !m_bCoopStatusChanged
            && (now - m_tLastPacketSendTime).TotalSeconds > SecondsBetweenRequests
            && ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_INFO_REQ(ZVCGuildManager.MyData.guildUid)
        )
        {
            (m_bCoopStatusChanged, m_tLastPacketSendTime) = (true, now);
        }
    }

    static void OnClickCoop()
    {
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_DUNGEON) || GetFirstSeasonTemplet() is null)
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.GUILD_DUNGEON);
        }
        else if (m_GuildDungeonState == Invalid && !IsNextSessionDue)
        {
            Prompts.Say("SI_PF_CONSORTIUM_SEASON_OPEN_BEFORE_TOAST_TEXT");
        }
        else if (IsNextSessionDue && HasNextSession)
        {
            // The state that is known is that of the session before.
            ZVC_SCEN_GUILD_LOBBY.Current?.SetReserveMoveToCoopScen(true);
            // Sent directly and not through AskAnew, so a click does not wait for the ten seconds.
            // The move is reserved beforehand, to be in place when the answer arrives.
            ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_INFO_REQ(ZVCGuildManager.MyData.guildUid);
        }
        else if (m_GuildDungeonState != Invalid && GuildDungeonTempletManager.GetCurrentSeasonTemplet(ServiceTime.Recent) is not null)
        {
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_GUILD_COOP, force: true);
        }
    }
}
