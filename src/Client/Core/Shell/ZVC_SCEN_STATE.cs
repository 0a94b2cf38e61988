namespace Veltrane.Client;

/// <summary>Where a scene stands on its way from the change to the running screen.</summary>
public enum ZVC_SCEN_STATE : short
{
    /// <summary>Not stepped: a loading step threw.</summary>
    NSS_INVALID,
    NSS_CHANGE_START,
    NSS_DATA_REQ_WAIT,
    NSS_LOADING_UI,
    NSS_LOADING_UI_COMPLETE_WAIT,
    NSS_LOADING,

    /// <summary>Waits for the battle's object pool.</summary>
    NSS_LOADING_LAST,
    NSS_LOADING_COMPLETE_WAIT,
    NSS_LOADING_COMPLETE,

    /// <summary>Running.</summary>
    NSS_START,

    /// <summary>Not the current scene.</summary>
    NSS_END,

    /// <summary>The scene's data did not arrive.</summary>
    NSS_FAIL,
}
