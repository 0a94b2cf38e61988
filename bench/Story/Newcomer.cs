using System.Numerics;
using Veltrane.Client;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>Somebody who has never seen the game: he reads every line, does what he is asked, and fights as well as he can.</summary>
sealed class Newcomer(Road road, bool isHurried)
{
    const float WordsPerSecond = 3.5f;
    const float SecondsToReact = 0.5f;
    const float SecondsBetweenCards = 2.5f;

    /// <summary>After so long without a word from anybody he looks for a way himself; after the other time he has given up.</summary>
    const float SecondsAtALoss = 4;
    const float LongestStandstill = 60;

    /// <summary>Home, Operation, the episode, the stage, and a look at who waits there.</summary>
    const float SecondsToFindAJob = 8;

    float idle;
    bool hasLost;
    bool isAdvised;
    string? last;

    /// <summary>Whenever he is about to deal with something else than before.</summary>
    public event Action<string>? Meets;

    /// <summary>What nobody had told him.</summary>
    public event Action<string>? Guesses;

    static bool IsThrough => ZVCTutorialManager.TutorialCompleted(TutorialStep.Achieventment) && !ZVCGameEventManager.IsEventPlaying();

    static bool IsTaught => TutorialSteps.Words().Any(static words => words.Length > 0);

    static bool IsAsked => ZVCPopupOKCancel.isOpen() || ZVCPopupResourceConfirmBox.IsInstanceOpen;

    static bool IsShown => ZVCUIResult.IsInstanceOpen || ZVCUIGameResultGetUnit.IsInstanceOpen;

    public bool IsFighting => Scene == ZVM_SCEN_ID.NSI_GAME && road.BattleState() == ZVM_GAME_STATE.NGS_PLAY;

    public bool HasLost => Outcome is not null && !ZVC_SCEN_GAME.GetIsWinGame();

    /// <summary>Of the battle that has just been decided.</summary>
    public string? Outcome =>
        Scene == ZVM_SCEN_ID.NSI_GAME && road.BattleState() == ZVM_GAME_STATE.NGS_FINISH
            ? $"{(ZVC_SCEN_GAME.GetIsWinGame() ? "won" : "lost")}, the ship has {road.Battle().GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_A1)?.GetHPRate():0 %} left"
            : null;

    ZVM_SCEN_ID Scene => road.Game.GetNowScenID();

    /// <summary>To the end of the lessons that lead from one to the next.</summary>
    public void Play()
    {
        while (!IsThrough && !App.IsQuitWanted)
        {
            Step();
        }
    }

    /// <summary>Behind them he takes one job of the story after another.</summary>
    public void PlayOn(Func<bool> isOver)
    {
        while (!isOver())
        {
            Step();
        }
    }

    void Step()
    {
        if (Road.IsBusy || !ZVCUIFadeInOut.IsFinshed())
        {
            road.Settle();
        }

        var met = Describe();
        if (met != last)
        {
            (last, idle) = (met, 0);
            Meets?.Invoke(met);
            return;
        }

        Act();
        if (idle > LongestStandstill)
        {
            throw new RoadFailure($"nothing leads on from {met}");
        }
    }

    string Describe()
    {
        var place =
            Scene == ZVM_SCEN_ID.NSI_GAME
                ? $"{ZVMDungeonManager.GetDungeonStrID(road.Battle().GetGameData()?.m_DungeonID ?? 0)} {road.BattleState()}"
                : $"{Scene}";
        return ZVCUICutScenPlayer.OpenedInstance is { } stage
                ? $"{place}, {(stage.m_objSelectionRoot.IsActive ? "a choice" : "a cutscene")}"
            : ZVCGameEventManager.GetCurrentEventTemplet() is { } step
                ? $"{place}, {step.EventID} {step.EventType} {step.Value} {step.StringValue}".TrimEnd()
            : $"{place} {(ZVCUIManager.IsAnyPopupOpened() || IsShown ? Report.Screens()[^1].GetType().Name : "")}".TrimEnd();
    }

    void Act()
    {
        if (ZVCUICutScenPlayer.OpenedInstance is { } stage)
        {
            Watch(stage);
        }
        else if (ZVCPopupNickname.IsInstanceOpen && !IsAsked)
        {
            road.Fill("Name", "Lamplighter");
            road.Press(Key.Enter);
        }
        else if (IsAsked)
        {
            Pause(1);
            road.Press(Key.Enter);
        }
        else if (IsTaught)
        {
            Read(string.Join(' ', TutorialSteps.Words()));
            road.Follow();
        }
        else if (Scene == ZVM_SCEN_ID.NSI_GAME)
        {
            Fight();
        }
        else
        {
            GoOn();
        }
    }

