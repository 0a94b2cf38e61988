using System.Numerics;

namespace Veltrane.Client;

/// <summary>Explains a thing beside the finger, as long as that rests.</summary>
public sealed class ZVCUITooltip : ZVCUIBase
{
    const string ASSET_BUNDLE_NAME = "ab_ui_zvm_ui_popup_tooltip";
    const string UI_ASSET_NAME = "ZVM_UI_POPUP_TOOLTIP";
    const float Gap = 24;

    static ZVCUITooltip? m_Instance;

    public Label m_lbName = null!;
    public Label m_lbDesc = null!;
    public SceneObject m_rtPanel = null!;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => ZVCUtilString.GET_STRING_TOOLTIP;

    public static ZVCUITooltip? Instance =>
        m_Instance ??= ZVCUIManager
            .OpenNewInstance<ZVCUITooltip>(
                ASSET_BUNDLE_NAME,
                UI_ASSET_NAME,
                ZVCUIManager.eUIBaseRect.UIOverlay,
                static () => m_Instance = null
            )
            .GetInstance<ZVCUITooltip>();

    public void Open(ZVCUISlot.SlotData? slotData, Vector2 touchPos)
    {
        if (slotData is not null)
        {
            Open(ZVCUISlot.GetName(slotData), "", touchPos);
        }
    }

    public void Open(string name, string desc, Vector2 touchPos)
    {
        SetLabelText(m_lbName, name);
        SetLabelText(m_lbDesc, desc);
        SetGameobjectActive(m_lbDesc, desc.Length > 0);
        if (!IsOpen)
        {
            UIOpened();
        }

        LayoutPass.RunNow(m_rtPanel);
        Place(touchPos);
    }

    public override void CloseInternal() => Object.Hide();

    protected override void OnFrame()
    {
        if (Input.TouchCount == 0)
        {
            Close();
        }
    }

    /// <summary>Above the finger, and within the screen.</summary>
    void Place(Vector2 touchPos)
    {
        if (ScreenPoints.TryToLocal(Object, touchPos, null, out var point))
        {
            var room = (Object.Size - m_rtPanel.Size) / 2;
            point.Y += (m_rtPanel.Size.Y / 2) + Gap;
            m_rtPanel.LocalPosition = new Vector3(Vector2.Clamp(point, -Vector2.Max(room, default), Vector2.Max(room, default)), 0);
        }
    }
}
