namespace Veltrane.Client;

/// <summary>A counter that is about to open, and somebody who came through the floor.</summary>
public sealed class ZVCOfficeFacilityZevozedadi : ZVCOfficeFacility
{
    public ZVCOfficeFacilityFurniture? m_fnZevozedadi;
    public SceneObject? m_objFloorEffect;
    public SceneObject? m_objFloorTouchEffect;
    public ZVCOfficeCharacterNPC? m_NPCZevozEdadiGap;

    public override void Init()
    {
        base.Init();
        Tie(m_fnZevozedadi, OnClickZevozedadiDesk);
        m_objFloorEffect?.Hide();
        m_objFloorTouchEffect?.Hide();

        // TODO(ZVCOfficeCharacterNPC): his touch replays the floor's effect once his "IdleBegun" is set, which also shows it
    }

    static void OnClickZevozedadiDesk()
    {
        if (IsOpen(ContentsType.ZEVOZ_EDADI))
        {
            ZVCPopupOKCancel.OpenOKBox(ZVCUtilString.GET_STRING_WARNING, ZVCStringTable.GetString("SI_CONTENTS_READY_ZEVOZ_EDADI"));
        }
        else
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.ZEVOZ_EDADI);
        }
    }
}
