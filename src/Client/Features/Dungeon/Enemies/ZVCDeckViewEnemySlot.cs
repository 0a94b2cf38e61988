namespace Veltrane.Client;

/// <summary>An enemy's small card: face, level, class, whom it attacks, and a mark for a boss.</summary>
public sealed class ZVCDeckViewEnemySlot : Component
{
    public ZVCUIComStateButton m_ZVCUIComButton = null!;
    public SceneObject m_objUnitMain = null!;
    public Image m_imgUnitPanel = null!;
    public Label m_textLevel = null!;
    public Image m_imgClassType = null!;
    public Image m_imgAttackType = null!;
    public SceneObject m_ZVM_UI_DECK_VIEW_UNIT_SLOT_CARD_BOSS = null!;
    public Image m_ZVM_UI_DECK_VIEW_UNIT_SLOT_CARD_BOSS_img = null!;
    public Sprite m_spDungeonBoss = null!;
    public Sprite m_spWarfareBoss = null!;

    public void SetEnemyData(ZVCEnemyData enemy, Action onClick)
    {
        var unit = ZVMUnitManager.GetUnitTempletBase(enemy.m_UnitStrID);
        ZVCUtil.SetBindFunction(m_ZVCUIComButton, onClick);
        m_objUnitMain.SetActive(unit is not null);
        m_ZVM_UI_DECK_VIEW_UNIT_SLOT_CARD_BOSS.SetActive(unit is not null && enemy.m_ZVM_BOSS_TYPE != ZVM_BOSS_TYPE.NBT_NONE);
        if (unit is null)
        {
            return;
        }

        m_imgUnitPanel.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, unit);
        m_textLevel.Text = $"{enemy.m_Level}";
        m_ZVM_UI_DECK_VIEW_UNIT_SLOT_CARD_BOSS_img.Sprite =
            enemy.m_ZVM_BOSS_TYPE == ZVM_BOSS_TYPE.NBT_WARFARE_BOSS ? m_spWarfareBoss : m_spDungeonBoss;
        ZVCUtil.SetImageSprite(m_imgClassType, ZVCResourceUtility.GetOrLoadUnitRoleIcon(unit, bSmall: true), bDisableIfSpriteNull: true);
        ZVCUtil.SetImageSprite(
            m_imgAttackType,
            ZVCResourceUtility.GetOrLoadUnitAttackTypeIcon(unit, bSmall: true),
            bDisableIfSpriteNull: true
        );
    }
}
