using System.Numerics;

namespace Veltrane.Client;

/// <summary>The player arranges his home: place, music and up to six characters. He works on a copy until he applies it.</summary>
[ScreenLayout("ab_ui_zvm_ui_user_info", "ZVM_UI_USER_INFO_LOBBY_CHANGE_RENEWAL", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIChangeLobby : SingleScreen<ZVCUIChangeLobby>
{
    const int Places = 6;

    /// <summary>The scene, which the main camera draws as it draws the home's.</summary>
    public SceneObject m_trRoot = null!;
    public ZVCUIComStateButton m_btnApplyToLobby = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComStateButton m_csbtnPreview = null!;
    public SceneObject m_objUIRoot = null!;
    public SceneObject m_objPreviewRoot = null!;

    ZVMBackgroundInfo m_currentBackgroundInfo = new();

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;
    public override string MenuName => "change lobby";

    static ZVMArmyData? Army => ZVCScenManager.CurrentUserData()?.m_ArmyData;

    /// <summary>A copy with all six places.</summary>
    public static ZVMBackgroundInfo MakeZVMBackgroundInfo(ZVMBackgroundInfo? source)
    {
        var copy = source?.DeepCopy() ?? new();
        while (copy.unitInfoList.Count < Places)
        {
            copy.unitInfoList.Add(
                new()
                {
                    unitType = ZVM_UNIT_TYPE.NUT_NORMAL,
                    unitSize = 1,
                    backImage = true,
                }
            );
        }

        return copy;
    }

    public void Open(ZVMUserData userData)
    {
        Object.Show();
        MoveScene(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIMidCanvas));
        m_trRoot.Show();
        m_listBGTemplet = [.. ZVMTempletContainer<ZVCBackgroundTemplet>.Values.Where(row => row.IsOwnedBy(userData))];
        m_currentUnitIndex = 0;
        m_LobbyFace.Close();
        SetBackgroundInfo(MakeZVMBackgroundInfo(userData.backGroundInfo));
        ResetPresets();
        UIOpened();
        m_comDraggableList.ResetPosition(bAnim: false);
        SetPreview(false);
    }

    public override void OnBackButton()
    {
        if (m_objPreviewRoot.ActiveSelf)
        {
            SetPreview(false);
        }
        else if (m_bOpenSelectBackground)
        {
            CloseSelectBackground();
        }
        else if (m_LobbyFace.IsOpen)
        {
            m_LobbyFace.Close();
        }
        else
        {
            Leave();
        }
    }

    public override void Hide()
    {
        m_trRoot.Hide();
        base.Hide();
    }

    public override void UnHide()
    {
        base.UnHide();
        m_trRoot.ShowAgain();
        UpdateBackgroundMusic();
    }

    public override void CloseInternal()
    {
        m_lstCvUnit.ForEach(static view =>
        {
            Tweens.Complete(view);
            view.CleanUp();
        });
        m_bOpenSelectBackground = false;
        scenery.Clear();
        m_trRoot.Hide();
        MoveScene(Object);
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        InitCharacters();
        InitScenery();
        InitPresets();
        ZVCUtil.SetBindFunction(m_btnClose, Leave);
        ZVCUtil.SetBindFunction(m_csbtnPreview, () => SetPreview(true));
        ZVCUtil.SetBindFunction(m_btnApplyToLobby, () => ZVCPacketSender.Send_ZVMPacket_BACKGROUND_CHANGE_REQ(m_currentBackgroundInfo));
    }

    protected override void OnFrame()
    {
        // Escape comes as the back button, which would then go one step too far.
        if (m_objPreviewRoot.ActiveSelf && Input.IsAnyPressed && !Input.IsPressed(Key.Escape))
        {
            SetPreview(false);
        }

        if (!m_bOpenSelectBackground && !m_LobbyFace.IsOpen && Input.Wheel.Y != 0)
        {
            OnPinch(Input.Wheel.Y * m_MouseWheelSensibility);
        }
    }

    protected override void OnDestroyed()
    {
        m_trRoot.Destroy();
        base.OnDestroyed();
    }

    void SetBackgroundInfo(ZVMBackgroundInfo info)
    {
        m_currentBackgroundInfo = info;
        for (var place = 0; place < Places; place++)
        {
            UpdateUnitIllust(place);
        }

        UpdateBackground(info.backgroundItemId);
        UpdateUnitList();
        SelectUnit(m_currentUnitIndex, flash: false);
    }

    void MoveScene(SceneObject? parent)
    {
        m_trRoot.SetParent(parent);
        (m_trRoot.LocalPosition, m_trRoot.LocalScale) = (Vector3.Zero, Vector3.One);
        ZVCUtil.SetLayer(m_trRoot, parent?.Layer ?? m_trRoot.Layer);
    }

    void SetPreview(bool isOn)
    {
        m_objUIRoot.SetActive(!isOn);
        m_objPreviewRoot.SetActive(isOn);
    }

    void Leave()
    {
        Close();
        ZVCSoundManager.PlayScenMusic();
    }
}
