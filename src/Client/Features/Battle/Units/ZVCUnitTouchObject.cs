using System.Numerics;

namespace Veltrane.Client;

/// <summary>Lies over a unit among the screens, unseen, while its ultimate can be fired by hand.</summary>
public sealed class ZVCUnitTouchObject
{
    const float LeastUnitWidth = 200;
    const float LeastGaugeHeight = 300;

    /// <summary>The button above the gauge belongs to the area.</summary>
    const float AboveGauge = 200;

    ZVCAssetInstanceData? m_UnitTouchObject;
    ZVCUIComButton? m_UnitTouchObject_ZVCUIComButton;
    Vector2 sizeOrg;

    public SceneObject? Object => m_UnitTouchObject?.m_Instant;

    public void Init()
    {
        m_UnitTouchObject = ZVCAssetResourceManager.OpenInstance<Layout>(ZVCUnitClient.Bundle, "ZVM_GAME_UNIT_TOUCH");
        if (Object is { } area)
        {
            area.Hide();
            m_UnitTouchObject!.ResetTransformToOrg();
            BattleStage.MoveUnder(area, ZVCUIManager.m_NUF_GAME_TOUCH_OBJECT);
            (m_UnitTouchObject_ZVCUIComButton, sizeOrg) = (area.GetComponent<ZVCUIComButton>(), area.SizeDelta);
        }
    }

    public ZVCUIComButton? GetButton() => m_UnitTouchObject_ZVCUIComButton;

    /// <summary>A press on the area also presses this button.</summary>
    public void SetLinkButton(ZVCUIComButton? cLinkButton) => m_UnitTouchObject_ZVCUIComButton?.SetLinkButton(cLinkButton);

    public void SetSize(ZVMUnitTemplet cZVMUnitTemplet) =>
        Object?.SizeDelta = new Vector2(
            cZVMUnitTemplet.m_UnitSizeX > LeastUnitWidth ? cZVMUnitTemplet.m_UnitSizeX : sizeOrg.X,
            cZVMUnitTemplet.m_fGageOffsetY > LeastGaugeHeight ? cZVMUnitTemplet.m_fGageOffsetY + AboveGauge : sizeOrg.Y
        );

    /// <param name="feet">In the world of the screens' camera.</param>
    public void MoveTo(Vector3 feet) => Object?.Position = feet with { Z = Object.Position.Z };

    public void ActiveObject(bool bActive) => Object?.SetActive(bActive);

    public bool IsActiveObject() => Object is { ActiveSelf: true };

    /// <summary>Hidden areas are sorted when they show.</summary>
    public void MoveToLastTouchObject()
    {
        if (IsActiveObject())
        {
            Object!.MakeLast();
        }
    }

    public void Close()
    {
        SetLinkButton(null);
        ActiveObject(false);
    }

    public void Unload()
    {
        ZVCAssetResourceManager.CloseInstance(m_UnitTouchObject);
        (m_UnitTouchObject, m_UnitTouchObject_ZVCUIComButton) = (null, null);
    }
}
