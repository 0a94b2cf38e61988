/*
 * Shows a publisher's result code as an error box, with GetErrorMessage turning the code and the
 * additional text into the message.
 */
namespace Veltrane.Client;

public sealed partial class ZVCPopupOKCancel
{
    public static void OpenOKBox(
        ZVC_PUBLISHER_RESULT_CODE errorCode,
        string? additionalError,
        OnButton? onOkButton = null,
        string okButtonStr = ""
    ) =>
        OpenOKBox(
            ZVCStringTable.GetString("SI_DP_ERROR"),
            ZVCPublisherModule.GetErrorMessage(errorCode, additionalError),
            onOkButton,
            okButtonStr
        );
}
