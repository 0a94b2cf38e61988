using System.Net;
using MailKit.Net.Smtp;
using MailKit.Security;
using MimeKit;

namespace Veltrane.Client;

public static partial class ZVCReportManager
{
    /// <summary>A mail account. No record: that would print its key.</summary>
    public sealed class EmailSender
    {
        public const string HostSetting = "BUG_REPORT_SMTP_HOST";
        public const string PortSetting = "BUG_REPORT_SMTP_PORT";
        public const string AddressSetting = "BUG_REPORT_SENDER";
        public const string KeySetting = "BUG_REPORT_SENDER_KEY";

        /// <summary>Followed by KOR or GLOBAL.</summary>
        public const string InboxSetting = "BUG_REPORT_INBOX_";

        const int SubmissionPort = 587;
        const int TimeoutMilliseconds = 20_000;

        string SmtpHost { get; init; } = "";

        int SmtpPort { get; init; }

        string SenderAddress { get; init; } = "";

        string SenderKey { get; init; } = "";

        string ReceiverAddress { get; init; } = "";

        /// <summary>Only what never leaves this machine may go unencrypted.</summary>
        SecureSocketOptions Security =>
            IPAddress.TryParse(SmtpHost, out var address) && IPAddress.IsLoopback(address)
                ? SecureSocketOptions.StartTlsWhenAvailable
                : SecureSocketOptions.StartTls;

        public static EmailSender FromSettings()
        {
            var settings = StoredSettings.Store;
            var region = ((CountryTagType[])[CountryTagType.KOR, CountryTagType.GLOBAL]).Where(ZVMContentsVersionManager.HasCountryTag);
            return new()
            {
                SmtpHost = settings.GetString(HostSetting),
                SmtpPort = settings.GetInt(PortSetting, SubmissionPort),
                SenderAddress = settings.GetString(AddressSetting),
                SenderKey = settings.GetString(KeySetting),
                ReceiverAddress = region.Select(tag => settings.GetString(InboxSetting + tag)).FirstOrDefault(""),
            };
        }

        /// <summary>Returns when the server has taken the mail, and throws otherwise.</summary>
        public void SendEmail(string subject, string body, IEnumerable<string> attachments)
        {
            if (SmtpHost.Length == 0 || ReceiverAddress.Length == 0)
            {
                throw new InvalidOperationException("the settings name no mail server or no inbox");
            }

            using var message = BuildMailMessage(subject, body, attachments);
            using var client = new SmtpClient { Timeout = TimeoutMilliseconds };
            client.Connect(SmtpHost, SmtpPort, Security);
            client.Authenticate(SenderAddress, SenderKey);
            client.Send(message);
            client.Disconnect(quit: true);
        }

        MimeMessage BuildMailMessage(string subject, string body, IEnumerable<string> attachments)
        {
            var content = new BodyBuilder { TextBody = body };
            foreach (var path in attachments)
            {
                content.Attachments.Add(path);
            }

            return new([MailboxAddress.Parse(SenderAddress)], [MailboxAddress.Parse(ReceiverAddress)], subject, content.ToMessageBody());
        }
    }
}
