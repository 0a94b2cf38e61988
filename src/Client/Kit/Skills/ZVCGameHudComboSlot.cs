using static Veltrane.Client.ZVCResourceUtility;
using static Veltrane.Model.ZVM_TACTICAL_COMBO_TYPE;

namespace Veltrane.Client;

/// <summary>One step of a combo: a role, a kind of unit, a cost or a person.</summary>
public sealed class ZVCGameHudComboSlot : Component
{
    public Image m_img = null!;
    public Label m_lbRespawnCost = null!;
    public SceneObject m_objArrow = null!;

    /// <summary>Lies over the slot once the step is done, with its own copy of the picture or the number.</summary>
    public SceneObject m_objActive = null!;
    public Image m_imgActive = null!;
    public Label m_lbRespawnCostActive = null!;

    public void SetUI(ZVMTacticalCombo? combo, bool bArrow)
    {
        if (combo is null)
        {
            return;
        }

        m_imgActive.Sprite = m_img.Sprite = combo.m_ZVM_TACTICAL_COMBO_TYPE switch
        {
            NTCBT_UNIT_ROLE_TYPE => GetOrLoadUnitRoleIcon(combo.m_ZVM_UNIT_ROLE_TYPE, bAwaken: false),
            NTCBT_UNIT_STYLE_TYPE => GetOrLoadUnitStyleIcon(combo.m_ZVM_UNIT_STYLE_TYPE),
            NTCBT_UNIT_STR_ID => GetorLoadUnitSprite(eUnitResourceType.INVEN_ICON_GRAY, ZVMUnitManager.GetUnitTempletBase(combo.m_Value)),
            _ => null,
        };
        m_imgActive.Color = combo.m_ZVM_TACTICAL_COMBO_TYPE == NTCBT_UNIT_STR_ID ? Color.White : Palette.Ink;
        m_img.Enabled = m_imgActive.Enabled = m_img.Sprite is not null;
        m_lbRespawnCostActive.Text = m_lbRespawnCost.Text =
            combo.m_ZVM_TACTICAL_COMBO_TYPE == NTCBT_RESPAWN_COST ? $"{combo.m_ValueInt}" : "";
        m_objArrow.SetActive(bArrow);
    }

    public void SetComboSucess(bool bSuccess) => m_objActive.SetActive(bSuccess);
}
