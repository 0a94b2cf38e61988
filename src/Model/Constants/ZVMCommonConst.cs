namespace Veltrane.Model;

/// <summary>Game-wide numbers, most of them from the common constant table.</summary>
public static partial class ZVMCommonConst
{
    public static ZVMDeckConst Deck { get; } = new();

    public static ZVMOperatorConstTemplet OperatorConstTemplet { get; set; } = new();
}
