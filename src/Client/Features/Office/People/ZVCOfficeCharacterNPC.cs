using System.Numerics;

namespace Veltrane.Client;

/// <summary>Somebody who belongs to the house and not to the roster.</summary>
public class ZVCOfficeCharacterNPC : ZVCOfficeCharacter
{
    /// <summary>"BUNDLE@ASSET", or the name that both have.</summary>
    public string SpineAssetName = "";

    /// <summary>The habits, where the layout's own are not meant.</summary>
    public string BTAssetName = "";

    /// <summary>The cells that are his, from his feet: a desk and the place behind it. Nobody else walks there.</summary>
    public Vector2 m_vPlaceFrom;
    public Vector2 m_vPlaceTo;

    /// <summary>Whose lines he speaks.</summary>
    public NPC_TYPE m_eNPCType;

    public static ZVCOfficeCharacterNPC? GetNPCInstance() => GetNPCInstance(new("ab_unit_office_sd", "UNIT_OFFICE_SD_NPC"));

    public static ZVCOfficeCharacterNPC? GetNPCInstance(ZVMAssetName assetName) => Make<ZVCOfficeCharacterNPC>(assetName);

    public virtual void Init(ZVCOfficeBuildingBase officeBuilding)
    {
        Dress(OpenFigure(SpineAssetName));
        var keepsHabits = FindHabits() && BTAssetName.Length == 0;
        TakeHabits(keepsHabits ? BT!.Data : LoadBT(HabitsBundle, BTAssetName.Length > 0 ? BTAssetName : DefaultHabits));
        Enter(officeBuilding);
        OnUnitUpdated(null);
        m_comFriendInfo?.Object.Hide();
    }

    /// <summary>The floor's cells whose middle lies in his place.</summary>
    public IEnumerable<(int X, int Y)> CellsOfPlace()
    {
        var room = m_OfficeBuilding;
        var corner = room.trActorRoot.Pivot * new Vector2(room.m_SizeX, room.m_SizeY);
        var feet = corner + (new Vector2(Object.LocalPosition.X, Object.LocalPosition.Y) / room.TileSize);
        var place = new Rect(feet + m_vPlaceFrom, m_vPlaceTo - m_vPlaceFrom);
        return Enumerable
            .Range(0, room.m_SizeX)
            .SelectMany(x => Enumerable.Range(0, room.m_SizeY).Select(y => (x, y)))
            .Where(cell => place.Contains(new Vector2(cell.x + 0.5f, cell.y + 0.5f)));
    }

    protected override void PlayTouchVoice()
    {
        if (ZVCUINPCBase.GetNPCTemplet(m_eNPCType, NPC_ACTION_TYPE.TOUCH) is { } line)
        {
            ZVCUINPCBase.PlayVoice(m_eNPCType, line, bStopCurrentSound: true, bIgnoreCoolTime: false, bShowCaption: true);
        }
    }
}
