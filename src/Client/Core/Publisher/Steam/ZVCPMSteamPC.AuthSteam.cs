/*
 * Signs in to the game's server with a ticket from the desktop store. Ask requests the ticket,
 * Keep checks and stores it, and MakeLoginServerLoginReqPacket then puts the stored text and user
 * id into the login request. Ask must therefore have succeeded before a fresh login packet is
 * made.
 */
using System.Globalization;

namespace Veltrane.Client;

public sealed partial class ZVCPMSteamPC
{
    /// <summary>Signs in with a ticket of the store.</summary>
    public sealed class AuthSteam : DesktopAuthentication
    {
        const int LongestTicket = 1024;

        /// <summary>
        /// Reused for every ticket, so only the first m_pcbTicket bytes count; a longer earlier
        /// ticket may have left bytes behind them.
        /// </summary>
        readonly byte[] m_Ticket = new byte[LongestTicket];
        int m_pcbTicket;
        string m_strTicket = "";
        ulong m_SteamUserID;
        string m_strUserID = "";
        string m_appID = "";

        public override bool Init()
        {
            (m_pcbTicket, m_strTicket) = (0, "");
            return base.Init();
        }

        public override string GetPublisherAccountCode() => m_strUserID;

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

        public override string GetAccountLinkText() => ZVCStringTable.GetString("SI_PF_STEAMLINK_TO_MOBILE");

        protected override void Ask(Action<bool> onAnswer) => PublisherServices.Store.RequestTicket(ticket => onAnswer(Keep(ticket)));

        bool Keep(StoreTicket? ticket)
        {
            // Refuses a missing, empty or oversized ticket before any field changes. The upper
            // bound also keeps CopyTo from throwing on the fixed buffer.
            if (ticket is not { Bytes.Length: > 0 and <= LongestTicket })
            {
                return false;
            }

            ticket.Bytes.CopyTo(m_Ticket, 0);
            (m_pcbTicket, m_SteamUserID, m_appID) = (ticket.Bytes.Length, ticket.UserId, ticket.AppId);
            // Two lowercase digits for each byte, so 0A FF becomes 0aff, and a full 1,024 bytes
            // become 2,048 characters.
            m_strTicket = Convert.ToHexStringLower(m_Ticket.AsSpan(0, m_pcbTicket));
            m_strUserID = m_SteamUserID.ToString(CultureInfo.InvariantCulture);
            Log.Debug($"The store has signed its user in to {m_appID}");
            return true;
        }
    }
}
