namespace Veltrane.Client;

/// <summary>A part of a shot's effect that wants to know who fired it and at whom.</summary>
public interface IFxProperty
{
    void SetFxProperty(ZVCUnitClient? masterUnit, ZVCUnitClient? targetUnit, ZVMDamageEffectData? DEData);
}
