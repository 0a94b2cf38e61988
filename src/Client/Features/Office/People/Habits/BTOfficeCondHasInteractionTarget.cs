namespace Veltrane.Client;

/// <summary>Has he something in mind?</summary>
public sealed class BTOfficeCondHasInteractionTarget : BTOfficeConditionBase
{
    protected override bool Holds(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room) => character.HasInteractionTarget();
}
