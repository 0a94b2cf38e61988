/*
 * Builds the data of a battle on this device and puts it into the shared local server. Load drops
 * the old battle, makes new game and runtime records, and has a callback fill them:
 * MakeDevGameData for developer battles, MakePracticeGameData for one chosen unit. Either one
 * marks the records as local, sets up the player's team and leaves the rest to ZVMDungeonManager.
 * The callback's result decides whether the reply is an error or a copy of the game data.
 */
namespace Veltrane.Client;

// Who fights in the battles on this device.
public static partial class ZVCLocalServerManager
{
    const string PracticeDungeon = "ZVM_BATTLE_PRACTICE";
    const int LocalSupply = 2;
    const int DevShipID = 21001;
    const int DevBannedShipGroupID = 20001;
    const int DevBanLevel = 2;

    /// <summary>
    /// The order counts: MakeDevGameData gives the first of these its up level.
    /// </summary>
    static readonly int[] devAssistIDs = [1001, 1003];

    /// <returns>False when the dungeon or its map is missing.</returns>
    public static bool MakeDevGameData(ZVMGameData game, ZVMGameRuntimeData runtime)
    {
        MakeLocal(game, runtime, ZVM_GAME_TYPE.NGT_DEV);
        var team = game.m_ZVMGameTeamDataA;
        team.m_MainShip = NewUnit(DevShipID);
        team.m_Operator = s_ZVMOperatorTeamA_ForDev;
        team.m_listAssistUnitData.AddRange(devAssistIDs.Select(NewUnit));
        // The result is kept and not returned at once, because the ban and up entries are still to
        // be added.
        var isMade = ZVMDungeonManager.MakeGameTeamData(game, runtime);
        game.m_dicZVMBanShipData[DevBannedShipGroupID] = new() { m_ShipGroupID = DevBannedShipGroupID, m_BanLevel = DevBanLevel };
        game.m_dicZVMUpData[devAssistIDs[0]] = new() { unitId = devAssistIDs[0], upLevel = DevBanLevel };
        return isMade;

        static ZVMUnitData NewUnit(int unitID) => ZVMDungeonManager.MakeUnitDataFromID(unitID, NpcUid.Get(), 1, 0, 0);
    }

    /// <inheritdoc cref="MakeDevGameData"/>
    public static bool MakePracticeGameData(ZVMGameData game, ZVMGameRuntimeData runtime, ZVMUnitData practiceUnitData)
    {
        MakeLocal(game, runtime, ZVM_GAME_TYPE.NGT_PRACTICE);
        runtime.m_ZVMGameRuntimeTeamDataB.m_bAutoRespawn = false;
        // The unit is copied before it gets a new uid, so the caller's unit keeps its own.
        var (team, unit) = (game.m_ZVMGameTeamDataA, practiceUnitData.DeepCopy());
        // The new uid has to be set before the unit joins the team, since the deck slot below
        // refers to the unit by it. The equipment keeps the uids of the player's items, by which
        // AddEquipment finds them.
        unit.m_UnitUID = NpcUid.Get();
        AddEquipment(team, unit);
        // A ship becomes the main ship. Any other unit, or one whose base templet is not found,
        // goes into deck slot 0 and the unit list.
        if (ZVMUnitManager.GetUnitTempletBase(unit)?.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP)
        {
            team.m_MainShip = unit;
        }
        else
        {
            team.m_DeckData.SetListUnitDeck(0, unit.m_UnitUID);
            team.m_listUnitData.Add(unit);
        }

        return ZVMDungeonManager.MakeGameTeamData(game, runtime);
    }

    /// <summary>
    /// The game's uid comes from a counter that starts at 0 and goes up by one with each call, so a
    /// setup that fails later has still used one up.
    /// </summary>
    static void MakeLocal(ZVMGameData game, ZVMGameRuntimeData runtime, ZVM_GAME_TYPE type)
    {
        (game.m_GameUID, game.m_bLocal, game.m_ZVM_GAME_TYPE) = (GetGameUIDIndex(), true, type);
        runtime.m_ZVMGameRuntimeTeamDataA.m_bAutoRespawn = false;
    }

    static void AddEquipment(ZVMGameTeamData team, ZVMUnitData unit)
    {
        foreach (var uid in unit.m_EquipItemList)
        {
            // An item that is not found, or a missing user, leaves the slot's equipment out and
            // does not stop the setup.
            if (ZVCScenManager.CurrentUserData()?.m_InventoryData.GetItemEquip(uid) is { } equipment)
            {
                team.m_ItemEquipData[uid] = equipment.DeepCopy();
            }
        }
    }

    static ZVMPacket_GAME_LOAD_ACK LoadPractice(ZVMUnitData? unit)
    {
        if (unit is not null && ZVMUnitManager.GetUnitTemplet(unit.m_UnitID) is not null)
        {
            return Load(ZVMDungeonManager.GetDungeonID(PracticeDungeon), (game, runtime) => MakePracticeGameData(game, runtime, unit));
        }

        // Load is not reached on this path, so the old battle has to be dropped here.
        MakeNewLocalGame();
        return new() { errorCode = ZVM_ERROR_CODE.NEC_FAIL_PRACTICE_GAME_LOAD_REQ_INVALID_UNIT_TEMPLET };
    }

    static ZVMPacket_GAME_LOAD_ACK Load(int dungeonID, Func<ZVMGameData, ZVMGameRuntimeData, bool> fill)
    {
        // The old battle is gone before the new one is known to work: when fill returns false,
        // nothing is set on the server.
        MakeNewLocalGame();
        var game = new ZVMGameData { m_DungeonID = dungeonID, m_TeamASupply = LocalSupply };
        var runtime = new ZVMGameRuntimeData();
        if (!fill(game, runtime))
        {
            return new() { errorCode = ZVM_ERROR_CODE.NEC_FAIL_GAME_LOAD_FAILED };
        }

        // In this order: the setup writes the battle's time into the runtime record, and the units' numbers into its own.
        m_ZVCGameServerLocal.SetGameRuntimeData(runtime);
        m_ZVCGameServerLocal.SetGameData(game);
        // The copy is taken after SetGameData, so it includes what the setup changed in the game
        // data. From then on host and client each have their own.
        return new() { gameData = game.DeepCopy() };
    }
}
