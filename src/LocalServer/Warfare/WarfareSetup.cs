using ClientPacket.Warfare;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>A map as it is when the first turn begins.</summary>
public static class WarfareSetup
{
    /// <summary>Enemies are numbered by the tile that brought them, so that a later one finds whom it follows.</summary>
    const int EnemiesOfATile = 100;

    public static int EnemyUid(int tile, int number = 1) => (EnemiesOfATile * number) + tile;

    public static int TileOf(int enemyUid) => enemyUid % EnemiesOfATile;

    public static WarfareGameData Make(
        ZVMUserData user,
        ZVMWarfareTemplet rules,
        ZVMPacket_WARFARE_GAME_START_REQ request,
        WarfareSupporterListData? supporter
    )
    {
        var map = rules.MapTemplet!;
        var run = new WarfareGameData
        {
            warfareGameState = ZVM_WARFARE_GAME_STATE.NWGS_PLAYING,
            warfareTempletID = rules.m_WarfareID,
            isTurnA = true,
            turnCount = 1,
            warfareTileDataList = [.. map.Tiles.Select(TileAtStart)],
        };
        Land(user, run, request, supporter);
        foreach (var tile in map.Tiles.Where(static tile => tile.HasDungeon))
        {
            var uid = EnemyUid(tile.position.Index);
            run.warfareTeamDataB.warfareUnitDataByUIDMap[uid] = Enemy(
                uid,
                tile.m_DungeonStrID!,
                tile.position.Index,
                tile.m_ZVM_WARFARE_ENEMY_ACTION_TYPE,
                tile.m_bTargetUnit
            );
            if (tile.m_bFlagDungeon)
            {
                run.warfareTeamDataB.flagShipWarfareUnitUID = uid;
            }
        }

        return run;
    }

    public static WarfareUnitData Enemy(
        int uid,
        string dungeon,
        short tile,
        ZVM_WARFARE_ENEMY_ACTION_TYPE habit,
        bool isTarget,
        bool isSummonee = false
    )
    {
        var id = ZVMDungeonManager.GetDungeonID(dungeon);
        // Groups have no leader whose health could be counted: they stand or fall.
        var hp = Math.Max(1, ZVMDungeonManager.GetBossHp(id, fixedBossLevel: 0));
        return new()
        {
            warfareGameUnitUID = uid,
            unitType = WarfareUnitData.Type.Dungeon,
            warfareEnemyActionType = habit,
            dungeonID = id,
            hp = hp,
            hpMax = hp,
            tileIndex = tile,
            isTarget = isTarget,
            isSummonee = isSummonee,
        };
    }

    static void Land(ZVMUserData user, WarfareGameData run, ZVMPacket_WARFARE_GAME_START_REQ request, WarfareSupporterListData? supporter)
    {
        var (team, uid) = (run.warfareTeamDataA, 0);
        foreach (var position in request.unitPositionList)
        {
            var deck = new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, position.deckIndex);
            Add(position.tileIndex, ShipHealth.Full(user, deck)).deckIndex = deck;
            user.m_ArmyData.GetDeckData(deck)!.SetState(ZVM_DECK_STATE.DECK_STATE_WARFARE);
            if (position.isFlagShip)
            {
                (team.flagShipWarfareUnitUID, run.flagshipDeckIndex) = (uid, position.deckIndex);
            }
        }

        if (supporter is not null)
        {
            run.supportUnitData = supporter;
            Add(request.friendTileIndex, ShipHealth.Full(supporter.deckData?.CreateShip(0), null)).friendCode = supporter
                .commonProfile
                .friendCode;
        }

        WarfareUnitData Add(short tile, float hp)
        {
            RefusedException.Unless(
                run.GetUnitDataByTileIndex_TeamA(tile) is null,
                NEC_FAIL_WARFARE_GAME_CANNOT_START_BY_DUPLICATE_TILE_INDEX
            );
            return team.warfareUnitDataByUIDMap[++uid] = new()
            {
                warfareGameUnitUID = uid,
                hp = hp,
                hpMax = hp,
                supply = ZVMConst.Warfare.DEFAULT_SUPPLY_COUNT,
                tileIndex = tile,
            };
        }
    }

    /// <summary>Whether a tile that may be a container is one is drawn here.</summary>
    static WarfareTileData TileAtStart(ZVMWarfareTileTemplet tile)
    {
        var (type, weather) = tile.GetPhaseState(0);
        return new()
        {
            index = tile.position.Index,
            tileType = type,
            battleConditionId = tile.CheckBattleConditionChange(1, out var changed) ? changed?.m_BCondID ?? 0 : weather,
        };
    }
}
