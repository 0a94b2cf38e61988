namespace Veltrane.Model;

public sealed partial class EQUIP_ITEM_STAT : ISerializable
{
    public ZVM_STAT_TYPE type = ZVM_STAT_TYPE.NST_RANDOM;

    /// <summary>Value at enchant level 0.</summary>
    public float stat_value;

    /// <summary>Added for each enchant level.</summary>
    public float stat_level_value;

    /// <summary>Always 0 for the main stat.</summary>
    public float stat_factor;
}
