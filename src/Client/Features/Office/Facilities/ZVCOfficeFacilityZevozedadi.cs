namespace Veltrane.Client;

/// <summary>A counter that is about to open, and somebody who came through the floor.</summary>
public sealed class ZVCOfficeFacilityZevozedadi : ZVCOfficeFacility
{
    public ZVCOfficeFacilityFurniture? m_fnZevozedadi;
    public SceneObject? m_objFloorEffect;
    public SceneObject? m_objFloorTouchEffect;
    public ZVCOfficeCharacterNPC? m_NPCZevozEdadiGap;

    /// <summary>He has come through the floor, and stays.</summary>
    bool HasSettled => m_NPCZevozEdadiGap?.GetBTValue("IdleBegun", false) == true;

    public override void Init()
    {
        base.Init();
        Tie(m_fnZevozedadi, OnClickZevozedadiDesk);
        m_objFloorEffect?.Hide();
        m_objFloorTouchEffect?.Hide();
        m_NPCZevozEdadiGap?.SetOnClick(OnTouchZevozedadiGap);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (HasSettled)
        {
            m_objFloorEffect?.Show();
        }
    }

    /// <returns>False: he answers as everybody does, too.</returns>
    bool OnTouchZevozedadiGap()
    {
        if (HasSettled)
        {
            m_objFloorTouchEffect?.Hide();
            m_objFloorTouchEffect?.Show();
        }

        return false;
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
