/*
 * Holds the settings of one map tile and works out what the tile is in a given phase. The
 * constructor fixes position and neighbours from the map's size, LoadFromLUA fills in the settings
 * and the optional changes, and ValidateServerOnly checks them and resolves the dungeons.
 * GetPhaseState lays the changes due in a phase over the base type and battle condition, and
 * writes nothing back to the tile. CheckSpawnable decides whether a ship may be placed here.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_WARFARE_MAP_TILE_TYPE;
using static Veltrane.Model.ZVM_WARFARE_SPAWN_POINT_TYPE;

namespace Veltrane.Model;

/// <summary>One tile as the map's author drew it. What it has become in a run is <see cref="WarfareTileData"/>.</summary>
public sealed partial class ZVMWarfareTileTemplet
{
    public const int IncrementalTileLimitPhase = 10;

    /// <summary>
    /// Copied from the map at construction, so the map's id must be set before its tiles are made.
    /// </summary>
    public readonly string mapStringId;
    public readonly TilePosition position;

    /// <summary>Its number among the spawn points of its kind.</summary>
    public int pointIndex;
    public ZVM_WARFARE_MAP_TILE_TYPE m_TileType = NWMTT_NORMAL;
    public WARFARE_GAME_CONDITION m_TileWinType;
    public WARFARE_GAME_CONDITION m_TileLoseType;
    /// <summary>
    /// Null means that no enemy starts here; HasDungeon rests on that.
    /// </summary>
    public string? m_DungeonStrID;

    /// <summary>The enemy here is the flagship.</summary>
    public bool m_bFlagDungeon;
    public bool m_bTargetUnit;
    public ZVM_WARFARE_ENEMY_ACTION_TYPE m_ZVM_WARFARE_ENEMY_ACTION_TYPE;
    public int m_enemyActionValue;
    public ZVM_WARFARE_SPAWN_POINT_TYPE m_ZVM_WARFARE_SPAWN_POINT_TYPE;
    public WARFARE_SUMMON_CONDITION m_SummonCondition;
    public byte m_SummonConditionValue;
    public string? m_SummonDungeonStrID;
    public string? m_BattleConditionStrID;
    public DungeonChange? dungeonChange;
    public TileChange? tileChange;
    public BattleConditionChange? battleConditionChange;

    readonly List<short> neighborTiles = [];
    ZVMDungeonTemplet? dungeon;
    ZVMDungeonTemplet? summonDungeon;

    /// <summary>
    /// The map must already know its size, or each neighbour would count as outside the grid.
    /// </summary>
    public ZVMWarfareTileTemplet(ZVMWarfareMapTemplet map, TilePosition position)
    {
        (mapStringId, this.position) = (map.m_WarfareMapStrID, position);
        // Tries the 3 by 3 block around the tile and drops what lies outside. In the corner (0, 0)
        // of a map 10 wide and 7 high this leaves 0, 10, 1 and 11.
        neighborTiles.AddRange(
            from x in Enumerable.Range(position.X - 1, 3)
            from y in Enumerable.Range(position.Y - 1, 3)
            let index = map.GetIndexByPos(x, y)
            where index >= 0
            select index
        );
    }

    /// <summary>Column by column, the tile itself among them.</summary>
    public IReadOnlyList<short> NeighborTiles => neighborTiles;
    public ZVMBattleConditionTemplet? BattleCondition { get; private set; }

    public bool HasDungeon => m_DungeonStrID is not null;
    /// <summary>
    /// Counts a tile that may only later become a chest, so a map with such a tile needs a
    /// container reward as well.
    /// </summary>
    public bool HasContainer => m_TileType == NWNTT_CHEST || NeedQuestionMark;
    /// <summary>
    /// True for a tile that starts as this type and for one that may change into it; both need a
    /// summon dungeon.
    /// </summary>
    public bool HasIncrType => m_TileType == NWMTT_INCR || tileChange?.tileType == NWMTT_INCR;

    /// <summary>It may turn out to be a chest.</summary>
    public bool NeedQuestionMark => tileChange?.tileType == NWNTT_CHEST;

    /// <summary>
    /// Expects the map's table to be open. A false result makes the whole map fail to load.
    /// </summary>
    public bool LoadFromLUA(ZVMLua lua, int index)
    {
        if (!lua.OpenTable($"ZVMWarfareTile{index}"))
        {
            return false;
        }

        m_TileType = lua.GetEnum("m_TileType", NWMTT_NORMAL);
        // Passing the field itself as the fallback keeps its present value where the column is
        // absent.
        m_TileWinType = lua.GetEnum("m_TileWinType", m_TileWinType);
        m_TileLoseType = lua.GetEnum("m_TileLoseType", m_TileLoseType);
        m_DungeonStrID = lua.GetString("m_DungeonStrID", null);
        m_bFlagDungeon = lua.GetBoolean("m_bFlagDungeon", false);
        m_bTargetUnit = lua.GetBoolean("m_bTargetUnit", false);
        m_ZVM_WARFARE_ENEMY_ACTION_TYPE = lua.GetEnum("m_ZVM_WARFARE_ENEMY_ACTION_TYPE", m_ZVM_WARFARE_ENEMY_ACTION_TYPE);
        m_enemyActionValue = lua.GetInt32("m_enemyActionValue", 0);
        m_ZVM_WARFARE_SPAWN_POINT_TYPE = lua.GetEnum("m_ZVM_WARFARE_SPAWN_POINT_TYPE", NWSPT_NONE);
        m_SummonCondition = lua.GetEnum("m_SummonCondition", m_SummonCondition);
        m_SummonConditionValue = (byte)lua.GetInt32("m_SummonConditionValue", 0);
        m_SummonDungeonStrID = lua.GetString("m_SummonDungeonStrID", null);
        m_BattleConditionStrID = lua.GetString("m_BattleConditionStrID", null);
        // The three changes are tables inside the tile's table, so they must be read before it is
        // closed.
        dungeonChange = DungeonChange.Create(lua);
        tileChange = TileChange.Create(lua);
        battleConditionChange = BattleConditionChange.Create(lua);
        // Without this the next tile would be looked for inside this one.
        lua.CloseTable();

        // Having no battle condition is normal; only an id that is given has to be found.
        if (m_BattleConditionStrID is not null)
        {
            BattleCondition = ZVMBattleConditionManager.GetTempletByStrID(m_BattleConditionStrID);
            lua.Expect(BattleCondition is not null, $"battle condition id가 유효하지 않음. strId:{m_BattleConditionStrID}");
        }

        return true;
    }

    /// <summary>Draws anew at each call, where the change is a matter of chance.</summary>
    public PhaseState GetPhaseState(int phase) =>
        new(
            CheckTileTypeChange(phase, out var tileType) ? tileType : m_TileType,
            (CheckBattleConditionChange(phase, out var changed) ? changed : BattleCondition)?.m_BCondID ?? 0
        );

    /// <summary>
    /// On false the out value is NWMTT_DISABLE, which is also a real type, so test the result
    /// before using it.
    /// </summary>
    public bool CheckTileTypeChange(int phase, out ZVM_WARFARE_MAP_TILE_TYPE tileType)
    {
        // Asked once and kept, because a second call would draw again and the result and the type
        // could disagree.
        var changes = tileChange?.BeSatisfied(phase) == true;
        tileType = changes ? tileChange!.tileType : NWMTT_DISABLE;
        return changes;
    }

    /// <summary>
    /// A change that is due replaces the tile's own condition even when its templet is null;
    /// GetPhaseState then reports id 0.
    /// </summary>
    public bool CheckBattleConditionChange(int phase, out ZVMBattleConditionTemplet? templet)
    {
        var changes = battleConditionChange?.BeSatisfied(phase) == true;
        templet = changes ? battleConditionChange!.templet : null;
        return changes;
    }

    /// <summary>Known once the server has checked the map.</summary>
    public ZVMDungeonTemplet? GetDungeonTemplet(bool summon) => summon ? summonDungeon : dungeon;

    /// <summary>
    /// The first rule that fails decides the code. A null ship is allowed as input and gets a code
    /// of its own.
    /// </summary>
    public ZVM_ERROR_CODE CheckSpawnable(ZVMUnitTempletBase? shipTemplet)
    {
        // The three guarded arms come first whatever the spawn type: disabled tile, enemy present,
        // no ship. The null test must stay above the assault arm, which reads the ship's style. A
        // dive point takes a ship of any style, while an assault point takes only
        // NUST_SHIP_ASSAULT.
        var code = m_ZVM_WARFARE_SPAWN_POINT_TYPE switch
        {
            _ when m_TileType == NWMTT_DISABLE => NEC_FAIL_WARFARE_GAME_CANNOT_SET_UNIT_ON_DISABLE_TILE,
            _ when HasDungeon => NEC_FAIL_WARFARE_GAME_CANNOT_POSITION_BY_DUNGEON,
            _ when shipTemplet is null => NEC_FAIL_WARFARE_SHIP_DATA_NOT_FOUND,
            NWSPT_ASSAULT when shipTemplet.m_ZVM_UNIT_STYLE_TYPE != ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT =>
                NEC_FAIL_WARFARE_GAME_CANNOT_ASSAULT_POSITION,
            NWSPT_NONE => NEC_FAIL_WARFARE_TRYING_SPAWN_TO_INVLID_TILE,
            _ => NEC_OK,
        };
        // A failure carries the tile index along; NEC_OK is returned as it is.
        return code == NEC_OK ? code : ZVMError.Build(code, $"tileIndex:{position.Index}");
    }

    /// <summary>Takes what the file says of a tile, and stays where it lies.</summary>
    public void DeepCopyFromSource(ZVMWarfareTileTemplet source)
    {
        (m_TileType, m_TileWinType, m_TileLoseType) = (source.m_TileType, source.m_TileWinType, source.m_TileLoseType);
        (m_DungeonStrID, m_bFlagDungeon, m_bTargetUnit) = (source.m_DungeonStrID, source.m_bFlagDungeon, source.m_bTargetUnit);
        (m_ZVM_WARFARE_ENEMY_ACTION_TYPE, m_enemyActionValue) = (source.m_ZVM_WARFARE_ENEMY_ACTION_TYPE, source.m_enemyActionValue);
        m_ZVM_WARFARE_SPAWN_POINT_TYPE = source.m_ZVM_WARFARE_SPAWN_POINT_TYPE;
        (m_SummonCondition, m_SummonConditionValue) = (source.m_SummonCondition, source.m_SummonConditionValue);
        (m_SummonDungeonStrID, m_BattleConditionStrID) = (source.m_SummonDungeonStrID, source.m_BattleConditionStrID);
        // The changes are cloned, so editing them on this tile does not alter the source.
        // Position, neighbours and pointIndex stay this tile's own.
        dungeonChange = source.dungeonChange?.Clone();
        tileChange = source.tileChange?.Clone();
        battleConditionChange = source.battleConditionChange?.Clone();
    }

    /// <summary>
    /// Does more than check: it also looks up both dungeons, so GetDungeonTemplet gives null until
    /// this has run.
    /// </summary>
    internal void ValidateServerOnly(ZVMWarfareMapTemplet map)
    {
        tileChange?.Validate(map);
        battleConditionChange?.Validate(map);
        RequireHere(!m_bTargetUnit || HasDungeon, "타겟이 지정된 타일은 던전 아이디를 입력해야 합니다. ");
        // Such a tile brings in an enemy, so it needs a summon dungeon, and a PHASE condition
        // needs a phase other than 0.
        if (HasIncrType)
        {
            RequireHere(m_SummonDungeonStrID is not null, "던전 아이디가 설정되지 않았습니다. ");
            RequireHere(
                m_SummonCondition != WARFARE_SUMMON_CONDITION.PHASE || m_SummonConditionValue != 0,
                "소환조건 PHASE 타일은 값이 1보다 커야 합니다."
            );
        }

        // Looks only at the starting type, so a flagged or target tile may still change into this
        // type later.
        RequireHere(m_TileType != NWMTT_INCR || !(m_bFlagDungeon || m_bTargetUnit), "증원타일은 flagship 혹은 target 설정이 불가합니다. ");
        dungeon = Resolve(m_DungeonStrID, "Dungeon. DungeonStrID", "dungeon cannot be a stage dungeon. DungeonStrID");
        summonDungeon = Resolve(m_SummonDungeonStrID, "SummonDungeonStrID", "summon dungeon cannot be a stage dungeon. SummonDungeonStrID");
        // NumberPoints leaves disabled tiles out, so a spawn type set on one would have no effect.
        ZVMTempletError.Require(
            m_TileType != NWMTT_DISABLE || m_ZVM_WARFARE_SPAWN_POINT_TYPE == NWSPT_NONE,
            $"ZVMWarfareTile, disable tile has spawn value:{m_ZVM_WARFARE_SPAWN_POINT_TYPE} MapStrID:{mapStringId} position:{position}"
        );
    }

    ZVMDungeonTemplet? Resolve(string? strID, string whenMissing, string whenStage)
    {
        // No id means no dungeon, which is not an error.
        if (strID is null)
        {
            return null;
        }

        var found = ZVMDungeonManager.GetDungeonTemplet(strID);
        ZVMTempletError.Require(found is not null, $"ZVMWarfareTile, Cannot find {whenMissing}:{strID} MapStrID:{mapStringId}");
        // Refuses a dungeon that belongs to a stage. Where the base templet is missing this check
        // passes, leaving the report to the one above.
        ZVMTempletError.Require(
            ZVMDungeonManager.GetDungeonTempletBase(strID)?.StageTemplet is null,
            $"[WarfareTile] {whenStage}:{strID} MapStrID:{mapStringId}"
        );
        return found;
    }

    void RequireHere(bool holds, string message) => ZVMTempletError.Require(holds, $"[{mapStringId}] {message}position:{position}");

    /// <summary>
    /// Compared by value, so two states with the same type and condition are equal. An id of 0
    /// means no battle condition.
    /// </summary>
    public readonly record struct PhaseState(ZVM_WARFARE_MAP_TILE_TYPE TileType, int BattleConditionId);
}
