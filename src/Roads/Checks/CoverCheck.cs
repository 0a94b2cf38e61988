namespace Veltrane.Roads;

/// <summary>
/// Covers each view that a road comes to, popups included, with another screen for a moment, and a battle with its pause and the options.
/// What was shown has to come back as it was.
/// </summary>
public sealed class CoverCheck(string seen) : ShownCheck(seen)
{
    /// <summary>Seconds between two looks. The first three outlast the nine for which a search stays locked.</summary>
    const float Pause = 3.1f;

    /// <summary>Looks in vain until a difference is a fault, and not somebody's greeting.</summary>
    const int MostLooks = 6;

    public override void After(Road road, string place, Action<Road> step)
    {
        if (!IsFree)
        {
            return;
        }

        road.Settle();
        var isBattle = ZVCScenManager.IsInBattle;
        if (!IsFree || !(isBattle ? CanPause(road) : LeadsElsewhere()) || !MarkSeen(Sightings.TakeWords().Kind))
        {
            return;
        }

        var usual = road.FrameTime;
        road.FrameTime = isBattle ? usual : 0.1f;
        if (!isBattle)
        {
            Compare(road, place, Cover);
        }
        else if (TogglePause(road))
        {
            Compare(road, place, OpenOptions);
            TogglePause(road);
        }

        road.FrameTime = usual;
    }

    void Compare(Road road, string place, Action<Road> cover)
    {
        var screens = Screens();
        List<Sightings> before = [LookAgain(road), LookAgain(road), LookAgain(road)];
        if (!IsFree || Screens() != screens)
        {
            return;
        }

        cover(road);
        List<Sightings> after = [LookAgain(road)];
        while (after.Count < MostLooks && Sightings.Differences(before, after).Count > 0)
        {
            after.Add(LookAgain(road));
        }

        Note(Sightings.Differences(before, after), $"{place} [{screens}]");
    }

    static Sightings LookAgain(Road road)
    {
        road.Frames(Pause);
        road.Settle();
        return Sightings.TakePlaces();
    }

    static void Cover(Road road)
    {
        var cover = new SceneObject(
            "Cover",
            ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontCommon)
        ).AddComponent<CoverScreen>();
        cover.UIOpened();
        road.Frames(1);
        road.Settle();
        cover.Close();
        road.Settle();
    }

    static void OpenOptions(Road road)
    {
        ZVCUIGameOption.Instance?.Open(ZVC_GAME_OPTION_MENU_TYPE.DUNGEON);
        road.Frames(1);
        ZVCUIGameOption.CheckInstanceAndClose();
    }

    /// <summary>
    /// From a popup without a screen behind it one gets nowhere else, nor from the map's legend; a press beside an open list only closes that.
    /// </summary>
    static bool LeadsElsewhere() =>
        Report.Screens().Exists(static screen => screen.IsFullScreenUI)
        && !ZVCPopupWarfareInfo.IsInstanceOpen
        && !Things.Seen().Exists(static one => one.GetComponent<Dropdown>()?.List is { IsActive: true });

    static bool CanPause(Road road) =>
        road.Battle().CanPause
        && road.Battle().GetGameData()?.m_ZVM_GAME_TYPE != ZVM_GAME_TYPE.NGT_DEV
        && road.BattleState() == ZVM_GAME_STATE.NGS_PLAY
        && !road.Hud().IsOpenPause();

    /// <returns>Whether the battle stands still now. It may have been over before.</returns>
    static bool TogglePause(Road road)
    {
        road.Battle().UI_GAME_PAUSE();
        road.Frames(1);
        return road.Hud().IsOpenPause();
    }
}
