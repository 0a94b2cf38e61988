namespace Veltrane.Client;

/// <summary>Still without screens of its own.</summary>
public sealed class ZVC_SCEN_DUNGEON_ATK_READY() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY);
