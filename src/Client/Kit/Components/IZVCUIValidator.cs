namespace Veltrane.Client;

/// <summary>Repairs or fills its place in a layout, once: when it is created, or earlier for whoever needs that.</summary>
public interface IZVCUIValidator
{
    void Validate();
}
