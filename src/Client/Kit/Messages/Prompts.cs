using static Veltrane.Client.ZVCPopupOKCancel;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>The plain ways to address the player: each by the key of its text, or, as <c>…Text</c>, in words already put together.</summary>
public static class Prompts
{
    /// <summary>Opens a box that waits for its OK.</summary>
    public static void Tell(string key, OnButton? onOK = null) => TellText(GetString(key), onOK);

    public static void TellText(string text, OnButton? onOK = null) => OpenOKBox(ZVCUtilString.GET_STRING_NOTICE, text, onOK);

    /// <summary>Says in the next scene why the player has been led there.</summary>
    public static void TellOnArrival(string key) => ZVCScenManager.OnArrival(() => Tell(key));

    /// <summary>Opens the same box for something that went wrong.</summary>
    public static void Fail(string key, OnButton? onOK = null) => FailText(GetString(key), onOK);

    public static void FailText(string text, OnButton? onOK = null) => OpenOKBox(ZVCUtilString.GET_STRING_ERROR, text, onOK);

    public static void Ask(string key, OnButton? onOK, OnButton? onCancel = null) => AskText(GetString(key), onOK, onCancel);

    public static void AskText(string text, OnButton? onOK, OnButton? onCancel = null) =>
        OpenOKCancelBox(ZVCUtilString.GET_STRING_NOTICE, text, onOK, onCancel);

    /// <summary>Asks before something that the player may regret.</summary>
    public static void Warn(string key, OnButton? onOK) => WarnText(GetString(key), onOK);

    public static void WarnText(string text, OnButton? onOK) => OpenOKCancelBox(ZVCUtilString.GET_STRING_WARNING, text, onOK);

    /// <summary>Asks before something that cannot be undone. Its OK is red.</summary>
    public static void AskForGood(string key, OnButton? onOK, OnButton? onCancel = null) => AskForGoodText(GetString(key), onOK, onCancel);

    public static void AskForGoodText(string text, OnButton? onOK, OnButton? onCancel = null) =>
        OpenOKCancelBox(ZVCUtilString.GET_STRING_NOTICE, text, onOK, onCancel, "", bUseRed: true);

    public static void WarnForGood(string key, OnButton? onOK) => WarnForGoodText(GetString(key), onOK);

    public static void WarnForGoodText(string text, OnButton? onOK, OnButton? onCancel = null) =>
        OpenOKCancelBox(ZVCUtilString.GET_STRING_WARNING, text, onOK, onCancel, "", bUseRed: true);

    /// <summary>Shows a banner that goes by itself, and says what has been done.</summary>
    public static void Report(string key) => ReportText(GetString(key));

    public static void ReportText(string text) => ZVCPopupMessageManager.AddPopupMessage(text, bIsRefusal: false);

    /// <summary>The same for what cannot be done. It is heard.</summary>
    public static void Say(string key) => ZVCPopupMessageManager.AddPopupMessage(GetString(key));

    public static void Say(ZVM_ERROR_CODE refusal) => ZVCPopupMessageManager.AddPopupMessage(GetString(refusal));
}
