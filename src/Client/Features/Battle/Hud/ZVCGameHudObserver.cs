namespace Veltrane.Client;

// TODO(ZVCGameHudObserver): stub
public sealed class ZVCGameHudObserver : ZVCGameHud;
