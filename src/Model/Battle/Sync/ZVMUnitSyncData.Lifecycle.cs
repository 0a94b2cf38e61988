namespace Veltrane.Model;

public sealed partial class ZVMUnitSyncData
{
    /// <summary>A new seed for the same HP.</summary>
    public void Encrypt() => throw new NotImplementedException();

    /// <summary>The unit enters the field.</summary>
    public void RespawnInit() => throw new NotImplementedException();

    /// <summary>All but the four collections.</summary>
    public void DeepCopyWithoutDamageAndMarkFrom(ZVMUnitSyncData source) => throw new NotImplementedException();
}
