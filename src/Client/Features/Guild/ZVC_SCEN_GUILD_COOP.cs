namespace Veltrane.Client;

/// <summary>Still without screens of its own.</summary>
public sealed class ZVC_SCEN_GUILD_COOP() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GUILD_COOP);
