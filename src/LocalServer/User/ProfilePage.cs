namespace Veltrane.LocalServer;

/// <summary>What a player has chosen to show of himself.</summary>
sealed class ProfilePage
{
    /// <summary>The unit on his picture; 0 for none yet.</summary>
    public int UnitId { get; set; }

    public int SkinId { get; set; }

    /// <summary>As it was when he chose it.</summary>
    public ZVMDummyDeckData? Squad { get; set; }

    /// <summary>Which of his squads that is.</summary>
    public int SquadIndex { get; set; }

    /// <summary>Item ids by place; 0 for an empty one.</summary>
    public int[] Emblems { get; set; } = new int[ZVMConst.Profile.MaxEmblemCount];
}
