namespace Veltrane.Client;

/// <summary>
/// What the handlers of all connections share. A handler is a static <c>OnRecv(MESSAGE)</c>: it checks the error code, which closes
/// the wait box, then updates the player's record, then tells the screens that are open.
/// </summary>
public static class ZVCPacketHandlers
{
    const int NoAddedCode = int.MinValue;

    /// <summary>Shows the player anything but success.</summary>
    /// <param name="onOK_Button">Runs when the player has confirmed the error.</param>
    /// <param name="addErrorCode">A publisher's own code behind ours.</param>
    public static bool Check_ZVM_ERROR_CODE(
        ZVM_ERROR_CODE eZVM_ERROR_CODE,
        bool bCloseWaitBox = true,
        ZVCPopupOKCancel.OnButton? onOK_Button = null,
        int addErrorCode = NoAddedCode
    )
    {
        if (bCloseWaitBox)
        {
            ZVMPopUpBox.CloseWaitBox();
        }

        if (eZVM_ERROR_CODE == ZVM_ERROR_CODE.NEC_OK)
        {
            return true;
        }

        Log.Warn($"Server Error Code : {eZVM_ERROR_CODE}");
        var text = GetErrorMessage(eZVM_ERROR_CODE) + (addErrorCode == NoAddedCode ? "" : $" ({addErrorCode})");
        Prompts.FailText(text, onOK_Button);
        return false;
    }

    public static string GetErrorMessage(ZVM_ERROR_CODE eZVM_ERROR_CODE)
    {
        var number = ErrorTexts.ShowsNames ? $"{(int)eZVM_ERROR_CODE} {eZVM_ERROR_CODE}" : $"{(int)eZVM_ERROR_CODE}";
        return $"{ErrorTexts.Find(eZVM_ERROR_CODE.ToString())}\n({number})";
    }

    /// <summary>For a line that is gone in two seconds: nobody could note its number.</summary>
    public static string GetErrorNotice(ZVM_ERROR_CODE eZVM_ERROR_CODE) =>
        ErrorTexts.ShowsNames || !ZVCStringTable.CheckExistString(eZVM_ERROR_CODE.ToString())
            ? GetErrorMessage(eZVM_ERROR_CODE)
            : ErrorTexts.Find(eZVM_ERROR_CODE.ToString());
}
