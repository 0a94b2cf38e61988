namespace Veltrane.Client;

/// <summary>Still without screens of its own.</summary>
public sealed class ZVC_SCEN_VOICE_LIST() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_VOICE_LIST);
