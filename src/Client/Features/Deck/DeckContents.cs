namespace Veltrane.Client;

/// <summary>For what a battle is being prepared.</summary>
public enum DeckContents
{
    NORMAL,
    SHADOW_PALACE,
    FIERCE_BATTLE_SUPPORT,
    GUILD_COOP,
    PHASE,
}
