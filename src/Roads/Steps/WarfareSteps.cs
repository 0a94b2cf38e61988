namespace Veltrane.Roads;

public static class WarfareSteps
{
    const int Ship = 1;

    [Step("goes to a warfare's map without the way to it: enter map BACK_CANAL")]
    public static void EnterMap(this Road road, string name)
    {
        road.Game.Get_ZVC_SCEN_WARFARE_GAME()!.SetWarfareStrID($"ZVM_WARFARE_{name}");
        road.GoToScene(ZVM_SCEN_ID.NSI_WARFARE_GAME);
    }

    /// <summary>Tiles are given by number, row by row from 0.</summary>
    [Step("selects the squad on one tile of a warfare's map and sends it to another: sail 0 5")]
    public static void Sail(this Road road, int from, int to)
    {
        road.AwaitTurn();

        // Whoever has just acted may be selected still, and a click would let go of him.
        if (
            !ZVCWarfareGame.OpenedInstance!.m_tileMgr.IsTileLayer0Type(
                from,
                ZVCWarfareGameTile.WARFARE_TILE_LAYER_0_TYPE.WTL0T_PLAY_MOVABLE_USER_UNIT_SELECTED
            )
        )
        {
            road.Tap(from);
        }

        road.Tap(to);
        road.Settle();
    }

    [Step("clicks a tile of a warfare's map, or whoever stands there: tap 12")]
    public static void Tap(this Road road, int tile)
    {
        road.Settle();
        var map = ZVCWarfareGame.OpenedInstance!;
        var unit = map.m_unitMgr.GetGameUnitByTileIndex(tile);
        road.ClickAt(Places.Of((unit?.Object ?? map.GetTileObject(tile))!).Center);
    }

    [Step("waits until the player has the turn on a warfare's map and the fallen have left it, however many battles lie before that")]
    public static void AwaitTurn(this Road road) =>
        road.Until(
            static () =>
                ZVCWarfareGame.OpenedInstance is { IsHidden: false } map
                && !map.GetPause()
                && !map.m_ZVCWarfareGameHUD.CheckVisibleWarfareStateEffectUI()
                && !map.m_unitMgr.Units.Any(static unit => unit.IsMoving() || unit.Data.hp <= 0)
                && ZVCWarfareGame.GetZVMWarfareGameData() is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_PLAYING, isTurnA: true },
            "the player's turn"
        );

    /// <summary>Only the map is played: its battles end as soon as they have begun, three of four with a victory.</summary>
    [Step("lets a warfare play by itself from landing to result, with battles decided by a number: play map CANAL_DISTRICT 7")]
    public static void PlayMap(this Road road, string name, int seed)
    {
        var luck = new Random(seed);
        road.PlayMap(name, () => road.Server.Tell($"decide {road.User.m_UserNickName} {luck.Next(4) > 0}"));
    }

    /// <summary>From landing to result, by itself: only a map that has been won before does that.</summary>
    /// <param name="onBattle">At the beginning of each.</param>
    public static void PlayMap(this Road road, string name, Action onBattle)
    {
        road.EnterMap(name);
        road.TakeLesson();
        if (!ZVCWarfareGame.IsAutoWarfare())
        {
            ZVCWarfareGame.OpenedInstance!.m_ZVCWarfareGameHUD.SendAutoReq(true);
            road.Until(ZVCWarfareGame.IsAutoWarfare, "the map to play by itself");
        }

        road.LandSquads(name);
        road.FightUntil(static () => ZVCUIWarfareResult.IsInstanceOpen, "the end of the map", onBattle);
    }

    /// <summary>Puts as many of the player's squads on the map as are free and it takes, and starts.</summary>
    static void LandSquads(this Road road, string name)
    {
        var (map, army) = (ZVMWarfareTemplet.Find($"ZVM_WARFARE_{name}")!, road.User.m_ArmyData);
        var squads = Enumerable
            .Range(0, army.GetDeckCount(ZVM_DECK_TYPE.NDT_NORMAL))
            .Select(static squad => new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, squad))
            .Where(squad => army.GetDeckShip(squad) is not null && army.GetDeckData(squad)!.GetState() == ZVM_DECK_STATE.DECK_STATE_NORMAL)
            .Take(Math.Min(map.m_UserTeamCount, map.MapTemplet!.GetDivePointTileCount()))
            .ToList();
        foreach (var (place, squad) in squads.Index())
        {
            ZVCWarfareGame.OpenedInstance!.OnClickDivePoint(place);
            road.Frames(0.5f);
            ZVCWarfareGame.OpenedInstance!.OnClickWarfareBatch(squad);
            road.Frames(0.5f);
        }

        road.Click("Start");
        if (squads.Count < map.m_UserTeamCount)
        {
            road.Click("OK");
        }

        road.Until(
            static () => ZVCWarfareGame.GetZVMWarfareGameData() is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_PLAYING },
            "the first turn"
        );
        road.TakeLesson();
    }

    [Step("opens the popup of a squad on a map: landed (before the start), sailing, lent, enemies DUNGEON")]
    public static void ShowSquad(this Road road, string kind, string dungeon = "ZVM_DUNGEON_TOWN_HALL")
    {
        var (popup, army) = (ZVCPopupWarfareSelectShip.Instance!, road.User.m_ArmyData);
        ZVMDeckIndex squad = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);
        var ship = army.GetDeckShip(squad)!.m_UnitID;
        var run = new WarfareGameData();
        run.warfareTeamDataA.warfareUnitDataByUIDMap[Ship] = new()
        {
            hp = 250,
            hpMax = 1000,
            supply = 1,
        };
        road.Game.SetWarfareGameData(run);
        Action open = kind switch
        {
            "landed" => () => popup.OpenForMyShipInWarfare(squad, Ship, ship, Say("Flagship"), Say("Off"), Say("Edit")),
            "sailing" => () => popup.OpenForMyShipInWarfare(squad, Ship, ship),
            "lent" => () => popup.OpenForSupporterInWarfare(Supporter(army, squad), Ship, Say("Off")),
            "enemies" => () => popup.OpenForEnemy(ZVMDungeonManager.GetDungeonTempletBase(dungeon)!.m_DungeonID, "BC_FOG"),
            _ => throw new RoadFailure($"there is no squad {kind}"),
        };
        open();
        road.Frame();

        static ZVCPopupWarfareSelectShip.OnSquadButton Say(string text) =>
            uid => ZVCPopupMessageManager.AddPopupMessage(Proofs.Own($"{text} {uid}"));
    }

    /// <summary>The running warfare. What is left of one that is over matters to nobody.</summary>
    [Record]
    static WarfareGameData? RunningWarfare() =>
        ZVCWarfareGame.GetZVMWarfareGameData() is { warfareGameState: not ZVM_WARFARE_GAME_STATE.NWGS_STOP } run ? run : null;

    static WarfareSupporterListData Supporter(ZVMArmyData army, ZVMDeckIndex squad) =>
        new()
        {
            commonProfile = new() { nickname = Proofs.Own("Nightferry"), friendCode = 4711 },
            message = Proofs.Own("Bring her back in one piece. Or two."),
            deckData = new()
            {
                LeaderIndex = 2,
                Ship = new() { UnitId = army.GetDeckShip(squad)!.m_UnitID, UnitLevel = 60 },
                List =
                [
                    .. army.GetDeckData(squad)!
                        .m_listDeckUnitUID.Select(uid =>
                            army.GetUnitFromUID(uid) is { } unit ? new ZVMDummyUnitData { UnitId = unit.m_UnitID, UnitLevel = 58 } : null
                        ),
                ],
            },
        };
}
