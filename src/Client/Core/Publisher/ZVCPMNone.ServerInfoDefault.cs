/*
 * Builds the address of the server list, whose folder and file depend on DEFINE_SELECT_SERVER.
 */
namespace Veltrane.Client;

public sealed partial class ZVCPMNone
{
    /// <summary>The developers' file server names the servers.</summary>
    public sealed class ServerInfoDefault : ZVCPMServerInfo
    {
        const int LeastNumber = 1_000_000;
        /// <summary>
        /// Next leaves out its upper bound, so each number runs from 1000000 to 7999999 and has
        /// seven digits; two in a row give a query such as ?p=12345677654321.
        /// </summary>
        const int MostNumber = 8_000_000;

        /// <summary>
        /// True only while both defines are off.
        /// </summary>
        public override bool GetUseLocalSaveLastServerInfoToGetTags() =>
            !ZVCDefineManager.DEFINE_SELECT_SERVER && !ZVCDefineManager.DEFINE_DOWNLOAD_CONFIG;

        public override string GetServerConfigPath()
        {
            // Another address every time, so that no cache answers.
            var query = $"?p={Random.Shared.Next(LeastNumber, MostNumber)}{Random.Shared.Next(LeastNumber, MostNumber)}";
            var server = PublisherAddresses.Current.FileServer;
            return ZVCDefineManager.DEFINE_SELECT_SERVER
                ? $"{server}/server_config/Qa/ServerInfo.json{query}"
                : $"{server}/ConnectionInfo/ConnectionInfo.json{query}";
        }
    }
}
