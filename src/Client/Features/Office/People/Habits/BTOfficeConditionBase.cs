/*
 * Turns a yes-or-no check into a behaviour task that answers within one tick and never stays
 * running.
 */
namespace Veltrane.Client;

/// <summary>A condition that a character in the office checks.</summary>
public abstract class BTOfficeConditionBase : BehaviourTask
{
    ZVCOfficeCharacter? m_Character;

    protected sealed override void OnSetUp() => m_Character = Object.GetComponent<ZVCOfficeCharacter>();

    /// <summary>
    /// A missing character or building counts as failure, so Holds can rely on both.
    /// </summary>
    protected sealed override BehaviourStatus OnTick() =>
        m_Character is { } character && character.m_OfficeBuilding is { } room && Holds(character, room)
            ? BehaviourStatus.Success
            : BehaviourStatus.Failure;

    protected abstract bool Holds(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room);
}
