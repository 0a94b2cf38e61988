/*
 * Has nothing to close, so CheckInstanceAndClose may be called at any time.
 */
namespace Veltrane.Client;

public static class ZVCPopupMessageToastSimple
{
    public static void CheckInstanceAndClose()
    {
    }
}
