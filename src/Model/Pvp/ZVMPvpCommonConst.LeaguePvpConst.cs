/*
 * Holds the league's opening hours, ship multipliers, battle length and buff settings. LoadFromLua
 * reads plain values and buff ids, Join turns the ids into templets and sorts the deadline
 * conditions, and Validate reports values outside their limits. They must run in that order, and
 * the buff templets must be loaded before Join, because Validate judges the joined buffs.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

public sealed partial class ZVMPvpCommonConst
{
    /// <summary>Battles of two drafted decks.</summary>
    public sealed partial class LeaguePvpConst
    {
        readonly List<DayOfWeek> openDaysOfWeek = [];
        /// <summary>
        /// Ids wait here until Join, which looks up the templets.
        /// </summary>
        string? rageBuffId;
        string? deadlineBuffId;
        string? uiRageBuffId;
        string? uiDeadlineBuffId;

        public IReadOnlyList<DayOfWeek> OpenDaysOfWeek => openDaysOfWeek;

        /// <summary>In service time. The hours cannot reach across midnight.</summary>
        public TimeSpan OpenTimeStart { get; set; }

        public TimeSpan OpenTimeEnd { get; set; }

        public float ShipHpMultiply { get; set; } = 1;

        public float ShipAttackPowerMultiply { get; set; } = 1;

        public int TotalGameTimeSec { get; set; }

        /// <summary>
        /// The start is inclusive and the end exclusive: with hours from 20:00 to 22:00, 20:00:00
        /// is open and 22:00:00 is closed. The argument must be in service time, as the hours are.
        /// </summary>
        public bool IsValidTime(DateTime currentSvc) =>
            openDaysOfWeek.Contains(currentSvc.DayOfWeek) && OpenTimeStart <= currentSvc.TimeOfDay && currentSvc.TimeOfDay < OpenTimeEnd;

        public void LoadFromLua(ZVMLua lua)
        {
            // Nothing was opened on failure, so this path leaves before CloseTable. The
            // RageBuffShipHpRate of 0 that remains also fails Validate.
            if (!lua.OpenTable("LeaguePvp"))
            {
                Add("[LeaguePvp] open table failed.");
                return;
            }

            ReadOpenDays(lua);
            OpenTimeStart = lua.GetTimeSpan("OpenTimeStart");
            OpenTimeEnd = lua.GetTimeSpan("OpenTimeEnd");
            ShipHpMultiply = lua.GetFloat("ShipHpMultiply");
            ShipAttackPowerMultiply = lua.GetFloat("ShipAttackPowerMultiply");
            TotalGameTimeSec = lua.GetInt32("TotalGameTimeSec");
            RageBuffShipHpRate = lua.GetFloat("RageBuff_ShipHpRate");
            rageBuffId = lua.GetString("RageBuff_Id");
            deadlineBuffId = lua.GetString("DeadlineBuff_Id");
            uiRageBuffId = lua.GetString("UiRageBuff_Id");
            uiDeadlineBuffId = lua.GetString("UiDeadlineBuff_Id");
            // The block ends before CloseTable below, so the inner table is closed ahead of
            // LeaguePvp.
            using (lua.OpenTable("DeadlineBuff_Condition", "DeadlineBuff_Condition table open failed."))
            {
                lua.ForEachRow(row => deadlineBuffConditions.Add(new(row.GetInt32("RemainTimeSec"), row.GetInt32("BuffLevel"))));
            }

            lua.CloseTable();
        }

        public void Join()
        {
            RageBuff = FindBuff(rageBuffId, "RageBuff_Id");
            UiRageBuff = FindBuff(uiRageBuffId, "UiRageBuff_Id");
            DeadlineBuff = FindBuff(deadlineBuffId, "DeadlineBuff_Id");
            UiDeadlineBuff = FindBuff(uiDeadlineBuffId, "UiDeadlineBuff_Id");
            // GetDeadlineBuffCondition takes the first entry above the remaining time, and
            // GetDeadlineBuffConditionTimeMax reads the last, so both need ascending order. With
            // 10, 30 and 60, a battle with 20 seconds left gets the level of 30.
            deadlineBuffConditions.Sort(static (left, right) => left.ReaminTimeSec.CompareTo(right.ReaminTimeSec));
        }

        public void Validate()
        {
            var steps = deadlineBuffConditions.Count;
            Require(RageBuffShipHpRate is > 0 and < 1, $"[LeaguePvpConst] invalid RageBuff_ShipHpRate:{RageBuffShipHpRate}");
            Require(OpenTimeStart < OpenTimeEnd, $"[LeaguePvp] invalid open time. start:{OpenTimeStart} end:{OpenTimeEnd}");
            // The deadline buff and its conditions must be set together or not at all; this check
            // and the next cover the two halves.
            Require(
                DeadlineBuff is null || steps > 0,
                $"[LeaguePvp] 데드라인 버프가 설정되었지만 조건 설정이 비어있음. buffId:{deadlineBuffId}"
            );
            // An id that FindBuff could not resolve leaves DeadlineBuff null and so also ends up
            // here when conditions exist.
            Require(
                DeadlineBuff is not null || steps == 0,
                $"[LeaguePvp] 데드라인 버프 조건이 설정되었으나 버프 아이디가 비어있음. #conditions:{steps}"
            );
            // Both bounds are exclusive, so 1 to 3599 seconds pass.
            Require(
                TotalGameTimeSec is > 0 and < 3600,
                $"[LeaguePvp] 게임시간 설정은 1초 ~ 1시간 이내의 값만 허용. TotalGameTimeSec:{TotalGameTimeSec}"
            );
            Require(ShipHpMultiply is > 0 and < 10, $"[LeaguePvp] 함선 체력 배율 허용범위 벗어남. ShipHpMultiply:{ShipHpMultiply}");
            Require(
                ShipAttackPowerMultiply is > 0 and < 10,
                $"[LeaguePvp] 함선 공격력 배율 허용범위 벗어남. ShipAttackPowerMultiply:{ShipAttackPowerMultiply}"
            );
        }

        void ReadOpenDays(ZVMLua lua)
        {
            openDaysOfWeek.Clear();
            using var list = lua.OpenTable("OpenDaysOfWeek", "OpenDaysOfWeek table failed.");
            // Lua lists count from 1; the first index that yields no value ends the loop.
            for (var index = 1; lua.GetDataEnum(index, out SHOP_RESET_TYPE name); index++)
            {
                // The table names days with SHOP_RESET_TYPE members. The subtraction needs them to
                // run from Sunday to Saturday without gaps: WEEK_SUN gives 0, which is Sunday, and
                // the member two after it gives Tuesday. Members outside that run miss 0 to 6 and
                // are reported below.
                var day = (DayOfWeek)(name - SHOP_RESET_TYPE.WEEK_SUN);
                if (!Enum.IsDefined(day))
                {
                    Add($"[LeaguePvp] invalid value:{name}");
                }
                else if (openDaysOfWeek.Contains(day))
                {
                    Add($"[LeaguePvp] duplicated value:{name}");
                }
                else
                {
                    openDaysOfWeek.Add(day);
                }
            }
        }

        /// <summary>
        /// An empty id is allowed and means no buff. An unknown id is reported and gives null as
        /// well.
        /// </summary>
        static ZVMBuffTemplet? FindBuff(string? id, string column)
        {
            if (string.IsNullOrEmpty(id))
            {
                return null;
            }

            var buff = ZVMBuffTemplet.Find(id);
            Require(buff is not null, $"[LeaguePvpConst] invalid {column}:{id}");
            return buff;
        }
    }
}
