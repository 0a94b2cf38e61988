using System.Collections;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// The race. The player chooses a lane, the server decides who wins, and the two courses are then made so that it comes true. The track
/// moves below the player's runner.
/// </summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT_PF_RACE", "ZVM_UI_EVENT_RACE_HUD", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupEventRace : Popup<ZVCPopupEventRace>
{
    const string SpriteBundle = "AB_UI_ZVM_UI_EVENT_RACE_SPRITE";
    const string BubbleBundle = "AB_UI_ZVM_UI_EVENT_RACE_BUBBLE";
    const float GoalSeconds = 2.5f;

    /// <summary>From the start to the goal.</summary>
    public List<SceneObject> m_lstEventPoint = [];
    public Animator m_AnimatorIntro = null!;
    public Animator m_AnimatorGoal = null!;
    public Image m_imgGoal = null!;
    public ZVCAnimationActor m_AnimationActor1 = null!;
    public ZVCAnimationActor m_AnimationActor2 = null!;

    public Image? m_imgStreaks1;
    public Image? m_imgStreaks2;
    public Color m_colTeamA = Palette.TeamRed;
    public Color m_colTeamB = Palette.TeamBlue;

    /// <summary>Holds both lanes.</summary>
    public SceneObject m_trMoveObjParent = null!;
    public SceneObject m_objSelectMark = null!;
    public Image m_imgSelectMark = null!;
    public ZVCUIComStateButton m_btnSkip = null!;

    /// <summary>The way out before a race.</summary>
    public ZVCUIComStateButton? m_btnClose;
    public ZVCUIComStateButton m_btnSelectLine1 = null!;
    public ZVCUIComStateButton m_btnSelectLine2 = null!;

    /// <summary>How quickly the view follows the runner.</summary>
    public float m_lerpValue = 2;
    public float m_CountdownWaitSeconds = 3.3f;

    /// <summary>Height of the mark above the runner's feet.</summary>
    public float m_fArrowPosY = 320;

    ZVMPACKET_RACE_START_ACK? m_ZVMPACKET_RACE_START_ACK;
    RaceTeam m_SelectedTeam;
    int m_SelectedLine;
    bool m_bWaitForPacket;

    /// <summary>The runners are on their way.</summary>
    bool m_bUpdate;
    bool m_bFirstGoal = true;

    /// <summary>The start of the track, with room for the signs beside the runners.</summary>
    Vector3 startOfTrack;

    /// <summary>Decided, and on the screen.</summary>
    public bool IsRun => m_ZVMPACKET_RACE_START_ACK is not null;

    public void Open(RaceTeam selectedTeam, string teamA_SDUnitName, string teamB_SDUnitName)
    {
        (m_SelectedTeam, m_teamA_SDUnitName, m_teamB_SDUnitName) = (selectedTeam, teamA_SDUnitName, teamB_SDUnitName);
        ResetPosition();
        ShowDeveloperPanel();
        Object.Show();
        PlayMusic("UI_SPORT_RACE_02");
        m_AnimatorIntro.Play("ZVM_UI_EVENT_RACE_HUD_INTRO_INTRO");
        UIOpened();
    }

    public void OnRecv(ZVMPACKET_RACE_START_ACK sPacket)
    {
        StageRace(sPacket);
        StopAllRoutines();
        StartRoutine(StartRace());
    }

    /// <summary>The lanes can be chosen again, unless the day has turned meanwhile: then a team has to be chosen first.</summary>
    public void OnStartRefused()
    {
        m_bWaitForPacket = false;
        if (ZVCUIEventSubUIRace.RaceSummary?.racePrivate is null)
        {
            Close();
        }
    }

    /// <summary>Nobody leaves a race that runs. Before it there is nothing to lose.</summary>
    public override void OnBackButton()
    {
        if (m_ZVMPACKET_RACE_START_ACK is null)
        {
            Close();
        }
    }

    public override void CloseInternal()
    {
        StopAllRoutines();
        ResetData();
        CloseFigures();
        base.CloseInternal();
        ZVCSoundManager.StopAllSound();
        ZVCSoundManager.StopMusic();
        ZVCSoundManager.PlayScenMusic();
    }

    protected override void InitUI()
    {
        Bind(m_btnSkip, OnClickSkip);
        Bind(m_btnClose, OnBackButton);
        Bind(m_btnSelectLine1, () => OnClickSelectLine(0));
        Bind(m_btnSelectLine2, () => OnClickSelectLine(1));
        InitDeveloperPanel();
        startOfTrack = m_trMoveObjParent.LocalPosition;
    }

    protected override void OnFrame()
    {
        if (m_bUpdate && m_My is { } mine && m_Other is { } other)
        {
            if (RaceRunner.RunBoth(mine, other, Time.Delta))
            {
                m_bUpdate = !mine.HasArrived || !other.HasArrived;
                if (m_bFirstGoal)
                {
                    BeginEnd();
                }
            }

            Follow(mine, m_lerpValue * Time.Delta);
            CheckBubble(mine, other);
        }
    }

    static void PlayMusic(string name)
    {
        ZVCSoundManager.StopAllSound();
        ZVCSoundManager.StopMusic();
        ZVCSoundManager.PlayMusic(name, bLoop: true, 1, bForce: false, 0);
    }

    void OnClickSelectLine(int line)
    {
        if (!m_bWaitForPacket && m_ZVMPACKET_RACE_START_ACK is null)
        {
            (m_bWaitForPacket, m_SelectedLine) = (true, line);
            ZVCPacketSender.Send_ZVMPACKET_RACE_START_REQ(line);
        }
    }

    IEnumerator StartRace()
    {
        m_AnimatorIntro.Play("ZVM_UI_EVENT_RACE_HUD_INTRO_COUNTDOWN");
        yield return Wait.Seconds(m_CountdownWaitSeconds);
        m_bUpdate = true;
        PlayMusic("UI_SPORT_RACE");
        m_AnimatorIntro.Play("ZVM_UI_EVENT_RACE_HUD_INTRO_OUTRO");
    }

    IEnumerator EndRace(ZVMPACKET_RACE_START_ACK result)
    {
        m_AnimatorIntro.Object.Hide();
        m_AnimatorGoal.Object.Show();
        var hasBlueWon = result.isWin == (result.racePrivate.SelectTeam == RaceTeam.TeamB);
        m_imgGoal.Sprite = GetSprite(hasBlueWon ? "ZVM_UI_EVENT_RACE_HUD_GOAL_BLUE" : "ZVM_UI_EVENT_RACE_HUD_GOAL_RED");
        m_AnimatorGoal.Play("ZVM_UI_EVENT_RACE_HUD_GOAL");
        yield return Wait.Seconds(GoalSeconds);
        yield return Wait.Until(() => !m_bUpdate);
        ZVCSoundManager.StopAllSound();
        ZVCSoundManager.StopMusic();
        ZVCPopupEventRaceResult.Instance?.Open(result);
    }

    void BeginEnd()
    {
        m_bFirstGoal = false;
        StopAllRoutines();
        if (m_ZVMPACKET_RACE_START_ACK is { } result)
        {
            StartRoutine(EndRace(result));
        }
    }

    /// <summary>For a race that is about to begin, or in which somebody still runs.</summary>
    void OnClickSkip()
    {
        var isOver = !m_bFirstGoal && !m_bUpdate;
        if (m_ZVMPACKET_RACE_START_ACK is null || isOver || m_My is not { } mine || m_Other is not { } other)
        {
            return;
        }

        m_bUpdate = false;
        var goal = m_lstEventPoint[^1].LocalPosition.X;
        mine.PutAtGoal(goal);
        other.PutAtGoal(goal);
        Follow(mine, 1);
        CheckBubble(mine, other);
        BeginEnd();
    }

    void Follow(RaceRunner runner, float share)
    {
        var track = m_trMoveObjParent.LocalPosition;
        m_trMoveObjParent.LocalPosition = track with { X = float.Lerp(track.X, -runner.X, Math.Clamp(share, 0, 1)) };
        m_objSelectMark.LocalPosition = (runner.Actor.SDParent?.LocalPosition ?? Vector3.Zero) + (Vector3.UnitY * m_fArrowPosY);
    }

    static Sprite? GetSprite(string name) => ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(SpriteBundle, name);
}
