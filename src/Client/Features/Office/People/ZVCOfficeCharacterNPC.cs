namespace Veltrane.Client;

/// <summary>Somebody who belongs to the house and not to the roster.</summary>
public class ZVCOfficeCharacterNPC : ZVCOfficeCharacter
{
    /// <summary>"BUNDLE@ASSET", or the name that both have.</summary>
    public string SpineAssetName = "";

    /// <summary>The habits, where the layout's own are not meant.</summary>
    public string BTAssetName = "";

    /// <summary>Whose lines he speaks.</summary>
    public NPC_TYPE m_eNPCType;

    public static ZVCOfficeCharacterNPC? GetNPCInstance() => GetNPCInstance(new("ab_unit_office_sd", "UNIT_OFFICE_SD_NPC"));

    public static ZVCOfficeCharacterNPC? GetNPCInstance(ZVMAssetName assetName) => Make<ZVCOfficeCharacterNPC>(assetName);

    public virtual void Init(ZVCOfficeBuildingBase officeBuilding)
    {
        Dress(OpenFigure(SpineAssetName));
        var hasHabits = FindHabits();
        if (!hasHabits || BTAssetName.Length > 0)
        {
            TakeHabits(LoadBT(HabitsBundle, BTAssetName.Length > 0 ? BTAssetName : DefaultHabits));
        }

        Enter(officeBuilding);
        OnUnitUpdated(null);
        m_comFriendInfo?.Object.Hide();
    }

    protected override void PlayTouchVoice()
    {
        if (ZVCUINPCBase.GetNPCTemplet(m_eNPCType, NPC_ACTION_TYPE.TOUCH) is { } line)
        {
            ZVCUINPCBase.PlayVoice(m_eNPCType, line, bStopCurrentSound: true, bIgnoreCoolTime: false, bShowCaption: true);
        }
    }
}
