/*
 * Describes how a tile's dungeon, type or battle condition may alter during a warfare. Each Create
 * reads its own nested table through Change.Read and gives null where the tile has none, so null
 * stands for no change. For type and battle condition the tile then asks BeSatisfied with the
 * current phase, and a type change must also win a draw. A battle condition change has to be
 * joined before it can supply a templet.
 */
using static Veltrane.Model.WARFARE_GAME_CONDITION;
using static Veltrane.Model.ZVM_WARFARE_ENEMY_ACTION_TYPE;
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

// What becomes of a tile while the warfare goes on.
public sealed partial class ZVMWarfareTileTemplet
{
    public abstract class Change
    {
        public WARFARE_GAME_CONDITION condition;
        /// <summary>
        /// Read as a phase number when the condition is WFC_PHASE.
        /// </summary>
        public int value;

        /// <summary>
        /// Due in exactly one phase: a value of 3 answers at phase 3 but not at 4, so a phase that
        /// is not asked about is not made up for.
        /// </summary>
        protected bool IsDue(int phase) => condition == WFC_PHASE && phase == value;

        /// <summary>Null where the tile has no such table.</summary>
        protected static T? Read<T>(ZVMLua lua, string table, Func<T> read)
            where T : Change
        {
            // Returns without closing, because no table was opened.
            if (!lua.OpenTable(table))
            {
                return null;
            }

            // The delegate must run while the table is open, since its columns are read from
            // there. The two shared columns follow from the same table.
            var change = read();
            (change.condition, change.value) = (lua.GetEnum("Condition", WFC_NONE), lua.GetInt32("Value", 0));
            // Puts the reader back on the tile's own table, where the next change is looked for.
            lua.CloseTable();
            return change;
        }
    }

    public sealed class DungeonChange : Change
    {
        public string? strID;
        public ZVM_WARFARE_ENEMY_ACTION_TYPE actionType;
        public bool flag;
        public bool target;

        public static DungeonChange? Create(ZVMLua lua) =>
            Read(
                lua,
                "DungeonChange",
                () =>
                    new DungeonChange
                    {
                        strID = lua.GetString("StrID", null),
                        actionType = lua.GetEnum("ActionType", NWEAT_NONE),
                        flag = lua.GetBoolean("Flag", false),
                        target = lua.GetBoolean("Target", false),
                    }
            );

        /// <summary>
        /// A shallow copy is enough, as the fields are plain values and strings.
        /// </summary>
        public DungeonChange Clone() => (DungeonChange)MemberwiseClone();
    }

    public sealed class TileChange : Change
    {
        /// <summary>
        /// A change table that gives no type falls back to NWMTT_DISABLE and so takes the tile out
        /// of play.
        /// </summary>
        public ZVM_WARFARE_MAP_TILE_TYPE tileType;
        public string? summonDungeonStrID;
        public ZVM_WARFARE_ENEMY_ACTION_TYPE summonDungeonActionType;
        public WARFARE_GAME_CONDITION winTileType;
        public WARFARE_GAME_CONDITION loseTileType;

        /// <summary>Per cent.</summary>
        public int rate;

        public static TileChange? Create(ZVMLua lua) =>
            Read(
                lua,
                "TileChange",
                () =>
                    new TileChange
                    {
                        tileType = lua.GetEnum("Type", ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE),
                        rate = lua.GetInt32("Rate", 0),
                        summonDungeonStrID = lua.GetString("SummonDGStrID", null),
                        summonDungeonActionType = lua.GetEnum("SummonDGActionType", NWEAT_NONE),
                        winTileType = lua.GetEnum("WinType", WFC_NONE),
                        loseTileType = lua.GetEnum("LoseType", WFC_NONE),
                    }
            );

        public TileChange Clone() => (TileChange)MemberwiseClone();

        /// <summary>
        /// The phase is tested first, so nothing is drawn in other phases. A rate of 30 wins on
        /// draws 0 to 29, 0 does not win and 100 always does. Asking twice may give two answers.
        /// </summary>
        public bool BeSatisfied(int phase) => IsDue(phase) && RandomGenerator.Next(100) < rate;

        public void Validate(ZVMWarfareMapTemplet mapTemplet)
        {
            var map = mapTemplet.m_WarfareMapStrID;
            // IsDue(0) is true only for a phase condition with value 0, so a tile can turn into a
            // chest at phase 0 and at no later one.
            Require(
                tileType != ZVM_WARFARE_MAP_TILE_TYPE.NWNTT_CHEST || IsDue(0),
                $"[{map}] 컨테이터타일 타입변경은 0페이즈 조건 만으로 제한합니다. condition:{condition} value:{value}"
            );
            Require(condition != WFC_PHASE || value >= 0, $"[{map}] phase 조건 변경시 value는 0보다 같거나 커야 합니다. value:{value}");
        }
    }

    public sealed class BattleConditionChange : Change
    {
        public string? strId;
        /// <summary>
        /// Null until Join; a clone made after that shares the same templet.
        /// </summary>
        public ZVMBattleConditionTemplet? templet;

        /// <summary>
        /// 0 stands for no battle condition, which is also the answer before Join.
        /// </summary>
        public int BattleConditionId => templet?.m_BCondID ?? 0;

        public static BattleConditionChange? Create(ZVMLua lua) =>
            Read(lua, "BattleConditionChange", () => new BattleConditionChange { strId = lua.GetString("StrID", null) });

        public BattleConditionChange Clone() => (BattleConditionChange)MemberwiseClone();

        public bool BeSatisfied(int phase) => IsDue(phase);

        /// <summary>
        /// Phase 0 is refused here, though a tile change allows it; the tile's own
        /// m_BattleConditionStrID covers the start.
        /// </summary>
        public void Validate(ZVMWarfareMapTemplet mapTemplet) =>
            Require(
                condition != WFC_PHASE || value >= 1,
                $"[{mapTemplet.m_WarfareMapStrID}] phase 조건 변경시 value는 1보다 같거나 커야 합니다. value:{value}"
            );

        /// <summary>
        /// Reached through the map's JoinServerOnly. It looks the templet up afresh each time, so
        /// running it again is harmless.
        /// </summary>
        internal void Join()
        {
            templet = ZVMBattleConditionManager.GetTempletByStrID(strId ?? "");
            Require(templet is not null, $"spawn battle condition id가 유효하지 않음. strId:{strId}");
        }
    }
}
