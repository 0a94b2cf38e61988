namespace Veltrane.Client;

/// <summary>A figure that can be drawn with a <see cref="Dissolve"/>.</summary>
public interface IDissolving
{
    void SetDissolveOn(bool bOn);

    void SetDissolveBlend(float fBlend);

    void SetDissolveColor(Color color);
}
