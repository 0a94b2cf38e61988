namespace Veltrane.Client;

/// <summary>How many players have pinned one tag on a unit, and whether this one has.</summary>
public sealed class ZVCUnitTagData(short type, bool voted, int count, bool top)
{
    public short TagType = type;
    public bool Voted = voted;
    public bool IsTop = top;
    public int VoteCount = count;
}
