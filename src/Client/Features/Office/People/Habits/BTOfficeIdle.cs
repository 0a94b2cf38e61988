namespace Veltrane.Client;

/// <summary>Stands about, where he is in nobody's way.</summary>
public sealed class BTOfficeIdle : BTOfficeActionBase
{
    /// <summary>Seconds. Without any it lasts as long as the movement.</summary>
    public float MinIdleTime;
    public float MaxIdleTime;
    public string IdleAnimName = "";

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        if (room.IsInTheWay(character))
        {
            return true;
        }

        var asLongAsItTakes = MinIdleTime == 0 && MaxIdleTime == 0 && IdleAnimName.Length > 0;
        var time = asLongAsItTakes ? character.GetAnimTime(IdleAnimName) : ZVMRandom.Range(MinIdleTime, MaxIdleTime);
        character.Wait(time, character.Place, IdleAnimName);
        return true;
    }
}
