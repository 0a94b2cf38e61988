namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventInvincible : ZVMWindowEvent;
