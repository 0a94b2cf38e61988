using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>What a level of any trim asks of a squad, and what its stages can score.</summary>
public sealed class ZVMTrimPointTemplet : IZVMTemplet
{
    public const int TrimStageCount = 3;

    public int TrimLevel;
    public int RecommendCombatPoint;

    public static IEnumerable<ZVMTrimPointTemplet> Values => ZVMTempletContainer<ZVMTrimPointTemplet>.Values;

    public int Key => TrimLevel;

    public ZVMTrimPoint[] Point { get; } = new ZVMTrimPoint[TrimStageCount];

    public static ZVMTrimPointTemplet? Find(int trimLevel) => ZVMTempletContainer<ZVMTrimPointTemplet>.Find(trimLevel);

    /// <summary>
    /// How far a squad is below what the level recommends, in hundredths of a percent. None for a squad that is strong enough, or empty.
    /// </summary>
    public static int? ShortfallOf(int trimLevel, int power)
    {
        var needed = Find(trimLevel)?.RecommendCombatPoint ?? int.MaxValue;
        return power > 0 && power < needed ? (int)((needed - power) * 10000L / needed) : null;
    }

    public static ZVMTrimPointTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVMTrimPointTemplet();
        var isWhole = lua.GetData("TrimLevel", ref row.TrimLevel) & lua.GetData("RecommendCombatPoint", ref row.RecommendCombatPoint);
        for (var i = 1; i <= TrimStageCount; i++)
        {
            isWhole &=
                lua.GetData($"TrimMaxDamagePoint_{i}", out int damage, 0)
                & lua.GetData($"TrimMaxTimePoint_{i}", out int time, 0)
                & lua.GetData($"TrimStageClearPoint_{i}", out int clear, 0);
            row.Point[i - 1] = new(damage, time, clear);
        }

        return lua.Whole(isWhole, row);
    }

    public void Validate()
    {
        foreach (var stage in Point)
        {
            Require(stage.StageClearPoint != 0, $"[ZVMTrimPoint] TrimPoint에 클리어 점수가 존재하지 않음 trimLevel :{TrimLevel}");
            Require(stage.MaxDamagePoint != 0, $"[ZVMTrimPoint] TrimPoint에 데미지 누적 점수가 올바르지 않음 trimLevel :{TrimLevel}");
            Require(stage.MaxTimePoint != 0, $"[ZVMTrimPoint] TrimPoint에 시간 누적 점수가 올바르지 않음 trimLevel :{TrimLevel}");
        }
    }
}
