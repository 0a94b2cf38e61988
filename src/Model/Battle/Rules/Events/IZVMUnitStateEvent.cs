namespace Veltrane.Model;

/// <summary>An event that other records than states hold too.</summary>
public interface IZVMUnitStateEvent
{
    bool LoadFromLUA(ZVMLua cZVMLua);
}
