/*
 * Sets the stage for a race: figures in both lanes, their events along the track and the obstacles
 * that belong to them. ResetPosition prepares the choice of a lane; StageRace runs when the server
 * has answered and gives the winner's runner the faster course. Fill walks through a course and
 * has MakeEventSet turn each event into animations between two track points. Placed figures are
 * collected in m_lstFigures, which CloseFigures hands back and empties.
 */
using System.Numerics;
using static Veltrane.Client.ZVCASUIUnitIllust;

namespace Veltrane.Client;

// Puts the runners into their lanes, and before them what they will meet.
public sealed partial class ZVCPopupEventRace
{
    readonly List<ZVCASUIUnitIllust> m_lstFigures = [];
    string m_teamA_SDUnitName = "";
    string m_teamB_SDUnitName = "";
    RaceRunner? m_My;
    RaceRunner? m_Other;

    /// <summary>All figures hang where they are placed, so they go back before the next race.</summary>
    void CloseFigures()
    {
        m_lstFigures.ForEach(ZVCResourceUtility.CloseSpineIllust);
        m_lstFigures.Clear();
    }

    /// <summary>
    /// Ends the run but keeps the chosen team and lane, which StageRace reads right after it.
    /// </summary>
    void ResetData()
    {
        m_My?.Close();
        m_Other?.Close();
        (m_My, m_Other, m_ZVMPACKET_RACE_START_ACK) = (null, null, null);
        (m_bFirstGoal, m_bUpdate, m_bWaitForPacket) = (true, false, false);
    }

    /// <summary>Puts everything back to where it was before the choice of a lane.</summary>
    void ResetPosition()
    {
        // A countdown still waiting would otherwise set m_bUpdate again after ResetData has
        // cleared it.
        StopAllRoutines();
        ResetData();
        CloseFigures();
        ZVCEventRaceAnimationManager.LoadFromLua();
        ZVCAnimationEventManager.LoadFromLua();
        m_objSelectMark.Hide();
        m_AnimatorIntro.Object.Show();
        m_AnimatorGoal.Object.Hide();
        HideBubbles();
        ShowButtons(isStaged: false);
        m_trMoveObjParent.LocalPosition = startOfTrack;
        PlaceRunners(lineOfTeamA: 0);
    }

    (ZVCASUIUnitIllust? Line1, ZVCASUIUnitIllust? Line2) PlaceRunners(int lineOfTeamA)
    {
        var (first, second) = lineOfTeamA == 0 ? (m_teamA_SDUnitName, m_teamB_SDUnitName) : (m_teamB_SDUnitName, m_teamA_SDUnitName);
        return (OpenRunner(first, m_AnimationActor1), OpenRunner(second, m_AnimationActor2));
    }

    ZVCASUIUnitIllust? OpenRunner(string name, ZVCAnimationActor actor)
    {
        actor.Object.Show();
        actor.Animator?.Play("UNIT_EVENT_RACE_SD_BASE");
        // If no figure can be opened, the actor takes part without one, and RaceRunner is given
        // null for it.
        if (ZVCResourceUtility.OpenSpineSD(name) is not { } figure)
        {
            return null;
        }

        m_lstFigures.Add(figure);
        actor.SetSpineIllust(figure, bSetParent: true);
        Place(figure, Vector3.Zero, 1);
        figure.SetDefaultAnimation(eAnimation.SD_IDLE);
        figure.SetAnimation(eAnimation.SD_IDLE, loop: true);
        return figure;
    }

    static void Place(ZVCASUIUnitIllust figure, Vector3 position, float scale)
    {
        if (figure.GetRectTransform() is { } rect)
        {
            (rect.LocalPosition, rect.LocalScale) = (position, new(scale));
        }
    }

    void StageRace(ZVMPACKET_RACE_START_ACK sPacket)
    {
        // Has to come before the packet is stored, since it sets that field to null.
        ResetData();
        CloseFigures();
        m_ZVMPACKET_RACE_START_ACK = sPacket;
        // The player's team gets the chosen lane and the rival the other: whoever backs team B and
        // chose 0 has team A in 1 - 0 = 1.
        var lineOfTeamA = m_SelectedTeam == RaceTeam.TeamA ? m_SelectedLine : 1 - m_SelectedLine;
        var (figure1, figure2) = PlaceRunners(lineOfTeamA);
        var (faster, slower) = RaceCourse.MakeTwo(m_lstEventPoint.Count - 1);
        var isMine1 = m_SelectedLine == 0;
        // Lane 1 wins if the player has it and won, or has lane 2 and lost (false == false).
        var wins1 = isMine1 == sPacket.isWin;
        var (color1, color2) = lineOfTeamA == 0 ? (m_colTeamA, m_colTeamB) : (m_colTeamB, m_colTeamA);
        ZVCUtil.SetImageColor(m_imgStreaks1, color1);
        ZVCUtil.SetImageColor(m_imgStreaks2, color2);
        var runner1 = new RaceRunner(m_AnimationActor1, figure1, m_imgStreaks1, wins1);
        var runner2 = new RaceRunner(m_AnimationActor2, figure2, m_imgStreaks2, !wins1);
        (m_My, m_Other) = isMine1 ? (runner1, runner2) : (runner2, runner1);
        Fill(runner1, (wins1 ? faster : slower).Events);
        Fill(runner2, (wins1 ? slower : faster).Events);
        MarkMine(m_My);
        ShowButtons(isStaged: true);
    }

