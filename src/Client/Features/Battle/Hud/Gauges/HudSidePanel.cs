using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

/// <summary>Who leads a side.</summary>
public sealed class HudSidePanel : Component
{
    public Image m_Icon = null!;

    /// <summary>Stands for a side without a face.</summary>
    public SceneObject m_objNobody = null!;
    public Label m_lbName = null!;
    public SceneObject m_objClass = null!;
    public Image m_imgRole = null!;
    public Image m_imgAttackType = null!;

    /// <summary>
    /// Asks for the same icon type that Show later draws, so the face can be loaded before the
    /// panel is needed.
    /// </summary>
    public static void Preload(ZVMUnitData? unit)
    {
        if (unit is not null)
        {
            PreloadUnitResource(eUnitResourceType.INVEN_ICON, unit);
        }
    }

    public void Show(ZVMUnitData? unit, string name)
    {
        var person = ZVMUnitManager.GetUnitTempletBase(unit);
        m_lbName.Text = name;
        m_Icon.Sprite = person is null ? null : GetorLoadUnitSprite(eUnitResourceType.INVEN_ICON, unit);
        m_Icon.Object.SetActive(m_Icon.Sprite is not null);
        m_objNobody.SetActive(m_Icon.Sprite is null);
        m_objClass.SetActive(person is not null);
        if (person is not null)
        {
            m_imgRole.Sprite = GetOrLoadUnitRoleIcon(person, bSmall: true);
            m_imgAttackType.Sprite = GetOrLoadUnitAttackTypeIcon(person, bSmall: true);
            m_imgRole.Object.SetActive(m_imgRole.Sprite is not null);
            m_imgAttackType.Object.SetActive(m_imgAttackType.Sprite is not null);
        }
    }
}
