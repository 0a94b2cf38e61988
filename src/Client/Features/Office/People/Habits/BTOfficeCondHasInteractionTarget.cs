namespace Veltrane.Client;

/// <summary>Does the character have an interaction in mind?</summary>
public sealed class BTOfficeCondHasInteractionTarget : BTOfficeConditionBase
{
    protected override bool Holds(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room) => character.HasInteractionTarget();
}
