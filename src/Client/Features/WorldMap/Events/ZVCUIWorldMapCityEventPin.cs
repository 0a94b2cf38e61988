/*
 * Draws the marker of one city's event and keeps it current. Init stores the click handler and
 * SetData the city, the event and its templet; after that OnFrame redraws the marks at intervals.
 * Both go through StandingNow, which turns the raid's record or the city's dive into one Standing
 * value: mark, state, end time and whether a figure is shown. SetMarkAndStateUI only switches
 * objects on and off to match it, while loading or removing the figure is done by SetData,
 * PlaySDAnim and CleanUpSpineSD.
 */
using System.Numerics;
using static Veltrane.Client.ZVCASUIUnitIllust;
using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.Client;

/// <summary>A raid or a dive beside its city. Once filled it follows the raid's record, the dive and the clock by itself.</summary>
public sealed class ZVCUIWorldMapCityEventPin : Component
{
    readonly FrameTimer everySecond = new();
    int m_CityID;
    long m_EventUID;
    /// <summary>
    /// Null until SetData has found the templet, and again after an unknown id; StandingNow then
    /// returns null and redraws change nothing.
    /// </summary>
    ZVMWorldMapEventTemplet? found;
    OnClickEvent? dOnClickEvent;

    public ZVCUIComStateButton m_sbtnPin = null!;
    public StandingFigure m_rtSDRoot = null!;
    public SceneObject m_objRaid = null!;

    /// <summary>Who is fought alone appears as a hologram, not as a figure.</summary>
    public SceneObject m_objSoloRaid = null!;
    public Animator m_aniSoloRaid = null!;
    public Image m_imgSoloRaid = null!;
    public SceneObject m_objRaidComplete = null!;
    public SceneObject m_objRaidFailed = null!;
    public SceneObject m_objDive = null!;
    public SceneObject m_objDiveSpecial = null!;
    public SceneObject m_objDiveExpired = null!;
    public SceneObject m_objRaidArrow = null!;
    public SceneObject m_objDiveArrow = null!;
    public SceneObject m_objComplete = null!;
    public SceneObject m_objNew = null!;
    public SceneObject m_objHelp = null!;
    public SceneObject m_objProgress = null!;
    public SceneObject m_objLevel = null!;
    public Label m_lbLevel = null!;
    public SceneObject m_objTime = null!;
    public Label m_lbTime = null!;

    public delegate void OnClickEvent(int cityID, int eventID, long eventUID);

    public enum eMark
    {
        None,
        RaidReady,
        RaidComplete,
        RaidFailed,
        DiveReady,
        DiveExpired,
    }

    public enum eState
    {
        None,
        Complete,
        New,
        Help,
        OnProgress,
    }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    bool IsSolo => found?.raidTemplet?.IsSolo == true;

    /// <summary>
    /// Looked up afresh at each use, so a replaced record is noticed on the next redraw. Null as
    /// long as the manager has no record for this UID.
    /// </summary>
    ZVMRaidDetailData? Raid => ZVCScenManager.GetScenManager()?.GetZVCRaidDataMgr().Find(m_EventUID);

    public void Init(OnClickEvent onClickEvent)
    {
        dOnClickEvent = onClickEvent;
        // The ids are read at the click, so Init can run before SetData and one binding serves
        // whatever event the pin shows later. Without a templet the event id passed on is 0.
        ZVCUtil.SetBindFunction(m_sbtnPin, () => dOnClickEvent(m_CityID, found?.worldmapEventID ?? 0, m_EventUID));
    }

