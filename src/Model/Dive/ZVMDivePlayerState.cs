namespace Veltrane.Model;

public enum ZVMDivePlayerState
{
    Exploring,
    BattleReady,
    BattleLoad,
    Battle,
    SelectArtifact,

    /// <summary>Every squad is lost.</summary>
    Annihilation,

    /// <summary>The boss is beaten.</summary>
    Clear,
}
