/*
 * Holds while a follow target is set and within range of the character; it only reads the target
 * and does not search for one.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Is somebody near?</summary>
public sealed class BTOfficeCondFindUnit : BTOfficeConditionBase
{
    public BTSharedOfficeCharacter FollowTarget = new();

    /// <summary>In the world; below 0: anywhere.</summary>
    public float m_fRange;

    /// <summary>
    /// The sign is tested first, because squaring a negative range would lose it.
    /// </summary>
    protected override bool Holds(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room) =>
        FollowTarget.Value is { } target
        && (m_fRange < 0 || Vector3.DistanceSquared(character.Object.Position, target.Object.Position) <= m_fRange * m_fRange);
}
