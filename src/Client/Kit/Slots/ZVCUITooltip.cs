/*
 * Shows a name and an optional description in a panel near the touch, and closes itself in the
 * first frame without touches. Calling Open again while it is open only swaps the texts and moves
 * the panel.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Explains a thing beside the finger, as long as that rests.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_tooltip", "ZVM_UI_POPUP_TOOLTIP", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCUITooltip : SingleScreen<ZVCUITooltip>
{
    const float Gap = 24;

    public Label m_lbName = null!;
    public Label m_lbDesc = null!;
    public SceneObject m_rtPanel = null!;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => ZVCUtilString.GET_STRING_TOOLTIP;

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

        // Place needs the panel's size for the new texts, so the layout must run first.
        LayoutPass.RunNow(m_rtPanel);
        Place(touchPos);
    }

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
            // Half the spare space is how far the panel's centre may move: heights of 1000 and 200
            // leave 400 each way, so a finger at 350 gives 474, held at 400. A panel larger than
            // the screen gets 0 and stays centred.
            var room = (Object.Size - m_rtPanel.Size) / 2;
            point.Y += (m_rtPanel.Size.Y / 2) + Gap;
            m_rtPanel.LocalPosition = new Vector3(Vector2.Clamp(point, -Vector2.Max(room, default), Vector2.Max(room, default)), 0);
        }
    }
}
