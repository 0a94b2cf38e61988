namespace Veltrane.Model;

/// <summary>The board of a bingo event.</summary>
public sealed partial class ZVMEventBingoTemplet : IZVMTemplet
{
    public int m_EventID;

    public int Key => m_EventID;
}
