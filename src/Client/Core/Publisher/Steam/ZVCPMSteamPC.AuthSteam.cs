using System.Globalization;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public sealed partial class ZVCPMSteamPC
{
    /// <summary>Signs in with a ticket of the store. It stays in memory, and each is good for one sign-in.</summary>
    public sealed class AuthSteam : ZVCPMAuthentication
    {
        const int LongestTicket = 1024;

        readonly byte[] m_Ticket = new byte[LongestTicket];
        int m_pcbTicket;
        string m_strTicket = "";
        ulong m_SteamUserID;
        string m_strUserID = "";
        string m_appID = "";
        bool m_bLoginSuccessFromPubAuth;
        OnComplete? m_onLoginToPublisherComplete;

        /// <summary>An answer to an earlier request no longer counts.</summary>
        int requests;

        public override bool LoginToPublisherCompleted => m_bLoginSuccessFromPubAuth;

        public override bool Init()
        {
            (m_pcbTicket, m_bLoginSuccessFromPubAuth, m_strTicket) = (0, false, "");
            return true;
        }

        public override string GetPublisherAccountCode() => m_strUserID;

        public override void LoginToPublisher(OnComplete? dOnComplete)
        {
            m_onLoginToPublisherComplete = dOnComplete;
            var request = ++requests;
            PublisherServices.Store.RequestTicket(ticket =>
            {
                if (request == requests)
                {
                    requests++;
                    Take(ticket);
                }
            });
        }

        public override void PrepareVTLogin(OnComplete? dOnComplete) =>
            dOnComplete?.Invoke(m_bLoginSuccessFromPubAuth ? NPRC_OK : NPRC_AUTH_LOGIN_FAIL_NOT_READY);

        public override ISerializable MakeLoginServerLoginReqPacket() =>
            ReconnectOr(() =>
                new ZVMPacket_STEAM_LOGIN_REQ
                {
                    protocolVersion = ZVCUtilString.ProtocolVersion,
                    deviceUid = DeviceId.Value,
                    accessToken = m_strTicket,
                    accountId = m_strUserID,
                    userMobileData = DescribeDevice("Steam", "Google Play Store", "Unknown", ZVCStringTable.GetCurrLanguageCode()),
                }
            );

        public override ISerializable MakeGameServerLoginReqPacket(string accessToken) => JoinLobby(accessToken);

        public override void ChangeAccount(OnComplete? onComplete, bool syncAccount) => onComplete?.Invoke(NPRC_FAIL_NO_SUPPORT);

        public override void Logout(OnComplete? dOnComplete) => RunFakeProcess(dOnComplete, "Logout", false);

        public override string GetAccountLinkText() => ZVCStringTable.GetString("SI_PF_STEAMLINK_TO_MOBILE");

        /// <summary>A ticket that the server has refused will not become better: the next try needs a new one.</summary>
        public override void ResetConnection()
        {
            Init();
            LoginToPublisher(null);
        }

        /// <summary>That ticket is used up. The next one is at hand if the connection has to be made anew.</summary>
        public override bool OnLoginSuccessToVT()
        {
            LoginToPublisher(null);
            return true;
        }

        void Take(StoreTicket? ticket)
        {
            var isGood = ticket is { Bytes.Length: > 0 and <= LongestTicket };
            if (isGood)
            {
                ticket!.Bytes.CopyTo(m_Ticket, 0);
                (m_pcbTicket, m_SteamUserID, m_appID) = (ticket.Bytes.Length, ticket.UserId, ticket.AppId);
                m_strTicket = Convert.ToHexStringLower(m_Ticket.AsSpan(0, m_pcbTicket));
                m_strUserID = m_SteamUserID.ToString(CultureInfo.InvariantCulture);
                Log.Debug($"The store has signed its user in to {m_appID}");
            }

            m_bLoginSuccessFromPubAuth = isGood;
            m_onLoginToPublisherComplete?.Invoke(isGood ? NPRC_OK : NPRC_AUTH_LOGIN_FAIL);
        }
    }
}
