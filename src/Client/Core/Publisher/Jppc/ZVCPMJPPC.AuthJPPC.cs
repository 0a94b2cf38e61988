using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public sealed partial class ZVCPMJPPC
{
    /// <summary>The single sign-on. Nobody is signed in before the publisher has accepted the launcher's passport.</summary>
    public sealed class AuthJPPC : ZVCPMAuthentication
    {
        string m_strMorlenPassport = "";
        string m_strMvHWID = "";
        string accountCode = "";
        DateTime m_UserInfoAcquisitionTime;
        bool m_bLoginSuccessFromPubAuth;

        /// <summary>An answer to an earlier request no longer counts.</summary>
        int requests;

        public override bool LoginToPublisherCompleted => m_bLoginSuccessFromPubAuth;

        public override bool Init()
        {
            (m_strMorlenPassport, m_strMvHWID, m_bLoginSuccessFromPubAuth) = ("", "", false);
            return true;
        }

        public override string GetPublisherAccountCode() => accountCode;

        public override void LoginToPublisher(OnComplete? dOnComplete)
        {
            var request = ++requests;
            PublisherServices.SignOn.Validate(
                LauncherPassport.Current,
                GAME_ID,
                data =>
                {
                    if (request == requests)
                    {
                        requests++;
                        Take(data);
                        dOnComplete?.Invoke(m_bLoginSuccessFromPubAuth ? NPRC_OK : NPRC_AUTH_LOGIN_FAIL);
                    }
                }
            );
        }

        public override void PrepareVTLogin(OnComplete? dOnComplete) =>
            dOnComplete?.Invoke(m_bLoginSuccessFromPubAuth ? NPRC_OK : NPRC_AUTH_LOGIN_FAIL_NOT_READY);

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

        public override ISerializable MakeGameServerLoginReqPacket(string accessToken) => JoinLobby(accessToken);

        public override void ChangeAccount(OnComplete? onComplete, bool syncAccount) => onComplete?.Invoke(NPRC_FAIL_NO_SUPPORT);

        public override void Logout(OnComplete? dOnComplete) => RunFakeProcess(dOnComplete, "Logout", false);

        /// <summary>What the server has refused will not become better: the next try needs a new sign-on.</summary>
        public override void ResetConnection()
        {
            Init();
            LoginToPublisher(null);
        }

        /// <summary>That passport is used up. The next one is at hand if the connection has to be made anew.</summary>
        public override bool OnLoginSuccessToVT()
        {
            LoginToPublisher(null);
            return true;
        }

        void Take(SignOnData? data)
        {
            m_bLoginSuccessFromPubAuth = data is { Passport.Length: > 0 };
            if (data is not null)
            {
                (m_strMorlenPassport, m_strMvHWID, accountCode) = (data.Passport, data.HardwareId, data.AccountCode);
                m_UserInfoAcquisitionTime = data.Time;
            }
        }
    }
}
