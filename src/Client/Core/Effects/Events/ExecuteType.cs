namespace Veltrane.Client;

/// <summary>What an entry of a delay executer does to its object.</summary>
public enum ExecuteType
{
    Enable,
    Disable,

    /// <summary>Nothing.</summary>
    Callback,

    /// <summary>This and the next two go to the object's player, or else to its delay executer.</summary>
    Restart,
    Play,
    Stop,

    /// <summary>This and the next go to its <see cref="ZVC_FX_ACTIVE_ON_WORLD_SPACE"/>.</summary>
    Setparent,
    Reparent,

    /// <summary>Fires its <see cref="ZVC_FX_EVENT"/>.</summary>
    Execute,
}