    public void SetData(int cityID, ZVMWorldMapEventGroup eventGroupData)
    {
        (m_CityID, m_EventUID) = (cityID, eventGroupData.eventUid);
        found = ZVMWorldMapEventTemplet.Find(eventGroupData.worldmapEventID);
        if (found is null)
        {
            Log.Error($"ZVMWorldMapEventTemplet Null! id : {eventGroupData.worldmapEventID}");
            SetMark(eMark.None);
            return;
        }

        m_objRaidArrow.SetActive(found.eventType == WET_RAID);
        m_objDiveArrow.SetActive(found.eventType == WET_DIVE);
        m_objDiveSpecial.SetActive(found is { eventType: WET_DIVE, eventGrade: ZVM_WORLDMAP_EVENT_GRADE.WEG_SPECIAL });
        // A raid that has just turned up is known only from the next list of them on.
        var level = found.eventType == WET_DIVE ? found.diveTemplet?.StageLevel : ZVMRaidTemplet.Find(Raid?.stageID ?? 0)?.RaidLevel;
        // A level that either lookup failed to give is written as "??" instead of leaving a gap in
        // the text.
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", level?.ToString() ?? "??");
        // Needed for an event without a standing: SetMarkAndStateUI returns early there and would
        // leave the level as the last event had it. With a standing, that call decides again.
        m_objLevel.Show();
        SetMarkAndStateUI();
        // A boss already beaten starts lying down, anything else with a figure starts idle. With
        // no figure, or no standing at all, the figure of the previous event is removed.
        if (StandingNow() is { HasFigure: true, Mark: var mark })
        {
            OpenSDIllust(mark == eMark.RaidComplete ? eAnimation.SD_DOWN : eAnimation.SD_IDLE, bLoopStartAnim: true);
        }
        else
        {
            CleanUpSpineSD();
        }
    }

    /// <summary>Called when something about the event has changed, if only the time.</summary>
    public void SetMarkAndStateUI()
    {
        // With no record to judge by, the marks stay as they were rather than being cleared.
        if (StandingNow() is not { } now)
        {
            return;
        }

        SetMark(now.Mark);
        m_objComplete.SetActive(now.State == eState.Complete);
        m_objNew.SetActive(now.State == eState.New);
        m_objHelp.SetActive(now.State == eState.Help);
        m_objProgress.SetActive(now.State == eState.OnProgress);
        // Figure and hologram exclude each other: IsSolo picks which of the two appears, and
        // HasFigure can hide both.
        m_rtSDRoot.Object.SetActive(now.HasFigure && !IsSolo);
        m_objSoloRaid.SetActive(now.HasFigure && IsSolo);
        m_objLevel.SetActive(now.HasFigure);
        m_objTime.SetActive(now.End is not null);
        m_lbTime.Text = now.End is { } end ? ZVCUtilString.GetTimeSpanString(ZVCSynchronizedTime.GetTimeLeft(end)) : "";
    }

    public void PlaySDAnim(eAnimation eAnim, bool bLoop)
    {
        // A solo raid gets no figure from OpenSDIllust, so with none loaded this path restarts its
        // hologram with the wanted animation.
        if (m_rtSDRoot.Figure is null)
        {
            OpenSDIllust(eAnim, bLoop);
        }
        else
        {
            m_rtSDRoot.Play(eAnim, bLoop);
        }
    }

    /// <summary>Where its figure stands in the world.</summary>
    public Vector3 GetPinSDPos() => m_rtSDRoot.Object.Position;

    public void CleanUpSpineSD() => m_rtSDRoot.Leave();

    protected override void OnFrame()
    {
        if (!everySecond.IsDue())
        {
            return;
        }

        SetMarkAndStateUI();
        // Bosses stretch now and then, but not while the camera looks at one that arrives.
        if (found?.eventType == WET_RAID && Raid is { curHP: > 0 } && !ZVCUIManager.CheckScreenInputBlock() && ZVMRandom.Range(0, 35) < 2)
        {
            m_rtSDRoot.Play(eAnimation.SD_ATTACK, loop: false);
        }
    }

    void SetMark(eMark mark)
    {
        // The raid object stays on under the complete mark, whereas a failed raid shows its failed
        // mark alone.
        m_objRaid.SetActive(mark is eMark.RaidReady or eMark.RaidComplete);
        m_objRaidComplete.SetActive(mark == eMark.RaidComplete);
        m_objRaidFailed.SetActive(mark == eMark.RaidFailed);
        m_objDive.SetActive(mark == eMark.DiveReady);
        m_objDiveExpired.SetActive(mark == eMark.DiveExpired);
    }

    /// <summary>
    /// Null means that the standing can't be told: no templet, no raid record, no templet for the
    /// raid's stage, or no data for the city. Callers treat that differently from a standing with
    /// HasFigure false.
    /// </summary>
    Standing? StandingNow() =>
        found?.eventType switch
        {
            WET_RAID => Raid is { } raid && ZVMRaidTemplet.Find(raid.stageID) is not null ? StandingOf(raid) : null,
            WET_DIVE => User?.m_WorldmapData.GetCityData(m_CityID) is { } city ? StandingOf(city.worldMapEventGroup) : null,
            _ => null,
        };

