/*
 * Accepts calls to open, close and update a wait box without effect, so no timeout ever runs.
 */
namespace Veltrane.Client;

/// <summary>Still no wait box.</summary>
public static class ZVMPopUpBox
{
    public static void OpenSmallWaitBox(float fWaitTimeMax = 0, string timeOutMsg = "")
    {
    }

    public static void CloseWaitBox()
    {
    }

    public static void Update()
    {
    }
}