    void ShowButtons(bool isStaged)
    {
        m_btnSkip.Object.SetActive(isStaged);
        ZVCUtil.SetGameobjectActive(m_btnClose, !isStaged);
    }

    void MarkMine(RaceRunner mine)
    {
        m_objSelectMark.SetParent(mine.Actor.Object, keepWorld: false);
        m_objSelectMark.LocalPosition = Vector3.UnitY * m_fArrowPosY;
        m_imgSelectMark.Sprite = GetSprite(
            m_SelectedTeam == RaceTeam.TeamA ? "ZVM_UI_EVENT_RACE_HUD_TEAM_RED" : "ZVM_UI_EVENT_RACE_HUD_TEAM_BLUE"
        );
        m_objSelectMark.Show();
    }

    void Fill(RaceRunner runner, List<RaceEventType> events)
    {
        // Index of the track point where the next event begins: capacities of 2, 1 and 3 start at
        // 0, 2 and 3 and end at 6. Together they may not exceed the number of points less one, or
        // MakeEventSet reads past the list.
        var start = 0;
        foreach (var type in events)
        {
            var capacity = ZVCEventRaceAnimationManager.GetCapacity(type);
            runner.Add(MakeEventSet(type, runner.Actor, start, capacity));
            start += capacity;
        }

        // What stands in the way must not hide who runs there.
        runner.Actor.Object.MakeLast();
    }

    List<ZVCAnimationInstance> MakeEventSet(RaceEventType type, ZVCAnimationActor runner, int start, int capacity)
    {
        var (from, to) = (m_lstEventPoint[start].LocalPosition, m_lstEventPoint[start + capacity].LocalPosition);
        var parts = new List<ZVCAnimationInstance>();
        foreach (var row in ZVCEventRaceAnimationManager.Find(type) ?? [])
        {
            // An event set that is not in the table costs only its own row; the others still play.
            if (ZVCAnimationEventManager.Find(row.m_AnimationEventSetID) is not { } scene)
            {
                Log.Error($"ZVCAnimationEventTemplet is null - {row.m_AnimationEventSetID}");
                continue;
            }

            // m_SpawnPosX is a share of the event's stretch: from 100 to 300, a value of 0.25 puts
            // the obstacle at 150.
            var actor = row.IsRunner ? runner : MakeObstacle(row, scene, runner, Vector3.Lerp(from, to, row.m_SpawnPosX));
            parts.Add(new(actor, m_trMoveObjParent, scene, from, to));
        }

        return parts;
    }

    /// <summary>As much larger as the runner of its lane, who is nearer or farther.</summary>
    ZVCAnimationActor? MakeObstacle(
        ZVCEventRaceAnimationTemplet row,
        List<ZVCAnimationEventTemplet> scene,
        ZVCAnimationActor runner,
        Vector3 position
    )
    {
        // Exactly one '@' is needed; a name without it, or with two, gives no obstacle.
        if (
            row.m_TargetObjName.Split('@') is not [var bundle, var asset]
            || ZVCResourceUtility.OpenSpineSD(bundle, asset) is not { } figure
            || figure.GetRectTransform() is not { } rect
        )
        {
            return null;
        }

        m_lstFigures.Add(figure);
        figure.SetParent(runner.Object.Parent, worldPositionStays: false);
        Place(figure, position, row.m_Size * runner.Object.LocalScale.X);
        // Only an animation step at time 0 decides the default pose; one that starts later is left
        // to the scene.
        var first = scene.Find(static step => step is { m_AniEventType: AnimationEventType.ANIMATION_SPINE, m_StartTime: 0 });
        if (first is not null)
        {
            figure.SetDefaultAnimation(ZVCAnimationEventManager.GetAnimationType(first.m_StrValue));
        }

        // The figure may already carry an actor, so one is added only where none is found.
        var actor = rect.GetComponent<ZVCAnimationActor>() ?? rect.AddComponent<ZVCAnimationActor>();
        actor.m_trSDParent = rect;
        actor.SetSpineIllust(figure, bSetParent: false);
        return actor;
    }
}
