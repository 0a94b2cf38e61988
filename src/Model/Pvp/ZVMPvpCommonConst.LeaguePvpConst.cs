namespace Veltrane.Model;

public sealed partial class ZVMPvpCommonConst
{
    public LeaguePvpConst LeaguePvp { get; } = new();

    /// <summary>Battles of two drafted decks.</summary>
    public sealed partial class LeaguePvpConst
    {
        public float ShipHpMultiply { get; set; } = 1;

        public float ShipAttackPowerMultiply { get; set; } = 1;
    }
}
