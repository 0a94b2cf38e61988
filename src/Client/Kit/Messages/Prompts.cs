namespace Veltrane.Client;

/// <summary>The three plain ways to address the player, each by the key of its text.</summary>
public static class Prompts
{
    const string Title = "SI_DP_NOTICE";

    /// <summary>A box that waits for its OK.</summary>
    public static void Tell(string key, ZVCPopupOKCancel.OnButton? onOK = null) => ZVCPopupOKCancel.OpenOKBoxByStringID(Title, key, onOK);

    public static void Ask(string key, ZVCPopupOKCancel.OnButton onOK) => ZVCPopupOKCancel.OpenOKCancelBoxbyStringID(Title, key, onOK);

    /// <summary>A banner that goes by itself.</summary>
    public static void Say(string key) => ZVCPopupMessageManager.AddPopupMessage(ZVCStringTable.GetString(key));
}
