namespace Veltrane.Model;

/// <summary>What a battle for points pays for its boss.</summary>
/// <param name="Fall">Once the boss has fallen.</param>
/// <param name="Damage">At most, for the share of its health that was taken.</param>
/// <param name="Time">At most, for the time that is left when it falls.</param>
public readonly record struct BossScore(int Fall, int Damage, int Time)
{
    /// <summary>A bonus for the penalties that the player has chosen, as a share of the score.</summary>
    public float Bonus { get; init; }

    public static BossScore Of(ZVMFierceBossGroupTemplet boss, IEnumerable<int> penaltyIds) =>
        new(boss.BasePoint, boss.MaxDamagePoint, boss.MaxTimePoint)
        {
            Bonus = penaltyIds.Sum(static id => ZVMFiercePenaltyTemplet.Find(id)?.FierceScoreRate ?? 0) / 10000f,
        };

    public static BossScore Of(ZVMTrimPoint stage) => new(stage.StageClearPoint, stage.MaxDamagePoint, stage.MaxTimePoint);

    /// <param name="taken">The share of the boss's health, from 0 to 1.</param>
    /// <param name="left">The share of the battle's time, from 0 to 1.</param>
    public float Points(float taken, float left)
    {
        var points = Damage * Math.Clamp(taken, 0, 1);
        if (taken >= 1)
        {
            points += Fall + (Time * Math.Clamp(left, 0, 1));
        }

        return points * Math.Max(0, 1 + Bonus);
    }
}
