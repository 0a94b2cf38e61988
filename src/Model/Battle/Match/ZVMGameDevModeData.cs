namespace Veltrane.Model;

/// <summary>Developer switches: a side that takes no damage.</summary>
public sealed class ZVMGameDevModeData
{
    public bool m_bNoHPDamageModeTeamA;
    public bool m_bNoHPDamageModeTeamB;
}
