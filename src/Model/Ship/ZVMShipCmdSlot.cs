namespace Veltrane.Model;

/// <summary>One stat bonus that a ship lends to the matching units of its side.</summary>
public sealed partial class ZVMShipCmdSlot : ISerializable
{
    /// <summary>Empty: every style.</summary>
    public HashSet<ZVM_UNIT_STYLE_TYPE> targetStyleType = [];

    /// <summary>Empty: every role.</summary>
    public HashSet<ZVM_UNIT_ROLE_TYPE> targetRoleType = [];

    public ZVM_STAT_TYPE statType = ZVM_STAT_TYPE.NST_RANDOM;
    public float statValue;
    public float statFactor;
    public bool isLock;

    public ZVMShipCmdSlot() { }

    public ZVMShipCmdSlot(
        HashSet<ZVM_UNIT_STYLE_TYPE> targetStyleType,
        HashSet<ZVM_UNIT_ROLE_TYPE> targetRoleType,
        ZVM_STAT_TYPE statType,
        float statValue,
        float statFactor,
        bool isLock
    )
    {
        this.targetStyleType = targetStyleType;
        this.targetRoleType = targetRoleType;
        this.statType = statType;
        this.statValue = statValue;
        this.statFactor = statFactor;
        this.isLock = isLock;
    }
}
