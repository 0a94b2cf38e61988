namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>Battles cleared for the first time whose story has not gone on yet.</summary>
    public static HashSet<int> m_sHsFirstClearDungeon { get; } = [];

    /// <inheritdoc cref="m_sHsFirstClearDungeon"/>
    public static HashSet<int> m_sHsFirstClearWarfare { get; } = [];
}
