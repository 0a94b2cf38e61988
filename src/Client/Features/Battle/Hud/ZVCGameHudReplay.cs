namespace Veltrane.Client;

// TODO(ZVCGameHudReplay): stub
public sealed class ZVCGameHudReplay : ZVCGameHud;