    /// <summary>A boss that has fallen lies there until somebody collects.</summary>
    Standing StandingOf(ZVMRaidDetailData raid)
    {
        // Health is tested before time, so a boss beaten in time still counts as complete after
        // the raid's end has passed.
        if (raid.curHP <= 0)
        {
            return new(eMark.RaidComplete, eState.Complete, null, HasFigure: true);
        }

        if (ZVCSynchronizedTime.IsFinished(raid.expireDate) || raid.AreSoloTriesUsed())
        {
            return new(eMark.RaidFailed, eState.None, null, HasFigure: false);
        }

        // A solo raid is judged by the player's own tries: no join data gives no state, 0 tries
        // New, 2 tries OnProgress. For the others a call for help outranks being new, so a raid
        // that is both shows Help.
        var state =
            IsSolo
                ? raid.FindJoinData(User?.m_UserUID ?? 0)?.tryCount switch
                {
                    null => eState.None,
                    0 => eState.New,
                    _ => eState.OnProgress,
                }
            : raid.isCoop ? eState.Help
            : raid.isNew ? eState.New
            : eState.OnProgress;
        return new(eMark.RaidReady, state, new DateTime(raid.expireDate), HasFigure: true);
    }

    /// <summary>
    /// The end date goes along only while the dive can still be entered, which is what makes the
    /// countdown vanish once it is over.
    /// </summary>
    static Standing StandingOf(ZVMWorldMapEventGroup dive) =>
        dive.IsDiveOver(User, ZVCSynchronizedTime.GetServerUTCTime())
            ? new(eMark.DiveExpired, eState.None, null, HasFigure: false)
            : new(eMark.DiveReady, dive.IsDiveUnderWay(User) ? eState.OnProgress : eState.New, dive.eventGroupEndDate, HasFigure: true);

    void OpenSDIllust(eAnimation eStartAnim, bool bLoopStartAnim)
    {
        // Done before the solo check, so a pin that changes from a shared raid to a solo one
        // doesn't keep the old figure beside the hologram.
        CleanUpSpineSD();
        if (IsSolo)
        {
            OpenHologram(eStartAnim);
            return;
        }

        var figure = ZVCResourceUtility.OpenSpineSD(found?.spineSDName ?? "");
        // The figure may be null when the name has no data. Everything below relies on Show having
        // returned true for it.
        if (!m_rtSDRoot.Show(figure))
        {
            Log.Debug($"spine SD data not found from worldmapEventID : {found?.worldmapEventID}");
            return;
        }

        figure!.SetDefaultAnimation(eAnimation.SD_IDLE, bPlay: false);
        m_rtSDRoot.Play(eStartAnim, bLoopStartAnim);
        // Two bosses in three look the other way.
        if (found!.eventType == WET_RAID && ZVMRandom.Range(0, 3) != 1 && figure.GetRectTransform() is { } rect)
        {
            // Multiplying keeps the size the figure came with: a scale of (2, 2, 2) becomes (-2,
            // 2, 2), mirrored left to right.
            rect.LocalScale *= new Vector3(-1, 1, 1);
        }
    }

    void OpenHologram(eAnimation eStartAnim)
    {
        m_objSoloRaid.Show();
        m_imgSoloRaid.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_INVEN_ICON_UNIT", found!.spineSDName ?? "");
        // The hologram has just three clips, so any other animation, such as SD_ATTACK, ends up as
        // idle. Looping is not passed on to it.
        m_aniSoloRaid.Play(
            eStartAnim switch
            {
                eAnimation.SD_START => "ZVM_UI_WORLD_HOLOGRAM_OPEN",
                eAnimation.SD_DOWN => "ZVM_UI_WORLD_HOLOGRAM_COMPLETE",
                _ => "ZVM_UI_WORLD_HOLOGRAM_IDLE",
            }
        );
    }

    /// <param name="End">Null once there is nothing more to wait for.</param>
    readonly record struct Standing(eMark Mark, eState State, DateTime? End, bool HasFigure);
}
