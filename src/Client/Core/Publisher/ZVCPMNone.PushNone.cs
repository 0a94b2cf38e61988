namespace Veltrane.Client;

public sealed partial class ZVCPMNone
{
    public sealed class PushNone : ZVCPMPush;
}
