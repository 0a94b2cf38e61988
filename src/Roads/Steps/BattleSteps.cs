/*
 * Starts battles, steers them and waits for their outcome. The starting steps ask for a battle and
 * then go through WaitPlay, which waits for the battle's scene first and for its state of play
 * second. The other steps read the running battle through Battle and BattleState, so they need a
 * game client to be there. FightUntil and WaitVictory set road.Patience to a longer limit for
 * their own wait and then put the earlier value back.
 */
namespace Veltrane.Roads;

public static class BattleSteps
{
    /// <summary>Seconds of game time, battles included.</summary>
    const float LongestRun = 1800;

    /// <summary>Seconds of game time: no battle lasts longer.</summary>
    const float LongestBattle = 400;

    /// <summary>
    /// An unknown dungeon fails before anything is sent. A dungeon without a stage is asked for
    /// with stage 0.
    /// </summary>
    [Step("begins a battle of the server's with the first squad or its own, without the way to it: ZVM_DUNGEON_LAST_TRAM")]
    public static void StartDungeon(this Road road, string dungeon)
    {
        var row = ZVMDungeonManager.GetDungeonTempletBase(dungeon) ?? throw new RoadFailure($"there is no dungeon {dungeon}");
        var stageID = row.StageTemplet?.Key ?? 0;
        road.Settle();
        // A dungeon with an event deck takes the overload that carries deck data, here left empty.
        // Any other takes the one that begins with a squad's index, where 0 is the first squad.
        if (row.IsUsingEventDeck())
        {
            ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(new ZVMEventDeckData(), stageID, 0, row.Key, 0, false, 1, 0);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(0, stageID, 0, row.Key, 0, bLocal: false, 1, 0);
        }

        road.WaitPlay();
    }

    [Step("begins a practice battle with a unit or ship of the player's: ZVM_UNIT_MAREN")]
    public static void StartPractice(this Road road, string unit)
    {
        var (army, unitID) = (road.User.m_ArmyData, ZVMUnitManager.GetUnitID(unit));
        // Units come before ships, and of several with the same ID the first found fights. Without
        // a match this is null, which fails two lines on, before the practice game is called.
        var owned = army.m_dicMyUnit.Values.Concat(army.m_dicMyShip.Values).FirstOrDefault(each => each.m_UnitID == unitID);
        road.Settle();
        road.Game.Get_SCEN_GAME()!.PlayPracticeGame(owned ?? throw new RoadFailure($"the player has no {unit}"));
        road.WaitPlay();
    }

    [Step("begins the developers' battle; from the title screen")]
    public static void StartDeveloperBattle(this Road road, string dungeon)
    {
        ZVCPacketSender.Send_ZVMPacket_DEV_GAME_LOAD_REQ(dungeon);
        road.WaitPlay();
    }

    [Step("from here on the game is a build for developers, with the console on F1")]
    public static void BeDeveloper(this Road road) => ZVCDefineManager.BeForDevelopers();

    [Step("leaves a practice battle")]
    public static void EndPractice(this Road road) => road.Game.Get_SCEN_GAME()!.EndPracticeGame();

    [Step("lets the squad deploy and use its skills by itself, without the HUD's buttons")]
    public static void FightAutomatically(this Road road)
    {
        road.Battle().Send_Packet_GAME_AUTO_RESPAWN_REQ(bAutoRespawn: true, bMsg: true);
        road.Battle().Send_Packet_GAME_AUTO_SKILL_CHANGE_REQ(ZVM_GAME_AUTO_SKILL_TYPE.NGST_AUTO, bMsg: true);
        // Only the first of the two requests is waited for, by its flag on the player's team. The
        // change of skills is sent and not awaited.
        road.Until(() => road.Battle().GetMyRunTimeTeamData() is { m_bAutoRespawn: true }, "the host to deploy by itself");
    }

    /// <summary>For runs of battles that go on by themselves.</summary>
    /// <param name="onBattle">At the beginning of each.</param>
    public static void FightUntil(this Road road, Func<bool> isOver, string awaited, Action onBattle)
    {
        // No battle has been seen yet, so the first one with a UID other than 0 counts as new.
        var (fought, patience) = (0L, road.Patience);
        road.Patience = LongestRun;
        road.Until(
            () =>
            {
                // The scene is checked first because BattleState needs a game client. The UID
                // keeps onBattle to one call a battle: polls that see 12, 12 and 13 call it twice.
                if (
                    road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_GAME
                    && road.BattleState() == ZVM_GAME_STATE.NGS_PLAY
                    && road.Battle().GetGameData()!.m_GameUID is var battle
                    && battle != fought
                )
                {
                    fought = battle;
                    onBattle();
                }

                return isOver();
            },
            awaited
        );
        road.Patience = patience;
    }

    [Step("the battle's packs of the next so many seconds come late, in one burst")]
    public static void DelayPacks(this Road road, float seconds) => road.HoldServer(seconds);

    [Step("waits until the battle on the screen is being fought")]
    public static void WaitPlay(this Road road)
    {
        road.WaitScene(ZVM_SCEN_ID.NSI_GAME);
        // Asked only after the scene has come, since BattleState reads the game client without a
        // check for null.
        road.Until(() => road.BattleState() == ZVM_GAME_STATE.NGS_PLAY, "the battle to begin");
    }

    /// <summary>
    /// Call it once the battle is in play. Any state other than NGS_PLAY ends the wait, so a battle
    /// still loading would pass it at once and then fail the check for NGS_FINISH.
    /// </summary>
    [Step("waits until the battle is decided, and expects the player to have won it")]
    public static void WaitVictory(this Road road)
    {
        var patience = road.Patience;
        road.Patience = LongestBattle;
        road.Until(() => road.BattleState() != ZVM_GAME_STATE.NGS_PLAY, "the battle's end");
        road.Patience = patience;
        if (road.BattleState() != ZVM_GAME_STATE.NGS_FINISH || !ZVC_SCEN_GAME.GetIsWinGame())
        {
            throw new RoadFailure($"the battle is not won: {road.BattleState()}, winner {road.Battle().GetGameRuntimeData().m_WinTeam}");
        }
    }

    public static ZVCGameClient Battle(this Road road) => road.Game.GetGameClient()!;

    public static ZVM_GAME_STATE BattleState(this Road road) => road.Battle().GetGameRuntimeData().m_ZVM_GAME_STATE;
}
