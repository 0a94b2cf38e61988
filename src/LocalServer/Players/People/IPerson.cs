namespace Veltrane.LocalServer;

/// <summary>
/// Somebody in the city, played by a person or by the server, as <see cref="People.Find"/> knows them. Asking draws nobody's record into a
/// change, so that a list of friends costs little.
/// </summary>
public interface IPerson
{
    /// <summary>It is the friend code, too.</summary>
    long Uid { get; }

    /// <summary>Level, army, squads and bags: to be read, and copied into a battle, but never changed.</summary>
    ZVMUserData Sheet { get; }

    string Nickname { get; }

    int Level { get; }

    /// <summary>The unit on the picture, and what it wears.</summary>
    (int UnitId, int SkinId) Face { get; }

    /// <summary>0 for none.</summary>
    int FrameId { get; }

    string Comment { get; }

    /// <summary>One for each place of a profile; 0 where it is empty.</summary>
    IReadOnlyList<int> Emblems { get; }

    /// <summary>The squad on the profile.</summary>
    ZVMDummyDeckData? Squad { get; }

    bool IsHere { get; }

    /// <summary>In UTC: when they were last here, which is now for those who are.</summary>
    DateTime LastVisit { get; }
}
