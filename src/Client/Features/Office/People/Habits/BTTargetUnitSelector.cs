namespace Veltrane.Client;

/// <summary>Picks somebody out of those in the room.</summary>
public sealed class BTTargetUnitSelector : BTOfficeActionBase
{
    public BTSharedTargetUnitType ActorTargetType = ActTargetType.Unit;

    /// <summary>Units, skins or groups, as the type says.</summary>
    public BTSharedStringList lstUnitID = new();

    /// <summary>Whoever was picked first stays the target.</summary>
    public SharedBool KeepSelectedUnit = true;
    public BTSharedOfficeCharacter TargetUnit = new();

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        if (lstUnitID.Value is not { Count: > 0 } ids)
        {
            return false;
        }

        if (!KeepSelectedUnit.Value || TargetUnit.Value is null)
        {
            var fitting = room.GetCharacterEnumerator()
                .LastOrDefault(one => one != character && ZVCOfficeManager.IsActTarget(one, ActorTargetType.Value, ids));
            TargetUnit.Value = fitting ?? TargetUnit.Value;
        }

        return true;
    }

    protected override BehaviourStatus OnTick() =>
        bActionSuccessFlag && TargetUnit.Value is not null ? BehaviourStatus.Success : BehaviourStatus.Failure;
}
