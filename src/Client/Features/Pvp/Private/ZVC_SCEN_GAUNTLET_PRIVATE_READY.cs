namespace Veltrane.Client;

/// <inheritdoc cref="ZVCUIGauntletPrivateReady"/>
[NotOpenYet]
public sealed class ZVC_SCEN_GAUNTLET_PRIVATE_READY()
    : PrivateMatchScene<ZVCUIGauntletPrivateReady>(ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_READY);
