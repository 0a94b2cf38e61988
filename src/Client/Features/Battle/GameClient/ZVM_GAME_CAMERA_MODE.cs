namespace Veltrane.Client;

public enum ZVM_GAME_CAMERA_MODE
{
    /// <summary>Follows the front of the player's units.</summary>
    NGCM_NORMAL_TRACKING,
    NGCM_DRAG,

    /// <summary>A unit's skill moves the camera.</summary>
    NGCM_FOCUS_UNIT,

    /// <summary>While a card is dragged.</summary>
    NGCM_STOP,
}
