using System.Numerics;

namespace Veltrane.Client;

/// <summary>One room of the headquarters at a time.</summary>
// TODO(ZVCUIOffice): a first version, which only shows the player's own rooms
[ScreenLayout("ab_ui_office", "AB_UI_OFFICE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIOffice : SingleScreen<ZVCUIOffice>
{
    public ZVCOfficeBuilding m_OfficeBuilding = null!;
    public ZVCUIComStateButton m_csbtnMinimap = null!;

    ZVCOfficeRoomData? m_currentRoom;

    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "사옥";

    /// <summary>Nobody sits down while the room is being furnished.</summary>
    public bool CanPlayInteraction => true;

    public void Open(int roomID)
    {
        if (ZVMOfficeRoomTemplet.Find(roomID) is not { IsFacility: false })
        {
            return;
        }

        m_OfficeBuilding.CleanUp();
        m_OfficeBuilding.Object.SetParent(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIMidCanvas), keepWorld: false);
        m_OfficeBuilding.Object.Position = new Vector3(0, 0, 1000);
        m_OfficeBuilding.Object.LocalScale = Vector3.One;
        m_OfficeBuilding.Object.Show();
        m_currentRoom = new(ZVCScenManager.CurrentUserData()?.OfficeData.GetOfficeRoom(roomID));
        m_OfficeBuilding.SetRoomData(m_currentRoom, []);
        m_OfficeBuilding.SetCameraOffset(0);
        m_OfficeBuilding.SetCamera();
        UIOpened();
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        PutRoomAway();
    }

    public override void OnCloseInstance() => PutRoomAway();

    protected override void InitUI()
    {
        ZVCUtil.SetButtonClickDelegate(m_csbtnMinimap, Close);
        m_OfficeBuilding.Init((_, uid) => m_OfficeBuilding.TouchFurniture(uid));
        m_OfficeBuilding.Object.Hide();
        Object.Hide();
    }

    void PutRoomAway()
    {
        m_OfficeBuilding.Object.SetParent(Object, keepWorld: false);
        m_OfficeBuilding.Object.Hide();
        m_OfficeBuilding.CleanUp();
    }
}
