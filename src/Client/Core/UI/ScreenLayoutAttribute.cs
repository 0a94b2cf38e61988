namespace Veltrane.Client;

/// <summary>The layout of a <see cref="SingleScreen{T}"/>, and the layer on which it is made.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ScreenLayoutAttribute(string bundle, string asset, ZVCUIManager.eUIBaseRect layer) : Attribute
{
    public string Bundle => bundle;

    public string Asset => asset;

    public ZVCUIManager.eUIBaseRect Layer => layer;
}
