using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>One tile of a bingo board: a number that is drawn, or a mission that is done.</summary>
public sealed class ZVCUIBingoSlot : Component
{
    /// <summary>Step from one tile's look to the next, so that neighbours differ, also those above each other.</summary>
    const int LookStep = 5;

    public ZVCUIComStateButton? m_btn;
    public SceneObject m_objNumber = null!;
    public Label m_txtNumber = null!;
    public Label? m_txtNumberOn;
    public SceneObject m_objOn = null!;
    public SceneObject m_objOff = null!;
    public Color m_colorOn;
    public Color m_colorOff;
    public SceneObject m_objMission = null!;
    public Label m_txtMission = null!;
    public Label m_txtMissionTagOn = null!;
    public Label m_txtMissionTagOff = null!;
    public SceneObject m_objMissionOn = null!;
    public SceneObject m_objMissionOff = null!;
    public Color m_colorMissionOn;
    public Color m_colorMissionOff;

    /// <summary>While the player picks a tile himself: this one can be picked, or cannot.</summary>
    public SceneObject? m_objSelect;
    public SceneObject? m_objDisable;
    public SceneObject? m_objSelectFx;
    public Color m_colorSelect;
    public SceneObject? m_objGetFx;

    bool m_isMission;
    int m_index;
    bool m_bHave;

    /// <summary>What a lit tile shows, by turns.</summary>
    public List<Sprite> m_lstLook = [];
    public Image? m_imgLook;

    /// <summary>A number that is still to be drawn.</summary>
    public bool CanBePicked => !m_isMission && !m_bHave;

    public void Init(Action<int>? onClick) => SetBindFunction(m_btn, () => onClick?.Invoke(m_index));

    public void SetData(int index, int number, bool bHave, bool isMission)
    {
        (m_index, m_bHave, m_isMission) = (index, bHave, isMission);
        m_txtNumber.Text = m_txtMissionTagOn.Text = m_txtMissionTagOff.Text = $"{number}";
        SetLabelText(m_txtNumberOn, $"{number}");
        m_objNumber.SetActive(!isMission);
        m_objMission.SetActive(isMission);
        m_objOn.SetActive(bHave);
        m_objMissionOn.SetActive(bHave);
        m_objOff.SetActive(!bHave);
        m_objMissionOff.SetActive(!bHave);
        SetTextColor(bSpecial: false);
        if (m_lstLook.Count > 0)
        {
            SetImageSprite(m_imgLook, m_lstLook[index * LookStep % m_lstLook.Count]);
        }
    }

    public void SetSpecialMode(bool bSpecial)
    {
        SetGameobjectActive(m_objSelect, bSpecial && CanBePicked);
        SetGameobjectActive(m_objDisable, bSpecial && !CanBePicked);
        SetTextColor(bSpecial);
    }

    public void SetSelectFx(bool bOn) => SetGameobjectActive(m_objSelectFx, bOn);

    public void SetGetFx(bool bOn)
    {
        SetGameobjectActive(m_objGetFx, bOn);
        if (bOn)
        {
            ZVCSoundManager.PlaySound("FX_UI_ATTENDANCE_CHECK", 1, 0, 0);
        }
    }

    public bool IsHas() => m_bHave;

    void SetTextColor(bool bSpecial)
    {
        m_txtNumber.Color =
            m_bHave ? m_colorOn
            : bSpecial ? m_colorSelect
            : m_colorOff;
        m_txtMission.Color = m_bHave ? m_colorMissionOn : m_colorMissionOff;
    }
}
