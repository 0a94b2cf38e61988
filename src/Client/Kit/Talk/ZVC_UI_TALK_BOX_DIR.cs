namespace Veltrane.Client;

/// <summary>Where a speech bubble points.</summary>
public enum ZVC_UI_TALK_BOX_DIR
{
    NTBD_RIGHT,
    NTBD_LEFT,
    NTBD_RIGHT_DOWN,
    NTBD_LEFT_DOWN,
}
