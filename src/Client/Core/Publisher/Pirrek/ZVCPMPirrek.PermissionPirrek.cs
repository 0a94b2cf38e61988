/*
 * Asks for the camera permission through GQSDK and holds two server info settings. If a request is
 * needed, its callback waits in a static field until GQSDK's report reaches OnRequestPermission.
 */
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public sealed partial class ZVCPMPirrek
{
    public sealed class PermissionPirrek : ZVCPMPermission
    {
        const string Camera = "camera";

        static OnComplete? s_dOnCompleteRequestPermission;

        public static void OnRequestPermission(bool bSuccess)
        {
            var answered = s_dOnCompleteRequestPermission;
            // Emptied first, so that the callback may ask again and a repeated report calls
            // nothing.
            s_dOnCompleteRequestPermission = null;
            answered?.Invoke(bSuccess ? NPRC_OK : NPRC_PERMISSION_FAIL_REQUEST);
        }

        public override void Init() => s_dOnCompleteRequestPermission = null;

        public override void RequestCameraPermission(OnComplete? dOnComplete)
        {
            // With the permission already there, no request goes out and no report would come, so
            // the answer is given here.
            if (GQSDK.Instance.checkPermission(Camera, ""))
            {
                dOnComplete?.Invoke(NPRC_OK);
                return;
            }

            s_dOnCompleteRequestPermission = dOnComplete;
            GQSDK.Instance.requestPermission(Camera, "");
        }
    }

    public sealed class ServerInfoPirrek : ZVCPMServerInfo
    {
        public override bool IsUsePatchConnectionInfo() => false;

        public override bool GetUseLocalSaveLastServerInfoToGetTags() => !ZVCDefineManager.DEFINE_SERVICE;
    }
}
