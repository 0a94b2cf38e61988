/*
 * Logs a title and a content in place of a dialog. The overloads that take string IDs or an error
 * code first fetch the texts from ZVCStringTable and then end in the plain-text ones. The button
 * callbacks are passed along but not called, and isOpen stays false, so no answer comes back.
 */
namespace Veltrane.Client;

/// <summary>The one message box; still only the log shows it.</summary>
public sealed partial class ZVCPopupOKCancel
{
    public delegate void OnButton();

    public static bool isOpen() => false;

    public static void OpenOKBox(string title, string content, OnButton? onOkButton = null, string okButtonStr = "") => Log.Info($"{title}: {content}");

    public static void OpenOKBox(ZVM_ERROR_CODE errorCode, OnButton? onOkButton = null, string okButtonStr = "") =>
        OpenOKBox(ZVCStringTable.GetString("SI_DP_ERROR"), ZVCPacketHandlers.GetErrorMessage(errorCode), onOkButton);

    /// <summary>
    /// An ID that has no text appears as the ID itself, since GetString falls back to its key.
    /// </summary>
    public static void OpenOKBoxByStringID(string titleID, string contentID, OnButton? onOkButton = null) =>
        OpenOKBox(ZVCStringTable.GetString(titleID), ZVCStringTable.GetString(contentID), onOkButton);

    public static void OpenOKCancelBox(string title, string content, OnButton? onOkButton, OnButton? onCancelButton = null, bool bDev = false) =>
        Log.Info($"{title}: {content}");

    public static void OpenOKCancelBoxbyStringID(string titleID, string contentID, OnButton? onOkButton, OnButton? onCancelButton = null) =>
        OpenOKCancelBox(ZVCStringTable.GetString(titleID), ZVCStringTable.GetString(contentID), onOkButton, onCancelButton);

    public static void SetOnTop(bool bOverDevConsle = false)
    {
    }
}
