/*
 * Fills the shared list of grades from its table and checks it. LoadFromLua empties the list, adds
 * a row at a time through AddRow, then sorts and looks for repeated grades. Validate is a separate
 * call that checks the party rewards of the loaded rows.
 */
namespace Veltrane.Model;

public sealed partial class ZVMOfficeGradeTemplet
{
    public static void LoadFromLua()
    {
        // Without this a second load would double the rows.
        Drop();
        if (!TableFiles.ForEachRow("LUA_OFFICE_GRADE_TEMPLET", "m_OfficeGrade", AddRow))
        {
            Log.ErrorAndExit("loading lua file failed. fileName:LUA_OFFICE_GRADE_TEMPLET");
        }

        // Find by score needs this order, since it takes the first row whose ScoreMax reaches the
        // score. With maxima of 100 and 200, a score of 150 finds the second row, and so does 250,
        // by falling back to the last.
        templets.Sort(static (a, b) => a.ScoreMax.CompareTo(b.ScoreMax));
        ZVMTempletError.Require(
            templets.DistinctBy(static row => row.Grade).Count() == templets.Count,
            $"[OfficeGrade] OfficeGrade duplicated. list:{string.Join(", ", templets.Select(static row => row.GradeLiteral))}"
        );
    }

    public static void Validate() => templets.ForEach(static row => row.ValidateParty());

    static void AddRow(ZVMLua lua)
    {
        var literal = lua.GetString("OfficeGrade");
        // The table holds only the end of the enum name, so "A" is looked up as GradeA. A row with
        // an unknown grade is reported and left out.
        if (!Enum.TryParse($"Grade{literal}", out OfficeGrade grade))
        {
            ZVMTempletError.Add($"[OfficeGrade] invalid OfficeGrade:{literal} filename:{lua.Place}");
            return;
        }

        Add(
            new()
            {
                Grade = grade,
                GradeLiteral = literal,
                ScoreMax = lua.GetInt32("ScoreMax"),
                ChargingTime = TimeSpan.FromHours(lua.GetInt32("ChargingTime")),
                PartyRewardLoyalty = lua.GetInt32("PartyRewardLoyalty"),
                PartyRewardType = lua.GetEnum<ZVM_REWARD_TYPE>("PartyRewardType"),
                PartyRewardId = lua.GetInt32("PartyRewardId"),
                PartyRewardValueMin = lua.GetInt32("PartyRewardValue_Min"),
                PartyRewardValueMax = lua.GetInt32("PartyRewardValue_Max"),
            }
        );
    }

    /// <summary>
    /// The minimum may equal the maximum, and the loyalty must be at least 1.
    /// </summary>
    void ValidateParty()
    {
        ZVMTempletError.Require(
            ZVMRewardTemplet.IsValidReward(PartyRewardType, PartyRewardId),
            $"[OfficeGrade] 회식 보상 값이 올바르지 않음. grade:{Grade} PartyRewardType:{PartyRewardType} PartyRewardId:{PartyRewardId}"
        );
        ZVMTempletError.Require(
            PartyRewardValueMax >= PartyRewardValueMin,
            $"[OfficeGrade] 회식 보상 최소~최대 수치 오류. grade:{Grade} min:{PartyRewardValueMin} max:{PartyRewardValueMax}"
        );
        ZVMTempletError.Require(
            PartyRewardLoyalty > 0,
            $"[OfficeGrade] 회식 보상 애사심 수치 오류. grade:{Grade} PartyRewardLoyalty:{PartyRewardLoyalty}"
        );
    }
}
