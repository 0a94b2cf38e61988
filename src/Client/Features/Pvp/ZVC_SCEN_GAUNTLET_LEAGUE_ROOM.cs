namespace Veltrane.Client;

/// <summary>Still without screens of its own.</summary>
public sealed class ZVC_SCEN_GAUNTLET_LEAGUE_ROOM() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAUNTLET_LEAGUE_ROOM);
