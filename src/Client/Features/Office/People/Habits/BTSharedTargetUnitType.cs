/*
 * Ties the enum variable to ActTargetType and lets a plain value be assigned to it.
 */
namespace Veltrane.Client;

public sealed class BTSharedTargetUnitType : BTSharedEnum<ActTargetType>
{
    public static implicit operator BTSharedTargetUnitType(ActTargetType value) => new() { Value = value };
}
