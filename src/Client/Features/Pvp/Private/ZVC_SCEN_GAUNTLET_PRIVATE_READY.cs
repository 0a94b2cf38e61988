namespace Veltrane.Client;

/// <inheritdoc cref="ZVCUIGauntletPrivateReady"/>
public sealed class ZVC_SCEN_GAUNTLET_PRIVATE_READY()
    : PrivateMatchScene<ZVCUIGauntletPrivateReady>(ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_READY);
