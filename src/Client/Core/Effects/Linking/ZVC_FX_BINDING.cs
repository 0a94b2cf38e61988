namespace Veltrane.Client;

/// <summary>Names a part of an effect for the components that keep such parts on something else.</summary>
public sealed class ZVC_FX_BINDING : Component
{
    public string ID = "NONAME";
}
