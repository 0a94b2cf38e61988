namespace Veltrane.Client;

public abstract partial class ZVCPublisherModule
{
    /// <summary>Where the list of servers comes from.</summary>
    public class ZVCPMServerInfo
    {
        public virtual bool IsUsePatchConnectionInfo() => true;

        public virtual string GetServerConfigPath() => "";

        /// <summary>Asks the server that gave the stored tags, not the one that the configuration names.</summary>
        public virtual bool GetUseLocalSaveLastServerInfoToGetTags() => true;
    }
}
