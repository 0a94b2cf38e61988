namespace Veltrane.Client;

public sealed partial class ZVCPMJPPC
{
    /// <summary>The single sign-on. Nobody is signed in before the publisher has accepted the launcher's passport.</summary>
    public sealed class AuthJPPC : DesktopAuthentication
    {
        string m_strMorlenPassport = "";
        string m_strMvHWID = "";
        string accountCode = "";
        DateTime m_UserInfoAcquisitionTime;

        public override bool Init()
        {
            (m_strMorlenPassport, m_strMvHWID) = ("", "");
            return base.Init();
        }

        public override string GetPublisherAccountCode() => accountCode;

        public override ISerializable MakeLoginServerLoginReqPacket() =>
            ReconnectOr(() =>
                new ZVMPacket_MVPC_LOGIN_REQ
                {
                    protocolVersion = ZVCUtilString.ProtocolVersion,
                    morlenPassport = m_strMorlenPassport,
                    deviceUid = m_strMvHWID,
                    ssoLoginDate = m_UserInfoAcquisitionTime,
                    userMobileData = DescribeDevice("SSO", "0", "JP", "JA_JP"),
                }
            );

        /// <summary>Whoever was not started by the launcher is nobody, whatever the service would say.</summary>
        protected override void Ask(Action<bool> onAnswer)
        {
            if (string.IsNullOrWhiteSpace(LauncherPassport.Current))
            {
                ServiceReports.Post(() => onAnswer(false));
            }
            else
            {
                PublisherServices.SignOn.Validate(LauncherPassport.Current, GAME_ID, data => onAnswer(Keep(data)));
            }
        }

        bool Keep(SignOnData? data)
        {
            if (data is not { Passport.Length: > 0 })
            {
                return false;
            }

            (m_strMorlenPassport, m_strMvHWID, accountCode) = (data.Passport, data.HardwareId, data.AccountCode);
            m_UserInfoAcquisitionTime = data.Time;
            return true;
        }
    }
}