    void Watch(ZVCUICutScenPlayer stage)
    {
        if (stage.m_objSelectionRoot.IsActive)
        {
            Pause(2);
            stage.m_aSelectionButtons[0].PointerClick.Invoke();
        }
        else if (isHurried)
        {
            stage.m_ZVM_UI_CUTSCEN_PLAYER.PointerClick.Invoke();
        }
        else if (!stage.m_AutoToggle.m_bChecked)
        {
            stage.m_AutoToggle.Select(true);
        }

        road.Frame();
    }

    void Fight()
    {
        if (road.BattleState() == ZVM_GAME_STATE.NGS_FINISH)
        {
            hasLost = !ZVC_SCEN_GAME.GetIsWinGame();
            isAdvised |= hasLost;
        }

        // Who comes back into a battle finds it paused.
        if (First("Continue") is { } goOn)
        {
            road.ClickAt(goOn);
        }

        if (
            road.BattleState() == ZVM_GAME_STATE.NGS_PLAY
            && !ZVCGameEventManager.IsEventPlaying()
            && !(isAdvised && BreaksOff())
            && road.Hand().FirstOrDefault(static card => card.CanRespawn()) is { } card
        )
        {
            road.PressAt(Places.Of(card.Object).Center);
            road.DragTo(road.Locate("35%,65%"));
            road.Release();
        }

        road.Frames(SecondsBetweenCards);
    }

    /// <summary>Keeps the ship's skill for whatever winds up, as he has been told, and is there in time more often than not.</summary>
    bool BreaksOff()
    {
        var sight = new BattleSight(road.Battle());
        if (
            sight.Ship is not { m_listShipSkillTemplet: [var skill, ..] } ship
            || ship.CanUseShipSkill(skill.m_ShipSkillID) != ZVM_ERROR_CODE.NEC_OK
            || sight.Enemies.Find(BattleSight.IsWindingUp) is not { } enemy
        )
        {
            return false;
        }

        new ClientCards(road.Battle()).Strike(skill, BattleSight.PlaceOf(enemy));
        return true;
    }

    /// <summary>What every player of such games knows: how to leave a result, and where home is.</summary>
    void GoOn()
    {
        if (First("Continue", "Skip all", "Hire", "ZVM_UI_POPUP_DUNGEON > Go", "StartButton") is { } button)
        {
            Pause(1);
            road.ClickAt(button);
        }
        else if (IsShown)
        {
            road.Press(Key.Escape);
            Pause(1);
        }
        else if (Things.Find("Drag down to open the door").Count > 0)
        {
            road.Drag("50%,35%", "50%,80%");
        }
        else if (idle > SecondsAtALoss && (ZVCUIManager.IsAnyPopupOpened() || ZVCUIEvent.IsInstanceOpen))
        {
            road.Press(Key.Escape);
        }
        else if (idle > SecondsAtALoss && !ZVCGameEventManager.IsEventPlaying() && (IsThrough || Scene == ZVM_SCEN_ID.NSI_OPERATION))
        {
            TakeNextJob();
        }
        else if (
            idle > SecondsAtALoss
            && !ZVCGameEventManager.IsEventPlaying()
            && First(Scene == ZVM_SCEN_ID.NSI_HOME ? "NUM_HOME_PREFAB > Operation" : "ZVM_UI_UPSIDE_MENU > Home") is { } way
        )
        {
            Guesses?.Invoke(last!);
            road.ClickAt(way);
        }

        Pause(0.5f);
        idle += 0.5f;
    }

    /// <summary>After a defeat he does what the advice says.</summary>
    void TakeNextJob()
    {
        if (hasLost)
        {
            new Upkeep(new ClientCompany(road)).DoAll();
            hasLost = false;
        }

        Pause(SecondsToFindAJob);
        var story = ZVMEpisodeTemplet.Values.Where(static episode => episode.m_EPCategory == EPISODE_CATEGORY.EC_MAINSTREAM);
        var next = story
            .SelectMany(static episode => episode.GetLayer(EPISODE_DIFFICULTY.NORMAL)!.Stages)
            .First(stage =>
                stage.m_STAGE_SUB_TYPE != STAGE_SUB_TYPE.SST_TUTORIAL
                && stage.DungeonTempletBase is { m_DungeonType: not ZVM_DUNGEON_TYPE.NDT_CUTSCENE }
                && !road.User.CheckStageCleared(stage)
            );
        road.PrepareStage(next.Key);
    }

    static Vector2? First(params string[] things) =>
        things
            .Select(static thing => Things.Find(thing, static one => Places.Reach(one) is not null).FirstOrDefault())
            .Select(static found => found is null ? null : Places.Reach(found))
            .FirstOrDefault(static point => point is not null);

    void Read(string words) => Pause(words.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length / WordsPerSecond + SecondsToReact);

    void Pause(float seconds)
    {
        if (!isHurried)
        {
            road.Frames(seconds);
        }
        else
        {
            road.Frame();
        }
    }
}
