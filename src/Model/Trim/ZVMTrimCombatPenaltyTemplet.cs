namespace Veltrane.Model;

/// <summary>What befalls a squad that is weaker than the level recommends.</summary>
public sealed class ZVMTrimCombatPenaltyTemplet
{
    public int PenaltyIndex;
    public int TrimId;
    public string BattleConditionId = "";

    /// <summary>It applies below this shortfall, in hundredths of a percent. The last one applies beyond it too.</summary>
    public int LowCombatRate;

    public static List<ZVMTrimCombatPenaltyTemplet> PenaltyTempletList { get; } = [];

    public static ZVMTrimCombatPenaltyTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVMTrimCombatPenaltyTemplet();
        var isWhole =
            lua.GetData("INDEX", ref row.PenaltyIndex)
            & lua.GetData("TrimID", ref row.TrimId)
            & lua.GetData("CombatPenaltyBC", ref row.BattleConditionId)
            & lua.GetData("Low_Combat_Rate", ref row.LowCombatRate);
        return lua.Whole(isWhole, row);
    }

    public void Validate() =>
        ZVMTempletError.Require(
            ZVMBattleConditionManager.GetTempletByStrID(BattleConditionId) is not null,
            $"[ZVMTrimCombatPenaltyTemplet] 배틀 컨디션 데이터가 없음. BattleCondition :{BattleConditionId}"
        );
}
